/*
 * Wounds the living hero with the highest health ratio, then releases dragons from that hero one
 * after another. TryActivating picks the hero, deals the damage and starts the burst of the base
 * class; Emit then adds one dragon per call and relies on the hero stored before.
 */
namespace Simulation;

/// <summary>Small dragons that feed on the healthiest hero and then bite enemies.</summary>
public sealed class CharmEffectThirstingFiends() : CharmEffectData(
    CharmIds.ThirstingFiends, "CHARM_THIRSTING_FIENDS", numPacksRequired: 20, CharmTrigger.ACTIVATE_OTHER_CHARMS, CharmNumber.Count(9, perMilestone: -1),
    CharmNumber.Percent(0.25),
    CharmNumber.Count(3),
    CharmNumber.HeroDamage(1.25, perStep: 0.25))
{
    protected override CharmBuff CreateBuff() => new CharmBuffThirstingFiends(damageToHero: Number(0), totalDragonsToSummon: Count(1), teamDamageMul: Number(2));
}

public sealed class CharmBuffThirstingFiends(double damageToHero, int totalDragonsToSummon, double teamDamageMul)
    : CharmBuffBurst(totalDragonsToSummon, SUMMON_TIME_DELAY)
{
    private const float SUMMON_TIME_DELAY = 0.15f;
    private const double MIN_HEALTH = 0.01;

    private Hero selectedHero;

    protected override bool TryActivating()
    {
        // Compares health ratios, not health points. The strict comparison keeps the earlier hero
        // on a tie: with ratios 0.5, 0.9 and 0.9 the second one is taken.
        Hero? healthiest = null;
        for (int i = 0; i < world.heroes.Count; i++)
        {
            Hero hero = world.heroes[i];
            if (!hero.IsDead() && (healthiest == null || hero.healthRatio > healthiest.healthRatio))
                healthiest = hero;
        }

        if (healthiest == null)
            return false;
        // Must be set before the base call below, since Emit reads it for the dragon's owner and
        // start position.
        selectedHero = healthiest;
        // The bite is a share of maximum health, not of what is left: at 0.25, a hero with a
        // maximum of 1000 is dealt 250.
        selectedHero.TakeDamage(new Damage(selectedHero.GetHealthMax() * damageToHero) { isExact = true, isPure = true }, null, MIN_HEALTH);
        return base.TryActivating();
    }

    protected override void Emit() => world.swarmDragons.Add(new SwarmDragon
    {
        by = selectedHero,
        pos = selectedHero.pos + new Vector3(-0.04f, 0.22f, 0f),
        speed = 1.6f,
        rotationSpeed = 4f,
        damage = GetTeamDamage(teamDamageMul, DamageType.SKILL),
    });
}
