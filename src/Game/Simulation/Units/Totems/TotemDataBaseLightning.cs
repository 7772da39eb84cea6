/*
 * Defines the lightning element: its text keys, a critChance of 0.03 and the base charge that a
 * thunderbolt needs.
 */
namespace Simulation;

public class TotemDataBaseLightning : TotemDataBase
{
    public TotemDataBaseLightning()
    {
        id = TotemIds.LIGHTNING;
        nameKey = "RING_NAME_LIGHTNING";
        descKey = "RING_DESC_LIGHTNING";
        specialKey = "RING_SPECIAL_LIGHTNING";
        critChance = 0.03f;
    }

    public override string GetDesc() => GetDescWithSpecial();

    public int GetChargeReq() => 40;
}
