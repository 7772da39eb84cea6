/*
 * Drops a burst of healing stars, on a trigger of 15 critical hits by heroes. CreateBuff passes
 * the number of stars, capped at four, and the heal of one star. The base class spaces the stars,
 * and Emit throws one whose buff does the healing.
 */
namespace Simulation;

/// <summary>Stars that heal where they fall.</summary>
public sealed class CharmEffectStaryStaryDay() : CharmEffectData(
    CharmIds.StaryStaryDay, "CHARM_STARY_STARY_DAY", numPacksRequired: 1, CharmTrigger.HERO_CRIT_HITS, CharmNumber.Count(15),
    // A fifth one would find the charm's time up.
    CharmNumber.Count(2, perMilestone: 1, most: 4),
    CharmNumber.Percent(0.28f, perStep: 0.02f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffStaryStaryDay(totalNumStars: Count(0), healAmountEachStar: Single(1));
}

public sealed class CharmBuffStaryStaryDay(int totalNumStars, float healAmountEachStar) : CharmBuffBurst(totalNumStars, STAR_TIME_DELAY)
{
    /// <summary>
    /// Tied to the cap of four stars in the effect: a longer delay pushes the last stars closer to
    /// the end of the charm's time, so change the two together.
    /// </summary>
    private const float STAR_TIME_DELAY = 0.45f;
    private const float HEAL_DURATION = 0.5f;

    protected override void Emit()
    {
        Hero? hero = world.GetRandomAliveHero();
        if (hero == null)
            return;
        Throw(new Projectile(
            null, Projectile.Type.TOTEM_EARTH_STAR, Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH, hero, 0.5f,
            new ProjectilePathFromAbove { speedVertical = 1.5f })
        {
            buffs =
            [
                new BuffDataHealthRegen
                {
                    // Dividing by the duration makes the total come out as the star's heal: 0.28
                    // over 0.5 seconds is a rate of 0.56. Changing HEAL_DURATION alters the pace,
                    // not the amount.
                    id = BuffIds.HealthRegen10,
                    isStackable = true,
                    dur = HEAL_DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN,
                    healthRegenAdd = healAmountEachStar / HEAL_DURATION,
                },
            ],
            visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_IMPACT, 0.567f),
        });
        // Starts with the throw and not with the landing; it is skipped with the star when no hero
        // is alive.
        PlaySound(new SoundVariedSimple(SoundArchieve.inst.earthRingMeteor, 1f) { variation = 1 });
    }
}
