namespace Simulation;

/// <summary>A crafted artifact: one mythical effect or several regular ones. It stays with the player for the whole game.</summary>
public partial class Artifact
{
    public const double ARTIFACT_QP_MAX = 15000;
    public const double OLDER_ARTIFACT_MAX = 10000;
    public const double MAX_REROLL_COST = 5e7;
    public const double NEW_ARTIFACT_REROLL_COST_CONSTANT = 0.00012;

    private const int NUM_CATEGORIES = 7;

    public List<ArtifactEffect> effects = [];

    private ArtifactEffectCategory? effectCategory;

    public double GetQuality()
    {
        double quality = 0;
        for (int i = 0; i < effects.Count; i++)
            quality += effects[i].GetQuality();
        return quality;
    }

    /// <summary>The rarity: that of the rarest effect.</summary>
    public int GetLevel()
    {
        int level = ArtifactEffect.LEVEL_COMMON;
        for (int i = 0; i < effects.Count; i++)
            level = Math.Max(level, effects[i].GetLevel());
        return level;
    }

    /// <summary>The category that holds most of the quality; the first of equal ones.</summary>
    public ArtifactEffectCategory GetCategoryType() => effectCategory ??= FindCategory();

    private ArtifactEffectCategory FindCategory()
    {
        Span<double> qualities = stackalloc double[NUM_CATEGORIES];
        foreach (ArtifactEffect effect in effects)
            qualities[(int)effect.GetCategorySelf()] += effect.GetQuality();
        int best = 0;
        for (int i = 1; i < NUM_CATEGORIES; i++)
        {
            if (qualities[i] > qualities[best])
                best = i;
        }

        return (ArtifactEffectCategory)best;
    }

    public string GetName() => GetCategoryType() switch
    {
        ArtifactEffectCategory.MYTH => ((ArtifactEffectMythical)effects[0]).GetName(),
        var category => LM.Get("ARTIFACT_" + category),
    };

    private ArtifactEffectMythical? Mythical => effects.Count == 1 ? effects[0] as ArtifactEffectMythical : null;

    /// <summary>Whether the artifact is a mythical one.</summary>
    public bool IsLegendaryPlus() => Mythical != null;

    public int GetLegendaryPlusRank() => Mythical?.rank ?? 0;
    public int GetLegendaryPlusMaxRank() => Mythical?.GetMaxRank() ?? 0;
    public int GetMythicalLevel() => effects.Count > 0 && effects[0] is ArtifactEffectMythical mythical ? mythical.rank : 0;

    // Players count ranks from 1.
    public string GetMythicalLevelStringSimple() => $"{GetLegendaryPlusRank() + 1}/{GetLegendaryPlusMaxRank() + 1}";
    public string GetMythicalLevelString() => LM.Get("UI_HEROES_LV") + " " + GetMythicalLevelStringSimple();

    public void PreApply(UniversalTotalBonus totBonus)
    {
        for (int i = 0; i < effects.Count; i++)
            effects[i].PreApply(totBonus);
    }

    public void CalculateAdditionalBonuses(UniversalTotalBonus totBonus)
    {
        int level = GetLevel();
        for (int i = 0; i < effects.Count; i++)
            effects[i].CalculateAdditionalBonuses(totBonus, level);
    }

    public void Apply(UniversalTotalBonus totBonus)
    {
        for (int i = 0; i < effects.Count; i++)
            effects[i].Apply(totBonus);
    }
}
