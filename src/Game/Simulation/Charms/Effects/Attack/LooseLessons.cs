/*
 * Throws one book that carries damage and a stun for all enemies. It charges by the share of
 * health restored, not by the number of heals: the share needed falls from 0.8 at the first level
 * to 0.5 at the fifteenth. The damage grows meanwhile from 1.7 to 5 times the team's, and the stun
 * stays at 5 seconds.
 */
namespace Simulation;

/// <summary>A heavy book that hits and stuns all enemies.</summary>
public sealed class CharmEffectLooseLessons() : CharmEffectData(
    CharmIds.LooseLessons, "CHARM_LOOSE_LESSONS", numPacksRequired: 5, CharmTrigger.HERO_HEALTH_RESTORED, CharmNumber.Percent(0.8f, perMilestone: -0.1f),
    CharmNumber.Percent(1.7f, perStep: 0.3f),
    CharmNumber.Seconds(5f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffLooseLessons(teamDamageToDeal: Single(0), stunDuration: Single(1));
}

public sealed class CharmBuffLooseLessons(float teamDamageToDeal, float stunDuration) : CharmBuff
{
    protected override bool TryActivating()
    {
        // Find takes the first enemy in the list that is not dead, or null; in both cases the book
        // is thrown and the charge is spent.
        Enemy? target = world.activeChallenge.enemies.Find(enemy => !enemy.IsDead());
        Throw(new Projectile(
            null, Projectile.Type.DEREK_BOOK, Projectile.TargetType.ALL_ENEMIES, target, GetRandom(0.7f, 1.1f), new ProjectilePathLinear())
        {
            startPointOffset = GetRandomPoint(-2f, -1.5f, 0.6f, 1f),
            damage = GetTeamDamage(teamDamageToDeal),
            buffs = [new BuffDataStun { id = BuffIds.Stun10, dur = stunDuration }],
            visualEffect = new VisualEffect(VisualEffect.Type.DEREK_BOOK, 0.5f),
            soundImpact = GetSoundEvent(new SoundSimple(SoundArchieve.inst.derekBookExplosion, 1f)),
        });
        PlaySound(new SoundSimple(SoundArchieve.inst.derekThrowBook, 1f));
        return true;
    }
}
