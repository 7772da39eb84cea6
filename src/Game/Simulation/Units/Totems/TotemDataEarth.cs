/*
 * Pairs the shared earth definition with one totem's progress and forwards the definition's
 * numbers and templates unchanged.
 */
namespace Simulation;

public class TotemDataEarth : TotemData
{
    public TotemDataBaseEarth dataBase;

    public TotemDataEarth(TotemDataBaseEarth dataBase, int progress)
    {
        // GetDataBase returns this field, so it is set before SetProgress runs code of the base
        // class.
        this.dataBase = dataBase;
        SetProgress(progress);
    }

    public Projectile projectile => dataBase.projectile;

    public Projectile projectileMeteorite => dataBase.projectileMeteorite;

    public override TotemDataBase GetDataBase() => dataBase;

    public float GetTimeChargedMax() => dataBase.GetTimeChargedMax();

    public float GetMeteorAreaR() => dataBase.GetMeteorAreaR();

    public float GetMeteoriteAreaR() => dataBase.GetMeteoriteAreaR();

    public int GetMaxNumMeteors() => dataBase.GetMaxNumMeteors();
}
