namespace Simulation;

public class RiftEffectNoAbilityDamage : RiftEffect
{
    public override float difficultyFactor => -1.8f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_NO_ABILITY_DAMAGE", LM.Get("CHARM_THIRSTING_FIENDS_NAME"));

    public override void OnPreDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
        if (damager is Hero && damage.type == DamageType.SKILL)
            damage.amount = 0;
    }
}
