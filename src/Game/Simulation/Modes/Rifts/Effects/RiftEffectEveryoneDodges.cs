namespace Simulation;

public class RiftEffectEveryoneDodges : RiftEffect
{
    public float dodgeFactor = 0.3f;

    public override float difficultyFactor => 0.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_EVERYONE_DODGES", GameMath.GetPercentString(dodgeFactor, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.allUnitsDodgeChanceAdd = dodgeFactor;
}
