/*
 * Strikes one enemy at once, then jumps on at short intervals. TryActivating makes the first hit
 * and CharmBuffBurst the others through Emit, both by way of TryHitNext, which keeps the last
 * enemy hit in lastHitUnit. The first hit is not in the burst's count, so 5 bounces make up to 6
 * hits.
 */
namespace Simulation;

/// <summary>Lightning that jumps from enemy to enemy.</summary>
public sealed class CharmEffectBouncingBolt() : CharmEffectData(
    CharmIds.BouncingBolt, "CHARM_BOUNCING_BOLT", numPacksRequired: 0, CharmTrigger.HERO_ATTACKS, CharmNumber.Count(15),
    CharmNumber.Percent(0.85, perStep: 0.15),
    CharmNumber.Count(5, perMilestone: 1))
{
    protected override CharmBuff CreateBuff() => new CharmBuffBouncingBolt(teamDamageToDeal: Number(0), totalNumBounce: Count(1));
}

public sealed class CharmBuffBouncingBolt(double teamDamageToDeal, int totalNumBounce) : CharmBuffBurst(totalNumBounce, BOUNCE_TIME_DELAY)
{
    private const float BOUNCE_TIME_DELAY = 0.11f;

    private Enemy? lastHitUnit;

    protected override bool TryActivating()
    {
        // Without this, a new bolt would start at the enemy hit last time and leave it out as a
        // target.
        lastHitUnit = null;
        // With no enemy the burst is not started and the charm stays READY, keeping its charge for
        // another try in the next step.
        return TryHitNext() && base.TryActivating();
    }

    protected override void Emit()
    {
        if (!TryHitNext())
            Stop();
    }

    /// <summary>From the last enemy hit, dead or alive, to any other one.</summary>
    private bool TryHitNext()
    {
        Enemy? enemy = world.GetRandomAliveEnemyExcluding(lastHitUnit);
        if (enemy == null)
            return false;
        // Must be read before lastHitUnit changes, or the bolt would start and end at the same
        // enemy.
        Vector3 start = lastHitUnit == null ? GetRandomPoint(-2f, -1.5f, 0.6f, 1f) : lastHitUnit.GetMiddle();
        lastHitUnit = enemy;
        world.DamageMain(null, enemy, GetTeamDamage(teamDamageToDeal));
        world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_LIGHTNING, start, enemy.GetMiddle(), 0.33f));
        PlaySound(new SoundVariedSimple(SoundArchieve.inst.lightnings, GetRandom(0.5f, 0.85f)), TotemIds.LIGHTNING);
        return true;
    }
}
