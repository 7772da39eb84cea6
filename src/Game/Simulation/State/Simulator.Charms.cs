/*
 * Unlocks charms through cards and levels them up for scraps. The AddCharmCard overloads all end
 * in the first one, and both it and TryUpgradeCharm call OnCharmsChanged once a level has changed,
 * so that the bonus totals follow.
 */
namespace Simulation;

public partial class Simulator
{
    public bool HasCharmCard(int id) => !allCharmEffects[id].IsLocked();

    /// <summary>The first card also unlocks the charm; all of them stay as copies to be spent on levels.</summary>
    public void AddCharmCard(CharmEffectData charm, int count)
    {
        if (charm.IsLocked())
        {
            // The level is set before OnCharmsChanged, because the bonus sums skip locked charms
            // and count level + 1 for the others.
            charm.level = 0;
            OnCharmsChanged();
            charm.isNew = true;
        }

        charm.unspendDuplicates += count;
    }

    public void AddCharmCard(CharmDuplicate duplicate) => AddCharmCard(duplicate.charmData, duplicate.count);
    public void AddCharmCard(int id, int count) => AddCharmCard(allCharmEffects[id], count);

    public List<CharmEffectData> GetAvailableCharms() => GetAllCharms().FindAll(charm => !charm.IsLocked());
    public List<CharmEffectData> GetAllCharms() => [.. allCharmEffects.Values];

    public int GetNumNewCharms()
    {
        int count = 0;
        foreach (CharmEffectData charm in allCharmEffects.Values)
            count += charm.isNew ? 1 : 0;
        return count;
    }

    public int GetCharmId(CharmEffectData charm)
    {
        foreach ((int id, CharmEffectData known) in allCharmEffects)
        {
            if (known == charm)
                return id;
        }

        // No charm has been matched; the comparison is with the known charm objects, not with
        // their ids.
        return int.MaxValue;
    }

    public double GetCharmUpgradeCost(CharmEffectData charm) => CharmEffectData.GetNeededScrapToLevelUpFromLevel(charm.level);
    public bool CanAffordCharmUpgrade(CharmEffectData charm) => scraps.CanAfford(GetCharmUpgradeCost(charm));

    public void TryUpgradeCharm(CharmEffectData charm)
    {
        // The charm's own state is tested before the price, so no cost is looked up for a locked
        // or maxed charm.
        if (charm.IsLocked() || charm.IsMaxed() || !charm.CanLevelUp() || !CanAffordCharmUpgrade(charm))
            return;
        // The price depends on the current level, so it is paid before LevelUp.
        scraps.Decrement(GetCharmUpgradeCost(charm));
        charm.LevelUp();
        OnCharmsChanged();
        activeWorld.shouldSoftSave = true;
    }
}
