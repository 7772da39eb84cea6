namespace Simulation;

public class RiftEffectHeroHealthToDamage : RiftEffect
{
    public double percentage = 0.1;

    public override float difficultyFactor => 1f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_HERO_HP_TO_DMG", GameMath.GetPercentString(percentage, false));

    public override void OnPreDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
        if (damager is Hero hero)
            damage.amount += percentage * hero.GetHealth();
    }
}
