namespace Simulation;

public class RiftEffectShorterRespawns : RiftEffect
{
    public const float REVIVE_REDUCTION = 0.1f;

    public override float difficultyFactor => 0.8f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_SHORTER_RESPAWNS", Wuxe.csa(GameMath.GetPercentString(1f - REVIVE_REDUCTION, false)));

    public override void Apply(World world, float dt) => world.buffTotalEffect.reviveTimeFactor *= REVIVE_REDUCTION;
}
