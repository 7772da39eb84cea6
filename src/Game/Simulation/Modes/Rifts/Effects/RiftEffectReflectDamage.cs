namespace Simulation;

public class RiftEffectReflectDamage : RiftEffect
{
    public double reflectFactor = 0.5;

    public override float difficultyFactor => 0f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_REFLECT", GameMath.GetPercentString(reflectFactor, false));

    public override void OnPostDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
        // Nothing comes back of a hit that was dodged, not even the word for it.
        if (damager is not UnitHealthy dealer || damage.amount <= 0)
            return;
        // It comes back from nobody, so it is never reflected again.
        Damage reflected = damage.GetCopy();
        reflected.amount *= reflectFactor;
        if (damage.blockFactor > 0)
            reflected.amount /= damage.blockFactor;
        world.DamageMain(null, dealer, reflected);
    }
}
