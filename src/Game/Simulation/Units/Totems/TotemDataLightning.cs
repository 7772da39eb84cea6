/*
 * Pairs the lightning definition with one totem's progress and forwards the base charge
 * requirement to the stat cache's update.
 */
namespace Simulation;

public class TotemDataLightning : TotemData
{
    public TotemDataBaseLightning dataBase;

    public TotemDataLightning(TotemDataBaseLightning dataBase, int progress)
    {
        this.dataBase = dataBase;
        SetProgress(progress);
    }

    public override TotemDataBase GetDataBase() => dataBase;

    public int GetChargeReq() => dataBase.GetChargeReq();
}
