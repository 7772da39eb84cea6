namespace Simulation;

// The draw of new artifacts. The seed of its stream is saved, so every draw keeps its place and its width.
public partial class Artifact
{
    private const int MAX_RETRIES = 11;
    private const double QUALITY_FOR_LIMITED_EFFECTS_ONLY = 5000;
    private const int GEAR_MULTIPLIER_DUE_AT = 8;

    /// <param name="expectedQuality">About the quality that the artifact gets.</param>
    /// <param name="otherArtifacts">What the player will own besides it; they use up the caps of limited effects.</param>
    public static Artifact CreateRandom(double expectedQuality, List<Artifact> otherArtifacts, UniversalTotalBonus universalTotalBonus)
    {
        double otherQuality = 0;
        for (int i = 0; i < otherArtifacts.Count; i++)
            otherQuality += otherArtifacts[i].GetQuality();
        var artifact = new Artifact();
        double budget = GameMath.GetRandomDouble(expectedQuality + 10, (expectedQuality + 10) * 1.25 + 15, GameMath.RandType.Artifact);
        budget = Math.Min(ARTIFACT_QP_MAX + universalTotalBonus.qpIncrease, budget);
        int numSlots = GetRandomNumSlots(expectedQuality);
        double slotQuality = budget / numSlots;

        // Young collections always get something that never runs out.
        double carried = 0;
        if (otherQuality < QUALITY_FOR_LIMITED_EFFECTS_ONLY)
        {
            carried = slotQuality;
            numSlots--;
        }

        int retries = MAX_RETRIES;
        for (int i = 0; i < numSlots; i++)
            carried += artifact.FillSlot(slotQuality, otherArtifacts, ref retries);
        if (carried > 0)
            artifact.AddUnlimitedEffects(carried, expectedQuality, otherQuality == 0);
        artifact.CalculateAdditionalBonuses(universalTotalBonus);
        return artifact;
    }

    private static int GetRandomNumSlots(double expectedQuality)
    {
        float r = GameMath.GetRandomFloat(0f, 1f, GameMath.RandType.Artifact);
        return expectedQuality > 50000 && r < 0.6f ? 6
            : expectedQuality > 20000 && r < 0.4f ? 5
            : r < 0.2f ? 4
            : r < 0.52f ? 3
            : r < 0.85f ? 2
            : 1;
    }

    /// <summary>Tries to put a limited effect into the slot; the quality that is left over comes back.</summary>
    private double FillSlot(double quality, List<Artifact> otherArtifacts, ref int retries)
    {
        while (!GameMath.GetProbabilityOutcome(0.31f, GameMath.RandType.Artifact) && GetRandomLimitedEffect(quality) is { } effect)
        {
            if (!HasEffect(effect.GetEffectTypeSelf()))
            {
                effect.SetQuality(quality);
                double allowed = effect.GetAmountAllowed(otherArtifacts);
                if (allowed > effect.GetAmountMin() && effect.GetAmount() > effect.GetAmountMin())
                {
                    double rest = 0;
                    if (effect.GetAmount() > allowed)
                    {
                        double allowedQuality = effect.GetQuality(allowed);
                        effect.SetQuality(allowedQuality);
                        rest = PassOn(quality - allowedQuality);
                    }

                    effects.Add(effect);
                    return rest;
                }
            }

            if (retries == 0)
                break;
            retries--;
        }

        return PassOn(quality);
    }

    private static double PassOn(double quality) => quality * (0.9 + GameMath.GetRandomDouble(0, 0.1, GameMath.RandType.Artifact));

    private void AddUnlimitedEffects(double quality, double expectedQuality, bool isFirstArtifact)
    {
        if (isFirstArtifact)
        {
            AddUnlimitedEffect(quality, 0);
            return;
        }

        int free = (expectedQuality > 50000 ? 5 : 3) - effects.Count;
        float r = GameMath.GetRandomFloat(0f, 1f, GameMath.RandType.Artifact);
        int count = r > 0.9f && free > 1 ? 2 : 1;
        count += r > 0.75f && free > count ? 1 : 0;
        count += r > 0.6f && free > count ? 1 : 0;
        count += r > 0.4f && free > count ? 1 : 0;

        double share = quality / count;
        for (int i = 0; i < count && IsAnyUnlimitedEffectLeft(share); i++)
            AddUnlimitedEffect(share, share);
    }

    private void AddUnlimitedEffect(double quality, double drawQuality)
    {
        ArtifactEffect? effect;
        do
        {
            effect = GetRandomUnlimitedEffect(drawQuality);
        }
        while (HasEffect(effect!.GetEffectTypeSelf()));

        effect.SetQuality(quality);
        effects.Add(effect);
    }

    // A small rest reaches few kinds, and fewer than are due; drawing on would never end.
    private bool IsAnyUnlimitedEffectLeft(double quality)
    {
        foreach (ArtifactEffect effect in unlimitedEffects)
        {
            if (quality >= effect.GetReqMinQuality() && !HasEffect(effect.GetEffectTypeSelf()))
                return true;
        }

        return false;
    }

    private bool HasEffect(ArtifactEffectType type)
    {
        for (int i = 0; i < effects.Count; i++)
        {
            if (effects[i].GetEffectTypeSelf() == type)
                return true;
        }

        return false;
    }

    public static ArtifactEffect? GetRandomLimitedEffect(double effectQuality) => GetRandomEffectFrom(limitedEffects, effectQuality);
    public static ArtifactEffect? GetRandomUnlimitedEffect(double effectQuality) => GetRandomEffectFrom(unlimitedEffects, effectQuality);

    /// <summary>A copy of one of the effects that the quality reaches, picked by weight.</summary>
    public static ArtifactEffect? GetRandomEffectFrom(List<ArtifactEffect> effects, double effectQuality) =>
        GameMath.GetWeightedFromEnd(
            effects,
            effect => effectQuality >= effect.GetReqMinQuality() ? effect.GetChanceWeight() : 0f,
            GameMath.RandType.Artifact)?.GetCopy();

    /// <summary>A mythical artifact of a kind that the player lacks.</summary>
    public static Artifact CreateMythical(List<Artifact> artifacts, int numMythicalArtifacts)
    {
        bool IsOwned(ArtifactEffectType type) => artifacts.Exists(artifact => artifact.HasEffect(type));

        ArtifactEffect kind;
        if (numMythicalArtifacts >= GEAR_MULTIPLIER_DUE_AT && !IsOwned(ArtifactEffectType.GearMultiplier))
        {
            kind = GetEffect(ArtifactEffectType.GearMultiplier);
        }
        else
        {
            List<ArtifactEffectMythical> candidates =
                legendaryPlusEffects.FindAll(effect => effect.GetMinRequiredMythical() <= numMythicalArtifacts && !IsOwned(effect.GetEffectTypeSelf()));
            kind = candidates[GameMath.GetRandomInt(0, candidates.Count, GameMath.RandType.Artifact)];
        }

        return new Artifact { effects = [kind.GetCopy()] };
    }
}
