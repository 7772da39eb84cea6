/*
 * Strikes the attackable enemies with equal damage and marks them to drop more gold, on a trigger
 * of 40 hero attacks. It all happens in one pass over the challenge's enemies.
 */
namespace Simulation;

/// <summary>A thunderbolt on every enemy; the survivors drop more gold.</summary>
public sealed class CharmEffectLucrativeLightning() : CharmEffectData(
    CharmIds.LucrativeLightning, "CHARM_LUCRATIVE_LIGHTNING", numPacksRequired: 0, CharmTrigger.HERO_ATTACKS, CharmNumber.Count(40),
    CharmNumber.Percent(0.4, perStep: 0.1),
    CharmNumber.Percent(0.3, perMilestone: 0.1))
{
    protected override CharmBuff CreateBuff() => new CharmBuffLucrativeLightning(damageMul: Number(0), goldIncrease: Number(1));
}

public sealed class CharmBuffLucrativeLightning(double damageMul, double goldIncrease) : CharmBuff
{
    protected override bool TryActivating()
    {
        // Taken once before the loop, so the bolts are equally strong: a team at 1000 damage per
        // second gives 400 at the base 0.4.
        double damage = world.GetHeroTeamDps() * damageMul;
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            Enemy enemy = enemies[i];
            // Enemies that cannot be attacked get neither the damage nor the gold bonus.
            if (!enemy.IsAttackable())
                continue;
            // Damage comes before the gold buff. In the other order, an enemy that this bolt kills
            // would already carry the bonus.
            world.DamageMain(null, enemy, new Damage(damage));
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT, 0.5f) { pos = enemy.pos });
            enemy.AddBuff(
                new BuffDataDropGold { id = BuffIds.Gold1, isPermenant = true, isStackable = true, dur = float.MaxValue, dropGoldFactorAdd = goldIncrease },
                0,
                false);
        }

        // One sound for the whole strike, outside the loop, so that it does not pile up with the
        // number of enemies.
        PlaySound(new SoundVariedSimple(SoundArchieve.inst.thunderbolts, 1f) { variation = 0 });
        return true;
    }
}
