namespace Simulation;

/// <summary>One bonus of an artifact.</summary>
public abstract class ArtifactEffect
{
    public static readonly int LEVEL_COMMON = 0;
    public static readonly int LEVEL_UNCOMMON = 1;
    public static readonly int LEVEL_RARE = 2;
    public static readonly int LEVEL_EPIC = 3;
    public static readonly int LEVEL_LEGENDARY = 4;
    public static readonly int LEVEL_MYTHICAL = 5;

    public virtual bool IsLimited() => throw new NotImplementedException();
    public virtual double GetReqMinQuality() => throw new NotImplementedException();
    public virtual float GetChanceWeight() => throw new NotImplementedException();
    public virtual double GetAmountMin() => throw new NotImplementedException();
    public virtual double GetAmountMax() => throw new NotImplementedException();
    public virtual double GetAmountAllowed(List<Artifact> otherArtifacts) => throw new NotImplementedException();
    public virtual void SetQuality(double quality) => throw new NotImplementedException();

    public virtual void PreApply(UniversalTotalBonus totBonus)
    {
    }

    public virtual void CalculateAdditionalBonuses(UniversalTotalBonus totBonus, int artifactRarity)
    {
    }

    public virtual void Apply(UniversalTotalBonus totBonus) => throw new NotImplementedException();
    public virtual double GetAmount() => throw new NotImplementedException();
    public virtual string GetAmountString() => throw new NotImplementedException();
    public virtual double GetQuality() => throw new NotImplementedException();
    public virtual double GetQuality(double amount) => throw new NotImplementedException();
    public virtual string GetStringSelf() => throw new NotImplementedException();
    public virtual ArtifactEffectCategory GetCategorySelf() => throw new NotImplementedException();
    public virtual ArtifactEffectType GetEffectTypeSelf() => throw new NotImplementedException();
    public virtual ArtifactEffect GetCopy() => throw new NotImplementedException();
    public virtual int GetLevel() => throw new NotImplementedException();
}
