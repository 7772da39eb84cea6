namespace Simulation;

public class RiftEffectFastEnemies : RiftEffect
{
    public float attackSpeedAdd = 2f;

    public override float difficultyFactor => -1f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_FAST_ENEMIES", GameMath.GetPercentString(attackSpeedAdd, false));

    public override void Apply(World world, float dt) => world.buffTotalEffect.enemyAttackSpeedAdd += attackSpeedAdd;
}
