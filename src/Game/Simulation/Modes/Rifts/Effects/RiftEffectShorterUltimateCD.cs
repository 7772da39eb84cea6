namespace Simulation;

public class RiftEffectShorterUltimateCD : RiftEffect
{
    public float ultiCooldownMaxFactor = 0.1f;

    public override float difficultyFactor => 1.2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_SHORTER_COOLDOWNS", GameMath.GetPercentString(1f - ultiCooldownMaxFactor, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.heroUltiCooldownMaxFactor *= ultiCooldownMaxFactor;
}
