namespace Simulation;

/// <summary>A permanent modifier worn on one of the four rings.</summary>
public abstract class Rune
{
    public string id;
    public string nameKey;
    public string descKey;
    public TotemDataBase belongsTo;
    public BuffData buff;

    /// <summary>The rune's weight when a chest draws one.</summary>
    public float lootpackChance;

    public virtual void Initialize(TotemDataBase belongsTo, BuffData buff, string id, string nameKey, string descKey, float lootpackChance)
    {
        this.belongsTo = belongsTo;
        this.buff = buff;
        this.id = id;
        this.nameKey = nameKey;
        this.descKey = descKey;
        this.lootpackChance = lootpackChance;
        buff.isPermenant = true;
    }

    public virtual string GetDesc() => throw new NotImplementedException();
}
