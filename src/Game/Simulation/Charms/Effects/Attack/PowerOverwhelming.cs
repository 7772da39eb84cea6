/*
 * Raises the damage of heroes who are not dead for a short time, on a trigger of 15 rift seconds.
 * The effect class holds the numbers and how they grow; CreateBuff reads them by position, counted
 * after the trigger's own number, and the buff uses them when it fires.
 */
namespace Simulation;

/// <summary>More damage for all heroes.</summary>
public sealed class CharmEffectPowerOverwhelming() : CharmEffectData(
    CharmIds.PowerOverwhelming, "CHARM_POWER_OVERWHELMING", numPacksRequired: 0, CharmTrigger.RIFT_SECONDS, CharmNumber.Count(15),
    CharmNumber.Percent(0.4, perStep: 0.1),
    CharmNumber.Seconds(8f, perMilestone: 2f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffPowerOverwhelming(damageIncrease: Number(0), dur: Single(1));
}

public sealed class CharmBuffPowerOverwhelming(double damageIncrease, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        // At base values this adds 0.4 damage for 8 seconds.
        AddToHeroesNotDead(new BuffDataDamage
        {
            id = BuffIds.Damage9,
            isStackable = true,
            dur = dur,
            visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
            damageAdd = damageIncrease,
        });
        return true;
    }
}
