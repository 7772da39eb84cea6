/*
 * Throws one flute that speeds up skill cooldowns, on a trigger of 5 killed enemies. CreateBuff
 * passes the speed-up and its duration, and the projectile carries them as a buff, so the effect
 * comes with the flute and not with the activation itself.
 */
namespace Simulation;

/// <summary>A flute that makes the skills of one hero cool down faster.</summary>
public sealed class CharmEffectEmergencyFlute() : CharmEffectData(
    CharmIds.EmergencyFlute, "CHARM_EMERGENCY_FLUTE", numPacksRequired: 0, CharmTrigger.KILL_ENEMIES, CharmNumber.Count(5),
    CharmNumber.Percent(2.8f, perStep: 0.2f),
    CharmNumber.Seconds(5f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffEmergencyFlute(reduction: Single(0), dur: Single(1));
}

public sealed class CharmBuffEmergencyFlute(float reduction, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        Hero? hero = world.GetRandomAliveHero();
        // Reports true although nothing was thrown, so the activation counts as done even with no
        // living hero.
        if (hero == null)
            return true;
        // The factor given to the buff is 1 plus the number, so 2.8 becomes 3.8 and a number of 0
        // would leave it at 1.
        Throw(new Projectile(
            null, Projectile.Type.FLUTE, Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH, hero, 1.2f, new ProjectilePathFromAbove { speedVertical = 1.2f })
        {
            rotateSpeed = 320f,
            buffs = [new BuffDataAccelerateCdSingle { id = BuffIds.SkillCooldown, dur = dur, skillCooldownFactor = 1f + reduction }],
            visualEffect = new VisualEffect(VisualEffect.Type.HIT, 0.25f),
            soundImpact = GetSoundEvent(new SoundVariedSimple(SoundArchieve.inst.jimAttacks, 1f) { variation = 0 }),
        });
        return true;
    }
}
