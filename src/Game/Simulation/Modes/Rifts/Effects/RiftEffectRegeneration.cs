namespace Simulation;

public class RiftEffectRegeneration : RiftEffect
{
    public double regenAmount = 0.02;

    public override float difficultyFactor => 0.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_REGEN", GameMath.GetPercentString(regenAmount, false));

    public override void Apply(World world, float dt)
    {
        world.buffTotalEffect.heroesRegenAdd += regenAmount;
        world.buffTotalEffect.enemiesRegenAdd += regenAmount;
    }
}
