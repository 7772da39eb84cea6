namespace Simulation;

/// <summary>Every second a random charm moves on.</summary>
public class RiftEffectCharmsProgress : RiftEffect
{
    public float progressAdd = 0.1f;
    public float timer;

    public override float difficultyFactor => 1f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_CHARM_PROGRESS", GameMath.GetPercentString(progressAdd, false));

    public override void Apply(World world, float dt)
    {
        if (world.activeChallenge is not ChallengeRift rift)
            return;
        timer += dt;
        while (timer >= 1f)
        {
            timer -= 1f;
            if (rift.charmBuffs.Count > 0)
                GameMath.GetRandomListElement(rift.charmBuffs).AddProgress(progressAdd);
        }
    }
}
