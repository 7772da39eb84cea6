/*
 * Throws a burst of apples at random living heroes, on a trigger of 80 hero attacks. CreateBuff
 * hands over four numbers by position, the first of which sets the length of the burst. The base
 * class spaces the throws, and Emit makes one apple that carries both a healing and a critical
 * chance buff.
 */
namespace Simulation;

/// <summary>Apples that heal and bring critical hits.</summary>
public sealed class CharmEffectAppleADay() : CharmEffectData(
    CharmIds.AppleADay, "CHARM_APPLE_A_DAY", numPacksRequired: 0, CharmTrigger.HERO_ATTACKS, CharmNumber.Count(80),
    CharmNumber.Count(5),
    CharmNumber.Percent(0.16f, perStep: 0.04f),
    CharmNumber.Percent(0.15f),
    CharmNumber.Seconds(5f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffAppleADay(numApples: Count(0), healAmount: Single(1), critHitIncrease: Single(2), dur: Single(3));
}

public sealed class CharmBuffAppleADay(int numApples, float healAmount, float critHitIncrease, float dur) : CharmBuffBurst(numApples, APPLE_TIME_DELAY)
{
    private const float APPLE_TIME_DELAY = 0.26f;

    protected override void Emit()
    {
        // Drawn anew for each apple, so one hero may get several and another none. If nobody is
        // alive at that moment, this throw is skipped.
        Hero? hero = world.GetRandomAliveHero();
        if (hero == null)
            return;
        Throw(new Projectile(
            null, Projectile.Type.APPLE_AID, Projectile.TargetType.SINGLE_ALLY_ANY, hero, 1.2f, new ProjectilePathBomb { heightAddMax = 1.1f })
        {
            startPointOffset = GetRandomPoint(-1.6f, -1.5f, 0.1f, 0.2f),
            visualVariation = 1,
            buffs =
            [
                new BuffDataHealthRegen
                {
                    // The heal is spread over the buff's time: 0.16 over 5 seconds gives a rate of
                    // 0.032. A longer duration therefore thins the healing without adding to it,
                    // while the critical chance below keeps its full size for longer.
                    // CharmBuffStaryStaryDay uses this id too.
                    id = BuffIds.HealthRegen10,
                    isStackable = true,
                    dur = dur,
                    visuals = BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN,
                    healthRegenAdd = healAmount / dur,
                },
                new BuffDataCritChance
                {
                    id = BuffIds.CritChance7,
                    isStackable = true,
                    dur = dur,
                    visuals = BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE,
                    critChanceAdd = critHitIncrease,
                },
            ],
            visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_IMPACT, 0.567f),
        });
    }
}
