namespace Simulation;

public class RiftEffectCritChance : RiftEffect
{
    public float critChanceAdd = 0.5f;

    public override float difficultyFactor => 0.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_CRIT_CHANCE", GameMath.GetPercentString(critChanceAdd, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.critChanceAdd += critChanceAdd;
}
