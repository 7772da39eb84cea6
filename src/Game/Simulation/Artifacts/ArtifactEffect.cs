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

    /// <summary>Whether all artifacts together may hold only so much of it.</summary>
    public abstract bool IsLimited();

    /// <summary>The least quality with which it can be drawn.</summary>
    public abstract double GetReqMinQuality();

    public abstract float GetChanceWeight();
    public abstract double GetAmountMin();

    /// <summary>The amount at a quality of <see cref="Artifact.OLDER_ARTIFACT_MAX"/>.</summary>
    public abstract double GetAmountMax();

    /// <summary>What the other artifacts leave of the most that all may hold together.</summary>
    public abstract double GetAmountAllowed(List<Artifact> otherArtifacts);

    public abstract void SetQuality(double quality);

    // The bonuses are summed in three passes over all artifacts; each pass may read what the one before it added.

    public virtual void PreApply(UniversalTotalBonus totBonus)
    {
    }

    public virtual void CalculateAdditionalBonuses(UniversalTotalBonus totBonus, int artifactRarity)
    {
    }

    public abstract void Apply(UniversalTotalBonus totBonus);

    public abstract double GetAmount();
    public abstract string GetAmountString();

    /// <summary>Any amount as this kind shows it; what is taken off comes with its minus.</summary>
    public abstract string GetAmountString(double amount);

    public abstract double GetQuality();
    public abstract double GetQuality(double amount);
    public abstract string GetStringSelf();
    public abstract ArtifactEffectCategory GetCategorySelf();
    public abstract ArtifactEffectType GetEffectTypeSelf();
    public abstract ArtifactEffect GetCopy();
    public abstract int GetLevel();

    /// <summary>The one number that a save keeps.</summary>
    public abstract double GetStoredNumber();

    public abstract void Restore(double storedNumber);
}
