namespace DevTools;

/// <summary>A game as it stands after years of play, for measuring and for looking at screens.</summary>
public static class LongGame
{
    private const int STAGE = 420;
    private const int HERO_LEVEL = 60;

    public static Simulator Create(int seed)
    {
        Simulator sim = new AutoPlayer(seed).sim;
        sim.UnlockAllHeroes();
        sim.UnlockAllTotems();
        sim.UnlockAllGears();
        foreach (Currency currency in (Currency[])[sim.mythstones, sim.scraps, sim.credits, sim.tokens, sim.aeons])
        {
            currency.Increment(1e15);
        }

        foreach (HeroDataBase hero in sim.allHeroes)
        {
            hero.evolveLevel = 6;
            sim.BuyEvolveSkin(hero);
        }

        foreach (Rune rune in sim.allRunes)
        {
            sim.AddRune(rune);
            sim.TryUseRune(rune);
        }

        sim.OnGearsChanged();
        FieldHeroes(sim, sim.worldStandard);
        return sim;
    }

    private static void FieldHeroes(Simulator sim, World world)
    {
        world.activeChallenge.LoadTotWave(STAGE * 11);
        world.maxStageReached = STAGE;
        world.gold.Increment(1e300);
        while (world.heroes.Count < world.activeChallenge.numHeroesMax)
        {
            sim.TryBuyNewHero(sim.GetRandomHeroUnlockedAndNotBought()!);
        }

        foreach (Hero hero in world.heroes)
        {
            while (hero.GetLevel() < HERO_LEVEL)
            {
                world.TryUpgradeHero(hero);
            }
        }

        while (world.GetTotemLevel() < HERO_LEVEL)
        {
            world.TryUpgradeTotem();
        }
    }
}
