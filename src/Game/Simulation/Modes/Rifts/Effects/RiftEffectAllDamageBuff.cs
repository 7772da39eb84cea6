namespace Simulation;

public class RiftEffectAllDamageBuff : RiftEffect
{
    public double damageBuff = 5;

    public override float difficultyFactor => 0.5f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_ALL_DAMAGE_BUFF", GameMath.GetPercentString(damageBuff, false));

    public override void Apply(World world, float dt)
    {
        world.buffTotalEffect.heroDamageFactor *= damageBuff;
        world.buffTotalEffect.enemyDamageFactor *= damageBuff;
    }
}
