/*
 * Defines the fire element: its text keys and the base heat numbers that TotemDataFire forwards.
 */
namespace Simulation;

public class TotemDataBaseFire : TotemDataBase
{
    public const float DEFAULT_HEAT_MAX = 50f;

    public TotemDataBaseFire()
    {
        id = TotemIds.FIRE;
        nameKey = "RING_NAME_FIRE";
        descKey = "RING_DESC_FIRE";
        specialKey = "RING_SPECIAL_FIRE";
    }

    public override string GetDesc() => GetDescWithSpecial();

    public float GetHeatMax() => DEFAULT_HEAT_MAX;

    public float GetHeatPerFire() => 1f;

    public float GetCoolSpeed() => 5f;

    /// <summary>
    /// Per second: an overheated totem at 50 needs 10 seconds to reach zero.
    /// </summary>
    public float GetOverCoolSpeed() => 5f;
}
