namespace Simulation;

public class RiftEffectDoubledCrits : RiftEffect
{
    public override float difficultyFactor => 0.25f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_DOUBLED_CRITICAL_DAMAGES");

    public override void OnPreDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
        if (damage.isCrit)
            damage.amount *= 2;
    }
}
