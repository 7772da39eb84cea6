namespace Simulation;

public class RiftEffectNoGoldDrop : RiftEffect
{
    public override float difficultyFactor => -1.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_NO_GOLD_DROP");

    public override void Apply(World world, float dt) => world.buffTotalEffect.noGoldDrop = true;
}
