namespace Simulation;

public class RiftEffectLongerRespawns : RiftEffect
{
    public float respawnSlowAmount = 1f;

    public override float difficultyFactor => -1.2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_LONGER_RESPAWNS", GameMath.GetPercentString(respawnSlowAmount, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.reviveTimeFactor *= 1f + respawnSlowAmount;
}
