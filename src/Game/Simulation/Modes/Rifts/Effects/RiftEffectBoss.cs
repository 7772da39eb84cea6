namespace Simulation;

/// <summary>Marks a rift whose waves bring bosses.</summary>
public class RiftEffectBoss : RiftEffect
{
    public override float difficultyFactor => -0.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_BOSS");
}
