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

    protected string Format(string arg0) => string.Format(LM.Get(descKey), arg0);

    protected string Format(string arg0, string arg1) => string.Format(LM.Get(descKey), arg0, arg1);

    protected string Format(string arg0, string arg1, string arg2) =>
        string.Format(LM.Get(descKey), arg0, arg1, arg2);

    /// <summary>A value in the amount colour, followed by its step in the level colour if there is one.</summary>
    protected static string Amount(string value, string? step = null) =>
        step == null ? Wuxe.csa(value) : Wuxe.csa(value) + Wuxe.csl(" (+" + step + ")");
}
