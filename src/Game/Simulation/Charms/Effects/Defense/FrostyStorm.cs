/*
 * Throws a burst of ice shards that do damage and lower attack speed, on a trigger of 12 rift
 * seconds. The first number sets how many shards the base class releases; the other three go into
 * the projectile that Emit builds. Target and team damage are looked up again for each shard, so
 * they follow the fight while the burst runs.
 */
namespace Simulation;

/// <summary>Ice shards that slow the enemies they hit.</summary>
public sealed class CharmEffectFrostyStorm() : CharmEffectData(
    CharmIds.FrostyStorm, "CHARM_FROSTY_STORM", numPacksRequired: 0, CharmTrigger.RIFT_SECONDS, CharmNumber.Count(12, perMilestone: -1),
    CharmNumber.Count(3),
    CharmNumber.Percent(0.8, perStep: 0.2),
    CharmNumber.Percent(0.5f),
    CharmNumber.Seconds(4f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffFrostyStorm(numShards: Count(0), shardDamage: Number(1), slowAmount: Single(2), slowDuration: Single(3));
}

public sealed class CharmBuffFrostyStorm(int numShards, double shardDamage, float slowAmount, float slowDuration) : CharmBuffBurst(numShards, SHARD_TIME_DELAY)
{
    private const float SHARD_TIME_DELAY = 0.3f;

    // Without a target it still flies, to where enemies come in.
    protected override void Emit() => Throw(
        new Projectile(
            null, Projectile.Type.TOTEM_ICE_SHARD, Projectile.TargetType.SINGLE_ENEMY, world.GetRandomAliveEnemy(), 0.95f, new ProjectilePathLinear())
        {
            damageMomentTimeRatio = 0.3f,
            damage = GetTeamDamage(shardDamage, DamageType.SKILL),
            buffs =
            [
                new BuffDataAttackSpeed
                {
                    // Slows attacks, not movement. The number is kept positive in the effect and
                    // negated here, so 0.5 becomes -0.5. Stacking is not switched on, unlike in
                    // the charms that strengthen heroes' damage.
                    id = BuffIds.AttackSpeed12,
                    dur = slowDuration,
                    visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_SLOW,
                    attackSpeedAdd = -slowAmount,
                },
            ],
            soundImpact = GetSoundEvent(new SoundVariedSimple(SoundArchieve.inst.totemIceStrikes, 0.6f), TotemIds.ICE),
        });
}
