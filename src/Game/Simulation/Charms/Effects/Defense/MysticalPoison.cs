/*
 * Throws a burst of daggers that do damage and lower attack speed, on a trigger of 53 collected
 * gold pieces. Levels make the charm fire sooner and milestones add daggers, while damage and
 * slowing stay the same. Emit finds its own target for each dagger.
 */
namespace Simulation;

/// <summary>Daggers that slow the enemies they hit.</summary>
public sealed class CharmEffectMysticalPoison() : CharmEffectData(
    CharmIds.MysticalPoison, "CHARM_MYSTICAL_POISON", numPacksRequired: NEVER, CharmTrigger.COLLECT_GOLD_PIECES, CharmNumber.Count(53, perStep: -3),
    CharmNumber.Count(4, perMilestone: 1),
    CharmNumber.Percent(1.5),
    CharmNumber.Percent(0.3))
{
    protected override CharmBuff CreateBuff() => new CharmBuffMysticalPoison(numDaggers: Count(0), damageMul: Number(1), damageReduction: Number(2));
}

public sealed class CharmBuffMysticalPoison(int numDaggers, double damageMul, double damageReduction) : CharmBuffBurst(numDaggers, DAGGER_THROW_TIME_DELAY)
{
    private const float DAGGER_THROW_TIME_DELAY = 0.12f;
    /// <summary>
    /// Fixed here and not among the effect's numbers, so no level changes it.
    /// </summary>
    private const float POISON_DURATION = 4f;

    protected override void Emit()
    {
        // Enemies can die between two daggers, so the target is looked up per throw, and the throw
        // is dropped when none is left.
        Enemy? enemy = world.GetRandomAliveEnemy();
        if (enemy == null)
            return;
        // GetRandomInt leaves out its upper end, as IndexRange shows by passing max + 1, so the
        // variation runs from 1 to 8.
        Throw(new Projectile(null, Projectile.Type.CHARM_DAGGER, Projectile.TargetType.SINGLE_ENEMY, enemy, 0.9f, new ProjectilePathLinear())
        {
            startPointOffset = GetRandomPoint(-1.6f, -1.5f, 0.4f, 0.5f),
            visualVariation = GameMath.GetRandomInt(1, 9, GameMath.RandType.NoSeed),
            damage = GetTeamDamage(damageMul, DamageType.SKILL),
            buffs =
            [
                new BuffDataAttackSpeed
                {
                    // In spite of the parameter's name, damageReduction cuts attack speed: 0.3
                    // becomes -0.3.
                    id = BuffIds.AttackSpeed11,
                    dur = POISON_DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_SLOW,
                    attackSpeedAdd = -(float)damageReduction,
                },
            ],
            visualEffect = new VisualEffect(VisualEffect.Type.HIT, 0.2f),
        });
    }
}
