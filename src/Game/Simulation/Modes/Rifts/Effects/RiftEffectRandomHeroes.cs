namespace Simulation;

/// <summary>Other heroes come than those chosen.</summary>
public class RiftEffectRandomHeroes : RiftEffect
{
    public int heroCount = 2;

    public override float difficultyFactor => 2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_RANDOM_HEROES");

    public override void OnRiftSetup(World world, ChallengeRift riftChallenge, TotemDataBase? totem, List<Rune>? wornRunes, HeroDataBase[] heroesData, List<Gear> gears)
    {
        world.ClearHeroes();
        List<HeroDataBase> available = world.currentSim.GetAvailableHeroes();
        if (available.Count < heroCount)
            throw new InvalidOperationException("Not enough available heroes");
        Utility.Shuffle(available);
        for (int i = 0; i < heroCount; i++)
            world.LoadNewHero(available[i], gears);
    }
}
