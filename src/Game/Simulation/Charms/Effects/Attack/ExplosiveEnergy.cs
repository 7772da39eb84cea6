/*
 * Throws a cracker at a random living hero, which carries both the damage and the attack speed
 * buff. The effect class supplies three numbers, read by index, so their order must match
 * CreateBuff. The damage share stays at 0.1, while from the first level to the fifteenth the speed
 * grows from 1.4 to 2.5 and the duration from 4 to 7 seconds.
 */
namespace Simulation;

/// <summary>A fire cracker that hurts one hero and makes it attack faster.</summary>
public sealed class CharmEffectExplosiveEnergy() : CharmEffectData(
    CharmIds.ExplosiveEnergy, "CHARM_EXPLOSIVE_ENERGY", numPacksRequired: 10, CharmTrigger.SHIELD_HEROES, CharmNumber.Count(5),
    CharmNumber.Percent(0.1),
    CharmNumber.Percent(1.4f, perStep: 0.1f),
    CharmNumber.Seconds(4f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffExplosiveEnergy(damagePerToDeal: Number(0), attackSpeedIncrease: Single(1), dur: Single(2));
}

public sealed class CharmBuffExplosiveEnergy(double damagePerToDeal, float attackSpeedIncrease, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        Hero? hero = world.GetRandomAliveHero();
        // Keeps the charm READY with its charge, so it asks again in the next step until a hero is
        // alive.
        if (hero == null)
            return false;
        Throw(new Projectile(
            null, Projectile.Type.BOMBERMAN_FIRE_CRACKER, Projectile.TargetType.SINGLE_ALLY_ANY, hero, 1.2f, new ProjectilePathBomb { heightAddMax = 1.1f })
        {
            // Offsets have to be set here, since Throw calls InitPath before it hands the
            // projectile to the world.
            startPointOffset = GetRandomPoint(-1.6f, -1.5f, 0.1f, 0.2f),
            visualVariation = 1,
            damage = new Damage(hero.GetHealthMax() * damagePerToDeal) { isPure = true },
            buffs =
            [
                new BuffDataAttackSpeed
                {
                    // Berserk's buff uses AttackSpeed10, so the two charms' speed buffs carry
                    // different ids.
                    id = BuffIds.AttackSpeed11,
                    isStackable = true,
                    dur = dur,
                    visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST,
                    attackSpeedAdd = attackSpeedIncrease,
                    reloadSpeedAdd = attackSpeedIncrease * 0.5f,
                },
            ],
            visualEffect = new VisualEffect(VisualEffect.Type.BOMBERMAN_DINAMIT, 0.5f),
            soundImpact = GetSoundEvent(new SoundSimple(SoundArchieve.inst.bombermanFriendlyCatch, 1f)),
        });
        PlaySound(new SoundSimple(SoundArchieve.inst.bombermanFriendlyThrow, 1f));
        return true;
    }
}
