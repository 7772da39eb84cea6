namespace Simulation;

// The choice of charms during a rift. Its stream moves on only when a card is taken, so that a draft
// drawn again offers the same cards.
public partial class Simulator
{
    private const float DRAFT_WEIGHT = 100f;

    public List<CharmEffectData>? GetNextCharmEffects(int count)
    {
        if (worldRift.activeChallenge is not ChallengeRift rift)
        {
            return null;
        }

        List<CharmEffectData> candidates = GetAvailableCharms();
        foreach (RiftEffect effect in rift.riftEffects)
        {
            candidates = effect.OnCharmDraft(candidates);
        }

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

    private static float GetDraftWeight(ChallengeRift rift, CharmEffectData charm)
    {
        float weight = DRAFT_WEIGHT;
        foreach (int id in rift.discardedCharms)
        {
            if (id == charm.baseData.id)
            {
                weight *= 1f - ChallengeRift.DISCARDED_CARD_SHOWING_UP_REDUCE_FACTOR;
            }
        }

        foreach (CharmEffectData active in rift.activeCharmEffects)
        {
            if (active.baseData.id == charm.baseData.id)
            {
                weight *= 1f - ChallengeRift.CHOSEN_CARD_SHOWING_UP_REDUCE_FACTOR;
            }
        }

        return weight;
    }

    public void TryToPickNextCharmEffects()
    {
        if (currentGameMode != GameMode.RIFT)
        {
            throw new InvalidOperationException("Invalid action: You are not in rift mode");
        }

        ((ChallengeRift)worldRift.activeChallenge).nextCharmDraftEffects = GetNextCharmEffects(worldRift.GetCharmSelectionNum());
    }

    public void TryToClaimCharm(int index)
    {
        var rift = (ChallengeRift)worldRift.activeChallenge;
        rift.numCharmSelection--;
        rift.ClaimCharmEffect(index);
        GameMath.seedCharmdraft = charmDraftTempSeed;
    }
}
