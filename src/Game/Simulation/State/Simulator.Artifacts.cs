/*
 * Crafts, upgrades, enables, disables, pins and lists the player's artifacts. Both kinds share one
 * list, artifacts, and IsLegendaryPlus tells them apart. Crafting and upgrading check first, then
 * pay, then change the artifact or the list, and only then call OnArtifactsChanged, which rebuilds
 * the bonus totals from that list. Pins hold positions in the same list, so its order must not
 * change under them. Crafting also updates the set of discovered effects that no owned artifact
 * carries.
 */
namespace Simulation;

public partial class Simulator
{
    // The second to fourth artifact are better than their price, to get the collection going.
    private static readonly double[] CRAFT_BONUS_BY_NUM_OWNED = [0, 20, 15, 10];

    /// <summary>
    /// The number already owned of this kind is the index into the price table, so every craft
    /// moves on to the next entry. With as many artifacts as the table has entries the lookup
    /// throws.
    /// </summary>
    public double GetRegularArtifactCraftCost() => NEW_ARTIFACT_COSTS[GetNumRegularArtifacts()];
    public double GetMythicalArtifactCraftCost() => NEW_MYTHICAL_ARTIFACT_COSTS[GetNumMythicalArtifacts()];
    public bool HaveRoomToCraftRegularArtifact() => GetNumRegularArtifacts() < numArtifactSlots;
    public bool HaveRoomToCraftMythicalArtifact() => GetNumMythicalArtifacts() < numArtifactSlotsMythical;
    public bool CanAffordRegularArtifactCraft() => mythstones.CanAfford(GetRegularArtifactCraftCost());
    public bool CanAffordMythicalArtifactCraft() => mythstones.CanAfford(GetMythicalArtifactCraftCost());
    /// <summary>
    /// Room is tested first, so with full slots the price table is not read at all.
    /// </summary>
    public bool CanCraftRegularArtifact() => HaveRoomToCraftRegularArtifact() && CanAffordRegularArtifactCraft();
    public bool CanCraftMythicalArtifact() => HaveRoomToCraftMythicalArtifact() && CanAffordMythicalArtifactCraft();

    public bool TryCraftNewArtifact(bool isMythical)
    {
        if (isMythical ? !CanCraftMythicalArtifact() : !CanCraftRegularArtifact())
            return false;
        // Price, bonus and mythical count depend on what is owned, so they are read before the new
        // artifact joins the list. The bonus counts both kinds together: with one artifact owned
        // the draw gets cost + 20, with four or more the cost alone.
        double cost = isMythical ? GetMythicalArtifactCraftCost() : GetRegularArtifactCraftCost();
        mythstones.Decrement(cost);
        Artifact artifact = isMythical
            ? Artifact.CreateMythical(artifacts, GetNumMythicalArtifacts())
            : Artifact.CreateRandom(cost + GetCraftBonus(), artifacts, universalTotalBonus);

        // A copy, because Add changes the list itself; a plain reference would show the new
        // artifact in the state before as well.
        List<Artifact> before = [.. artifacts];
        artifacts.Add(artifact);
        UpdateDiscoveredAndUnusedArtifactAttributes(before, artifacts, false);
        OnArtifactsChanged();
        activeWorld.shouldSave = true;
        if (!PlayfabManager.dontSendPlayfabEvents)
            PlayfabManager.SendPlayerEvent("artifact_craft", [], this, true);
        TutorialManager.PressedCraftArtifact();
        PlayerStats.OnArtifactCraft(GetArtifactTotalQuality(), artifacts.Count);
        return true;
    }

    private double GetCraftBonus() => artifacts.Count < CRAFT_BONUS_BY_NUM_OWNED.Length ? CRAFT_BONUS_BY_NUM_OWNED[artifacts.Count] : 0;

    public double GetArtifactTotalQuality()
    {
        double quality = 0;
        foreach (Artifact artifact in artifacts)
            quality += artifact.GetQuality();
        return quality;
    }

    public bool CanUpgradeArtifact(Artifact artifact) => artifact.CanUpgrade();
    public bool CanAffordArtifactUpgrade(Artifact artifact) => mythstones.CanAfford(artifact.GetUpgradeCost());
    /// <summary>
    /// The index counts mythical artifacts only. In a list of regular, mythical, regular, mythical,
    /// index 1 means the artifact at position 3.
    /// </summary>
    public void TryUpgradeMythicalArtifact(int index) => TryUpgradeMythicalArtifact(GetMythicalArtifacts()[index]);

    public void TryUpgradeMythicalArtifact(Artifact artifact)
    {
        if (CanUpgradeArtifact(artifact) && CanAffordArtifactUpgrade(artifact))
        {
            // The price comes from the artifact itself, so it is taken before Upgrade; afterwards
            // it could be the price of the next step.
            mythstones.Decrement(artifact.GetUpgradeCost());
            artifact.Upgrade();
            OnArtifactsChanged();
            PlayerStats.OnArtifactsQualityChange(GetArtifactTotalQuality());
            activeWorld.shouldSoftSave = true;
        }
    }

    public void TryEnableArtifact(Artifact artifact)
    {
        artifact.TryEnable();
        OnArtifactsChanged();
        activeWorld.shouldSoftSave = true;
    }

    public void TryDisableArtifact(Artifact artifact)
    {
        artifact.TryDisable();
        OnArtifactsChanged();
        activeWorld.shouldSoftSave = true;
    }

    /// <summary>
    /// Entry 0 is the price of the first slot beyond the initial ones. CanArtifactsUnlockSlot tests
    /// the maximum before it asks for this price, which keeps the index within the purchasable
    /// slots.
    /// </summary>
    public double GetArtifactsUnlockSlotCost() => ARTIFACT_SLOT_COSTS[numArtifactSlots - INITIAL_NUM_ARTIFACT_SLOTS];
    public bool CanArtifactsUnlockSlot() => numArtifactSlots < MAX_NUM_ARTIFACT_SLOTS && credits.CanAfford(GetArtifactsUnlockSlotCost());

    public bool TryArtifactsUnlockSlot()
    {
        if (!CanArtifactsUnlockSlot())
            return false;
        // Pay before counting up, since the price is looked up by the current number of slots.
        credits.Decrement(GetArtifactsUnlockSlotCost());
        numArtifactSlots++;
        activeWorld.shouldSoftSave = true;
        return true;
    }

    /// <summary>
    /// Hands out the live list, whereas the two filtered getters below build a new list on each
    /// call. Sorting or removing here would shift the positions that the pins refer to.
    /// </summary>
    public List<Artifact> GetArtifacts() => artifacts;
    public List<Artifact> GetRegularArtifacts() => artifacts.FindAll(artifact => !artifact.IsLegendaryPlus());
    public List<Artifact> GetMythicalArtifacts() => artifacts.FindAll(artifact => artifact.IsLegendaryPlus());
    public int GetNumRegularArtifacts() => artifacts.Count - GetNumMythicalArtifacts();

    public int GetNumMythicalArtifacts()
    {
        int count = 0;
        for (int i = 0; i < artifacts.Count; i++)
        {
            if (artifacts[i].IsLegendaryPlus())
                count++;
        }

        return count;
    }

    public int GetNumArtifactSlots() => numArtifactSlots;
    public int GetNumMythicalArtifactSlots() => numArtifactSlotsMythical;
    public bool HasMythicalTabHint() => worldStandard.maxStageReached >= 200;
    public double GetMaxQualityPerArtifact() => Artifact.ARTIFACT_QP_MAX + universalTotalBonus.qpIncrease;

    public bool CanPinArtifact(Artifact artifact) =>
        TutorialManager.artifactsTab == TutorialManager.ArtifactsTab.FIN && !artifact.IsLegendaryPlus();

    /// <summary>Pins are positions in <see cref="artifacts"/>; whatever stands there is pinned.</summary>
    public void TryPinArtifact(Artifact artifact)
    {
        int position = artifacts.IndexOf(artifact);
        // The last condition does the unpinning: Remove returns true when the position was pinned,
        // and then nothing is added. Otherwise it returns false and the position is pinned. It has
        // to stay last, so that an artifact that is not owned or may not be pinned leaves the pins
        // alone.
        if (CanPinArtifact(artifact) && position >= 0 && !artifactsPinned.Remove(position))
            artifactsPinned.Add(position);
        activeWorld.shouldSoftSave = true;
    }

    /// <summary>The artifact's position when it is pinned, else -1.</summary>
    public int IsArtifactPinned(Artifact artifact)
    {
        // Every pinned position must lie inside artifacts, or the lookup throws; whoever shortens
        // the list has to put the pins right too.
        foreach (int position in artifactsPinned)
        {
            if (artifacts[position] == artifact)
                return position;
        }

        return -1;
    }

    /// <summary>
    /// Compares y with x, so higher pinned positions come first and unpinned artifacts, all at -1,
    /// come last. With pins at 1 and 4 the order is 4, 1, then the rest.
    /// </summary>
    public int ArtifactSorter(Artifact x, Artifact y) => IsArtifactPinned(y).CompareTo(IsArtifactPinned(x));

    public List<Artifact> GetSortedRegularArtifacts()
    {
        // The filtered list is a new one, so sorting it leaves artifacts, and with it the meaning
        // of the pins, untouched.
        List<Artifact> sorted = GetRegularArtifacts();
        if (artifactsPinned.Count > 0)
            Utility.BubbleSort(sorted, ArtifactSorter);
        return sorted;
    }

    /// <summary>Remembers the effects that went out of use, and forgets those that are in use again.</summary>
    public void UpdateDiscoveredAndUnusedArtifactAttributes(List<Artifact> artifactsBefore, List<Artifact> artifactsAfter, bool dontRemove)
    {
        var before = new HashSet<ArtifactEffectType>();
        var after = new HashSet<ArtifactEffectType>();
        ExtractEffectTypes(artifactsBefore, before);
        ExtractEffectTypes(artifactsAfter, after);
        // With effects A and B before, B and C after, and C remembered as unused, C is forgotten
        // here and A is added below. When dontRemove is set, C stays remembered too.
        if (!dontRemove)
            unusedDiscoveredArtifactEffetcs.ExceptWith(after);
        before.ExceptWith(after);
        unusedDiscoveredArtifactEffetcs.UnionWith(before);
    }

    /// <summary>
    /// Only forgets effects that the given list carries and never adds any. The parameter hides the
    /// field of the same name, so the caller decides which artifacts count.
    /// </summary>
    public void CleanDiscoveredArtifactEffetcs(List<Artifact> artifacts)
    {
        var types = new HashSet<ArtifactEffectType>();
        ExtractEffectTypes(artifacts, types);
        unusedDiscoveredArtifactEffetcs.ExceptWith(types);
    }

    /// <summary>
    /// Adds to the given set without clearing it, so a caller that wants only these effects must
    /// pass an empty one.
    /// </summary>
    public static void ExtractEffectTypes(List<Artifact> artifacts, HashSet<ArtifactEffectType> types)
    {
        foreach (Artifact artifact in artifacts)
        {
            foreach (ArtifactEffect effect in artifact.effects)
                types.Add(effect.GetEffectTypeSelf());
        }
    }
}
