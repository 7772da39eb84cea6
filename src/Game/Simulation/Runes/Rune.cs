using System.Globalization;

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

    protected void Initialize(TotemDataBase belongsTo, BuffData buff, string id, string keyWord) =>
        Initialize(belongsTo, buff, id, "RUNE_NAME_" + keyWord, "RUNE_DESC_" + keyWord, 1f);

    public abstract string GetDesc();

    /// <summary>The description with its numbers in the runes' colour.</summary>
    protected string Fill(params string[] values) => string.Format(CultureInfo.InvariantCulture, LM.Get(descKey), Array.ConvertAll(values, Wuxe.csr));

    /// <summary>The name of what the ring does besides its plain hits.</summary>
    protected string SpecialAttack => LM.Get(belongsTo.id switch
    {
        TotemIds.LIGHTNING => "RING_SPECIAL_LIGHTNING",
        TotemIds.ICE => "RING_SPECIAL_ICE",
        TotemIds.FIRE => "RING_SPECIAL_FIRE",
        _ => "RING_SPECIAL_EARTH",
    });

    protected static string Percent(float ratio) => GameMath.GetPercentString(ratio, false);
    protected static string Percent(double ratio) => GameMath.GetPercentString(ratio, false);
    protected static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
    protected static string Seconds(float seconds) => GameMath.GetTimeInSecondsString(seconds);
    protected static string TenthsOfSeconds(float seconds) => GameMath.GetTimeInMilliSecondsString(seconds);
    protected static string Time(float seconds) => GameMath.GetTimeLessDetailedString(seconds, false);
}
