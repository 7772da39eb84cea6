namespace Simulation;

/// <summary>The stats of a totem at its progress.</summary>
public abstract class TotemData : UnitData
{
    public string id => GetDataBase().id;

    public string name => GetDataBase().GetName();

    // A totem shows neither a bar nor indicators.
    public override float GetHeight() => -1f;

    public override float GetScaleHealthBar() => -1f;

    public override float GetScaleBuffVisual() => -1f;

    public abstract TotemDataBase GetDataBase();

    public void SetProgress(int progress)
    {
        damage = GetDamageFromProgress(progress);
        critChance = GetDataBase().critChance;
        critFactor = GetDataBase().critFactor;
    }

    public double GetDamageFromProgress(int progress) =>
        GetDataBase().damage * GameMath.PowInt(UnitMath.TOTEM_DAMAGE_INC, progress);
}
