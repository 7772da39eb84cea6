namespace Simulation;

/// <summary>A node of a hero's skill tree. One object serves every hero made from the definition.</summary>
public abstract class SkillTreeNode
{
    public string nameKey;
    public string descKey;
    public string? desc0Key;
    public string? descFullKey;
    public int requiredHeroLevel;
    public int maxLevel;

    public virtual string GetDescZero() => Describe(null, 0, false);

    public virtual string GetDesc(SkillData data) => Describe(data, data.level, true);

    public virtual string GetDescFull(SkillData data) => Describe(data, data.level, false);

    public abstract bool IsActive();

    public abstract bool IsPassive();

    public abstract bool IsEnhancer();

    public bool HasMaximumLevelCap() => maxLevel > 0;

    public bool HasReachedMaxLevel(int level) => maxLevel > 0 && level >= maxLevel;

    /// <summary>
    /// The text behind the three descriptions. <paramref name="data"/> is null while the node is not
    /// learned; <paramref name="withSteps"/> adds what the next level brings.
    /// </summary>
    protected virtual string Describe(SkillData? data, int level, bool withSteps) => " $UNFILLED$ ";

    protected string Format(params string[] args) => string.Format(LM.Get(descKey), args);

    protected string FormatFull(params string[] args) => string.Format(LM.Get(descFullKey!), args);

    protected static string Amount(string value) => Wuxe.csa(value);

    /// <summary>A value in the amount colour; in the text of an upgrade its step follows in the level colour.</summary>
    protected static string Amount(string value, bool withStep, string step, string opening = " (+") =>
        withStep ? Wuxe.csa(value) + Wuxe.csl(opening + step + ")") : Wuxe.csa(value);

    /// <summary>As <see cref="Amount(string, bool, string, string)"/>, but the bracket closes in the colour of the text.</summary>
    protected static string AmountClosedPlainly(string value, bool withStep, string step) =>
        withStep ? Wuxe.csa(value) + Wuxe.csl(" (+" + step) + ")" : Wuxe.csa(value);

    protected static string Percent(float ratio) => GameMath.GetPercentString(ratio, false);

    protected static string Percent(double ratio) => GameMath.GetPercentString(ratio, false);

    protected static string Seconds(float time) => GameMath.GetTimeInSecondsString(time);

    protected static string PreciseSeconds(float time) => GameMath.GetTimeInMilliSecondsString(time);
}
