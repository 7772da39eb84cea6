/*
 * Pairs the fire definition with one totem's progress and forwards its base heat numbers;
 * TotemFire itself reads the heat values from its stat cache.
 */
namespace Simulation;

public class TotemDataFire : TotemData
{
    public TotemDataBaseFire dataBase;

    public TotemDataFire(TotemDataBaseFire dataBase, int progress)
    {
        this.dataBase = dataBase;
        SetProgress(progress);
    }

    public override TotemDataBase GetDataBase() => dataBase;

    public float GetHeatMax() => dataBase.GetHeatMax();

    public float GetHeatPerFire() => dataBase.GetHeatPerFire();

    public float GetCoolSpeed() => dataBase.GetCoolSpeed();

    public float GetOverCoolSpeed() => dataBase.GetOverCoolSpeed();
}
