/*
 * Speeds up the living heroes for a while after enough enemy attacks. The effect class holds the
 * numbers by level, and CreateBuff hands them by index to the buff that does the work. From the
 * first level to the fifteenth the attacks needed fall from 31 to 20 and the duration grows from 4
 * to 7 seconds.
 */
namespace Simulation;

/// <summary>Faster attacks for all heroes.</summary>
public sealed class CharmEffectBerserk() : CharmEffectData(
    CharmIds.Berserk, "CHARM_BERSERK", numPacksRequired: 1, CharmTrigger.ENEMY_ATTACKS, CharmNumber.Count(31, perStep: -1),
    CharmNumber.Percent(1f),
    CharmNumber.Seconds(4f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffBerserk(attackSpeedIncrease: Single(0), dur: Single(1));
}

public sealed class CharmBuffBerserk(float attackSpeedIncrease, float dur) : CharmBuff
{
    /// <summary>
    /// Answers true even when no hero is alive, so the charge is spent either way.
    /// </summary>
    protected override bool TryActivating()
    {
        AddToAliveHeroes(new BuffDataAttackSpeed
        {
            id = BuffIds.AttackSpeed10,
            isStackable = true,
            dur = dur,
            visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST,
            attackSpeedAdd = attackSpeedIncrease,
            reloadSpeedAdd = attackSpeedIncrease * 0.5f,
        });
        return true;
    }
}
