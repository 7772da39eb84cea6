namespace Simulation;

public class RiftEffectLongerUltimateCD : RiftEffect
{
    public float ultiCooldownMaxFactor = 1f;

    public override float difficultyFactor => -1.2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_LONGER_COOLDOWNS", GameMath.GetPercentString(ultiCooldownMaxFactor, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.heroUltiCooldownMaxFactor *= 1f + ultiCooldownMaxFactor;
}
