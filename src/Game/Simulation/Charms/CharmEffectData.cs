namespace Simulation;

/// <summary>The player's record of one charm; there is one object a charm, shared by drafts, runs and screens.</summary>
public abstract partial class CharmEffectData
{
    public const double GLOBAL_BONUS_PER_LEVEL = 1.15;

    public CharmDataBase baseData;

    /// <summary>-1 while the charm is not owned.</summary>
    public int level;

    public int unspendDuplicates;
    public bool isNew;

    public virtual void Apply(ChallengeRift rift) => throw new NotImplementedException();
    public virtual int GetNumPacksRequired() => throw new NotImplementedException();
    public virtual string GetDesc(bool showUpgrade) => throw new NotImplementedException();
    public virtual string GetActivationDesc(bool showUpgrade) => throw new NotImplementedException();

    public string nameKey => baseData.nameKey;
    public string descKey => baseData.descKey;
    public string activationKey => baseData.actvKey;
    public string GetName() => LM.Get(nameKey);
    public bool IsLocked() => level < 0;
    public bool IsMaxed() => level >= baseData.maxLevel - 1;
    public bool CanLevelUp() => throw new NotImplementedException();
    public void LevelUp() => throw new NotImplementedException();
    public float GetProgress() => throw new NotImplementedException();
    public string GetProgresString() => throw new NotImplementedException();
    public void SpendDuplicated() => throw new NotImplementedException();
    public double GetUniversalBonus() => throw new NotImplementedException();
    public static double GetUniversalBonus(int level) => throw new NotImplementedException();
    public static int GetNeededDuplicateToLevelUpFromLevel(int level) => throw new NotImplementedException();
    public static double GetNeededScrapToLevelUpFromLevel(int level) => throw new NotImplementedException();
}
