/*
 * Throws fireballs at random living enemies, one each quarter of a second, and makes each target
 * take more damage. CharmBuffBurst keeps the time and count, and Emit picks a target anew for each
 * ball, so one enemy may be hit more than once. The count grows from 3 to 6 at the fifteenth
 * level; 6 balls need about 1.5 seconds, which fits into the 2 of durActive.
 */
namespace Simulation;

/// <summary>Fireballs that also leave enemies defenceless.</summary>
public sealed class CharmEffectFieryFire() : CharmEffectData(
    CharmIds.FieryFire, "CHARM_FIERY_FIRE", numPacksRequired: 0, CharmTrigger.PASS_WAVES, CharmNumber.Count(3),
    CharmNumber.Count(3, perMilestone: 1),
    CharmNumber.Percent(2.25, perStep: 0.25),
    CharmNumber.Percent(0.3f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffFieryFire(numFireballs: Count(0), fireballDamage: Single(1), defReduction: Single(2));
}

public sealed class CharmBuffFieryFire(int numFireballs, float fireballDamage, float defReduction) : CharmBuffBurst(numFireballs, FIREBALL_THROW_TIME_DELAY)
{
    private const float FIREBALL_THROW_TIME_DELAY = 0.25f;
    private const float FLY_TIME = 0.18f;

    protected override void Emit()
    {
        Enemy? enemy = world.GetRandomAliveEnemy();
        // Skips this ball without calling Stop, so a later one can still find an enemy.
        if (enemy == null)
            return;
        world.DamageFuture(null, enemy, GetTeamDamage(fireballDamage, DamageType.SKILL), FLY_TIME);
        // Added at once, while the damage is handed over with FLY_TIME; a defReduction of 0.3
        // gives a factor of 1.3, with no practical end to its duration.
        enemy.AddBuff(
            new BuffDataDefense
            {
                id = BuffIds.Defense12,
                dur = float.MaxValue,
                visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                damageTakenFactor = 1f + defReduction,
            },
            0,
            false);
        world.visualLinedEffects.Add(new VisualLinedEffect(
            VisualLinedEffect.Type.TOTEM_FIRE, GetRandomPoint(-1.6f, -1.3f, 0.6f, 1f), enemy.pos + new Vector3(0.2f, 0f, 0f), 0.25f));
        PlaySound(new SoundTotemThrow(1f), TotemIds.FIRE);
    }
}
