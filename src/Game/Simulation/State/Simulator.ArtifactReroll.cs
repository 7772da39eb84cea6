namespace Simulation;

// A reroll holds two artifacts in hand, the owned one and the new one; either may be rerolled again
// until one is chosen. The owned list changes only then.
public partial class Simulator
{
    private double paidForArtifactsInHand;
    private int seedBeforeReroll;

    /// <summary>
    /// No save holds the artifacts in hand, so none holds what was paid for them, nor the chance that was used up:
    /// whoever comes back finds the old artifact, his mythstones, and the same artifact at his next try.
    /// </summary>
    public (double Mythstones, int Seed) GetMythstonesAndSeedToSave() =>
        rerolledArtifactIndex < 0 ? (mythstones.GetAmount(), GameMath.seedArtifact) : (mythstones.GetAmount() + paidForArtifactsInHand, seedBeforeReroll);

    public bool CanAffordArtifactReroll(Artifact artifact) => mythstones.CanAfford(artifact.GetRerollCost());

    public void TryRerollArtifact(Artifact artifact, int rerollIndex)
    {
        int position = artifacts.IndexOf(artifact);
        bool isInHand = artifact == rerollArtifactHand1 || artifact == rerollArtifactHand2 || artifact == rerolledArtifact;
        if ((position < 0 && !isInHand) || !CanAffordArtifactReroll(artifact))
            return;
        double cost = artifact.GetRerollCost();
        double quality = artifact.GetQuality();
        if (rerollIndex == -1)
            (paidForArtifactsInHand, seedBeforeReroll) = (0, GameMath.seedArtifact);
        paidForArtifactsInHand += cost;
        mythstones.Decrement(cost);
        if (position >= 0)
            rerolledArtifactIndex = position;
        else if (rerollArtifactHand1 == null && rerollArtifactHand2 == null)
            rerolledArtifactIndex = -1;
        List<Artifact> others = [.. artifacts];
        if (rerolledArtifactIndex != -1)
            others.RemoveAt(rerolledArtifactIndex);
        List<Artifact> seen = GetArtifactsWithHands();
        double multiplier = quality > Artifact.OLDER_ARTIFACT_MAX
            ? ARTIFACT_POST_10K_REROLL_POWER_MULTIPLIER
            : ARTIFACT_REROLL_POWER_MULTIPLIER;
        var rerolled = Artifact.CreateRandom(quality * multiplier, others, universalTotalBonus);
        rerolledArtifact = rerolled;
        others.Add(rerolled);
        UpdateDiscoveredAndUnusedArtifactAttributes(seen, others, true);
        activeWorld.shouldSoftSave = true;
        switch (rerollIndex)
        {
            case -1:
                rerollArtifactHand1 = artifact;
                rerollArtifactHand2 = rerolled;
                break;
            case 0:
                rerollArtifactHand1 = rerolled;
                break;
            case 1:
                rerollArtifactHand2 = rerolled;
                break;
        }

        if (!PlayfabManager.dontSendPlayfabEvents)
        {
            PlayfabManager.SendPlayerEvent(
                "artifact_reroll",
                new() { ["cost"] = cost, ["quality_old"] = artifact.GetQuality(), ["quality_new"] = rerolled.GetQuality() },
                this,
                true);
        }
    }

    private List<Artifact> GetArtifactsWithHands()
    {
        List<Artifact> seen = [.. artifacts];
        if (rerollArtifactHand1 != null)
            seen.Add(rerollArtifactHand1);
        if (rerollArtifactHand2 != null)
            seen.Add(rerollArtifactHand2);
        return seen;
    }

    public void TryToRerollInHand(int rerollIndex)
    {
        if (GetArtifactOnHand(rerollIndex) is { } artifact)
            TryRerollArtifact(artifact, rerollIndex);
    }

    public void TryToSelectArtifact(int handIndex)
    {
        if (rerolledArtifactIndex < 0)
            return;
        artifacts[rerolledArtifactIndex] = GetArtifactOnHand(handIndex) ?? throw new ArgumentException("Invalid hand index");
        UpdateDiscoveredAndUnusedArtifactAttributes(GetArtifactsWithHands(), artifacts, false);
        OnArtifactsChanged();
        PlayerStats.OnArtifactsQualityChange(GetArtifactTotalQuality());
        activeWorld.shouldSoftSave = true;
        rerollArtifactHand1 = null;
        rerollArtifactHand2 = null;
        rerolledArtifactIndex = -1;
    }

    /// <summary>Takes or leaves the last rerolled artifact, without the hands.</summary>
    public void TryDecideRerolledArtifact(bool keepNew, bool rerollAgain)
    {
        if (rerolledArtifactIndex < 0 || rerolledArtifact == null)
            return;
        if (keepNew)
        {
            artifacts[rerolledArtifactIndex] = rerolledArtifact;
            OnArtifactsChanged();
        }

        if (rerollAgain)
        {
            TryRerollArtifact(rerolledArtifact, -1);
        }
        else
        {
            rerolledArtifact = null;
            rerolledArtifactIndex = -1;
        }

        activeWorld.shouldSoftSave = true;
        PlayerStats.OnArtifactsQualityChange(GetArtifactTotalQuality());
    }

    public Artifact? GetArtifactOnHand(int handIndex) => handIndex switch
    {
        0 => rerollArtifactHand1,
        1 => rerollArtifactHand2,
        _ => null,
    };

    public Artifact? GetRerolledArtifact() => rerolledArtifact;
    public int GetRerolledArtifactIndex() => rerolledArtifactIndex;
    public Artifact GetSelectedArtifactToReroll() => artifacts[rerolledArtifactIndex];
}
