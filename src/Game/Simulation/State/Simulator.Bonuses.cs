/*
 * Rebuilds the two bonus totals, one for the rifts and one for the other worlds, whenever
 * artifacts, gear, charms or mines change. The change handlers at the end all lead to
 * UpdateUniversalTotalBonus, which resets both totals, fills them step by step and then notifies
 * every world. The steps add to and multiply the same fields, so their order is part of the
 * result.
 */
namespace Simulation;

// The sums of all permanent bonuses. Artifacts count outside the rifts, charms inside, gear and mines everywhere.
public partial class Simulator
{
    public void UpdateUniversalTotalBonus()
    {
        // The steps below add and multiply onto what is there; without this reset every call would
        // count all bonuses once more.
        universalTotalBonus.Init();
        universalTotalBonusRift.Init();
        // Artifacts go first, because the common step reads goldMultTenChanceAdd and
        // gearAddMultiplierFactor from the same total.
        UpdateArtifactBonuses(universalTotalBonus);
        UpdateCommonBonuses(universalTotalBonus);
        UpdateCommonBonuses(universalTotalBonusRift);
        UpdateCharmBonuses(universalTotalBonusRift);

        // Looks at the first effect only, so every artifact must have at least one. Without such
        // an artifact, or below the milestone rank, the flag is switched off in all worlds.
        Artifact? autoUpgrade = artifacts.Find(artifact => artifact.effects[0] is ArtifactEffectAutoUpgrade);
        bool autoUpgradeMilestones = autoUpgrade != null && autoUpgrade.GetMythicalLevel() >= ArtifactEffectAutoUpgrade.MILESTONE_RANK;
        foreach (World world in allWorlds)
        {
            world.OnUniversalBonusChanged();
            world.autoUpgradeMilestones = autoUpgradeMilestones;
        }
    }

    // Each pass reads what the one before it has summed over all artifacts.
    public void UpdateArtifactBonuses(UniversalTotalBonus utb)
    {
        AddArtifacts(utb);
        // Multiplied before gear is added, so gear health is not scaled by it. A factor of 3 with
        // a multiplier of 2 gives 6, and gear worth 0.5 then makes 6.5, not 7.
        utb.healthHeroFactor *= utb.healthHeroFactorMuliplier;
    }

    private void AddArtifacts(UniversalTotalBonus utb)
    {
        foreach (Artifact artifact in artifacts)
            utb.totalArtifactQuality += artifact.GetQuality();
        foreach (Artifact artifact in artifacts)
            artifact.PreApply(utb);
        foreach (Artifact artifact in artifacts)
            artifact.CalculateAdditionalBonuses(utb);
        foreach (Artifact artifact in artifacts)
            artifact.Apply(utb);
    }

    /// <summary>The artifacts' share of the bonuses, apart from everything else.</summary>
    public UniversalTotalBonus GetArtifactEffects()
    {
        var total = new UniversalTotalBonus();
        total.Init();
        AddArtifacts(total);
        // The multiplier comes from the live total, so this result is only as fresh as the last
        // UpdateUniversalTotalBonus.
        total.healthHeroFactor *= universalTotalBonus.healthHeroFactorMuliplier;
        total.goldBagAdDragonFactor *= 1f + 5f * total.goldMultTenChanceAdd;
        return total;
    }

    public void UpdateCommonBonuses(UniversalTotalBonus utb)
    {
        // A chance of 0 leaves the factor as it is; 0.1 multiplies it by 1.5.
        utb.goldBagAdDragonFactor *= utb.goldMultTenChanceAdd * 5f + 1f;
        utb.mineGoldFactor = mineScrap.GetGoldFactor();
        utb.mineDamageFactor = mineToken.GetDamageFactor();
        utb.mineHealthFactor = mineToken.GetHealthFactor();

        double gold = 0;
        double health = 0;
        double damage = 0;
        foreach (Gear gear in boughtGears)
        {
            // Percent to fraction: 25 becomes 0.25. The bonuses of all gears are summed before
            // they touch the total.
            double bonus = gear.GetUniversalBonusPercent(utb, 0) * 0.01;
            switch (gear.data.universalBonusType)
            {
                case GearData.UniversalBonusType.GOLD:
                    gold += bonus;
                    break;
                case GearData.UniversalBonusType.HEALTH:
                    health += bonus;
                    break;
                case GearData.UniversalBonusType.DAMAGE:
                    damage += bonus;
                    break;
                // A new bonus type needs its own case above, or the first gear that has it stops
                // the whole update.
                default:
                    throw new NotImplementedException(gear.data.universalBonusType.ToString());
            }
        }

        if (utb.gearAddMultiplierFactor > 0)
        {
            // The artifact's own share is kept apart for its description.
            ArtifactEffectGearMultiplier.totalDamageBonus = damage * utb.gearAddMultiplierFactor;
            ArtifactEffectGearMultiplier.totalHealthBonus = health * utb.gearAddMultiplierFactor;
            ArtifactEffectGearMultiplier.totalGoldBonus = gold * utb.gearAddMultiplierFactor;
            damage += ArtifactEffectGearMultiplier.totalDamageBonus;
            health += ArtifactEffectGearMultiplier.totalHealthBonus;
            gold += ArtifactEffectGearMultiplier.totalGoldBonus;
        }

        // Gear is added to the factor rather than multiplied with it: gear damage of 0.4 and a
        // gear multiplier of 0.5 make 0.6, which turns a factor of 3 into 3.6.
        utb.damageFactor += damage;
        utb.healthHeroFactor += health;
        utb.goldFactor += gold;
    }

    public void UpdateCharmBonuses(UniversalTotalBonus utb)
    {
        int attack = 0;
        int defense = 0;
        int utility = 0;
        foreach (CharmEffectData charm in allCharmEffects.Values)
        {
            if (charm.IsLocked())
                continue;
            // A freshly unlocked charm has level 0 and already counts one step. Attack charms at
            // levels 0 and 2 give 1 + 3 = 4 steps, so the bonus per level is raised to the fourth
            // power.
            int steps = charm.level + 1;
            switch (charm.baseData.charmType)
            {
                case CharmType.Attack:
                    attack += steps;
                    break;
                case CharmType.Defense:
                    defense += steps;
                    break;
                case CharmType.Utility:
                    utility += steps;
                    break;
            }
        }

        utb.charmDamageFactor *= GameMath.PowInt(CharmEffectData.GLOBAL_BONUS_PER_LEVEL, attack);
        utb.charmHealthFactor *= GameMath.PowInt(CharmEffectData.GLOBAL_BONUS_PER_LEVEL, defense);
        utb.charmGoldFactor *= GameMath.PowInt(CharmEffectData.GLOBAL_BONUS_PER_LEVEL, utility);
    }

    public void OnGearsChanged()
    {
        UpdateUniversalTotalBonus();
        foreach (World world in allWorlds)
            world.OnGearsChanged(boughtGears);
    }

    /// <summary>
    /// Takes the gear route, so the worlds get their gear handed over again after the totals are
    /// rebuilt.
    /// </summary>
    public void OnArtifactsChanged() => OnGearsChanged();

    public void OnCharmsChanged()
    {
        // The totals come first, so that a rift in action recalculates its charm buffs with the
        // new values.
        UpdateUniversalTotalBonus();
        if (worldRift.activeChallenge is ChallengeRift rift && rift.state == Challenge.State.ACTION)
            rift.RecalculateCharmBuffStats();
    }

    public void OnMinesChanged() => UpdateUniversalTotalBonus();
}
