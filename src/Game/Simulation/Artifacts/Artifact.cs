namespace Simulation;

/// <summary>A crafted artifact: one mythical effect or several regular ones.</summary>
public partial class Artifact
{
    public const double ARTIFACT_QP_MAX = 15000;
    public const double OLDER_ARTIFACT_MAX = 10000;
    public const double MAX_REROLL_COST = 5e7;
    public const double NEW_ARTIFACT_REROLL_COST_CONSTANT = 0.00012;

    public List<ArtifactEffect> effects = [];

    public double GetQuality() => throw new NotImplementedException();
    public int GetLevel() => throw new NotImplementedException();
    public ArtifactEffectCategory GetCategoryType() => throw new NotImplementedException();
    public string GetName() => throw new NotImplementedException();
    public bool IsLegendaryPlus() => effects.Count == 1 && effects[0] is ArtifactEffectMythical;
    public int GetLegendaryPlusRank() => throw new NotImplementedException();
    public int GetLegendaryPlusMaxRank() => throw new NotImplementedException();
    public int GetMythicalLevel() => throw new NotImplementedException();
    public string GetMythicalLevelStringSimple() => throw new NotImplementedException();
    public string GetMythicalLevelString() => throw new NotImplementedException();
    public void PreApply(UniversalTotalBonus totBonus) => throw new NotImplementedException();
    public void CalculateAdditionalBonuses(UniversalTotalBonus totBonus) => throw new NotImplementedException();
    public void Apply(UniversalTotalBonus totBonus) => throw new NotImplementedException();
    public static bool IsEffectLimited(ArtifactEffectType type) => throw new NotImplementedException();
    public static bool IsArtifactEffectIsLegendary(ArtifactEffectType type) => throw new NotImplementedException();
}
