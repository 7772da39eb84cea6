namespace Simulation;

// The choice of charms during a rift. Its stream moves on only when a card is taken, so that a draft
// drawn again offers the same cards.
public partial class Simulator
{
    private const float DRAFT_WEIGHT = 100f;

    public List<CharmEffectData>? GetNextCharmEffects(int count)
    {
        if (worldRift.activeChallenge is not ChallengeRift rift)
            return null;
        List<CharmEffectData> candidates = GetDraftCandidates(rift);
        List<float> weights = candidates.ConvertAll(charm => GetDraftWeight(rift, charm));
        int seed = GameMath.seedCharmdraft;
        var draft = new List<CharmEffectData>();
        while (draft.Count < count && candidates.Count > 0)
        {
            int index = GameMath.GetRouletteOutcome(weights, GameMath.RandType.CharmDraft);
            draft.Add(candidates[index]);
            candidates.RemoveAt(index);
            weights.RemoveAt(index);
        }

        charmDraftTempSeed = GameMath.seedCharmdraft;
        GameMath.seedCharmdraft = seed;
        return draft;
    }

    /// <summary>Whether the running rift lets in any charm of the player; without one a draft cannot be opened.</summary>
    public bool CanDraftCharm() => worldRift.activeChallenge is ChallengeRift rift && GetDraftCandidates(rift).Count > 0;

    private List<CharmEffectData> GetDraftCandidates(ChallengeRift rift)
    {
        List<CharmEffectData> candidates = GetAvailableCharms();
        foreach (RiftEffect effect in rift.riftEffects)
            candidates = effect.OnCharmDraft(candidates);
        return candidates;
    }

    private static float GetDraftWeight(ChallengeRift rift, CharmEffectData charm)
    {
        float weight = DRAFT_WEIGHT;
        foreach (int id in rift.discardedCharms)
        {
            if (id == charm.baseData.id)
                weight *= 1f - ChallengeRift.DISCARDED_CARD_SHOWING_UP_REDUCE_FACTOR;
        }

        foreach (CharmEffectData active in rift.activeCharmEffects)
        {
            if (active.baseData.id == charm.baseData.id)
                weight *= 1f - ChallengeRift.CHOSEN_CARD_SHOWING_UP_REDUCE_FACTOR;
        }

        return weight;
    }

    /// <summary>Puts a draft on offer; with no charm to choose from there is none, and it stays to be had.</summary>
    public void TryToPickNextCharmEffects()
    {
        if (currentGameMode != GameMode.RIFT)
            throw new InvalidOperationException("Invalid action: You are not in rift mode");
        ((ChallengeRift)worldRift.activeChallenge).nextCharmDraftEffects =
            CanDraftCharm() ? GetNextCharmEffects(worldRift.GetCharmSelectionNum()) : null;
    }

    public void TryToClaimCharm(int index)
    {
        var rift = (ChallengeRift)worldRift.activeChallenge;
        if (rift.nextCharmDraftEffects == null)
            return;
        rift.numCharmSelection--;
        rift.ClaimCharmEffect(index);
        GameMath.seedCharmdraft = charmDraftTempSeed;
    }
}
