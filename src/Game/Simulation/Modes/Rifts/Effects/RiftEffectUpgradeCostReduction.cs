namespace Simulation;

/// <summary>A hero grows cheaper every second until it is upgraded.</summary>
public class RiftEffectUpgradeCostReduction : RiftEffect
{
    public double upgradeCostMultiplier = 0.05;
    public float timer;

    public override float difficultyFactor => 3f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_UPGRADE_COST_REDUCTION", GameMath.GetPercentString(upgradeCostMultiplier, false));

    public override void Apply(World world, float dt)
    {
        timer += dt;
        while (timer >= 1f)
        {
            timer -= 1f;
            for (int i = 0; i < world.heroes.Count; i++)
                world.heroes[i].costMultiplier *= 1 - upgradeCostMultiplier;
        }
    }
}
