using DevTools;
using Simulation;
using Ui;

namespace Workbench.Shots;

/// <summary>A game with something of everything on its screens: cheap and precious, learned and locked, worn and missing.</summary>
internal static class ShownGame
{
    private const int ARTIFACTS = 8;
    private const int MYTHICAL_ARTIFACTS = 2;

    public static Simulator Create()
    {
        Simulator sim = LongGame.Create(1);
        TutorialManager.sim = sim;
        TutorialManager.Finish();
        for (int i = 0; i < sim.allHeroes.Count; i++)
            sim.allHeroes[i].evolveLevel = (i + 2) % 7;
        for (int i = 0; i < sim.boughtGears.Count; i++)
            sim.boughtGears[i].level = i * 5 % 6;
        sim.boughtGears.RemoveAll(gear => gear.GetId().EndsWith("IDA.1", StringComparison.Ordinal));
        sim.OnGearsChanged();
        foreach (Hero hero in sim.activeWorld.heroes)
            Learn(hero);
        Craft(sim);
        return sim;
    }

    private static void Learn(Hero hero)
    {
        for (int b = 0; b < 2; b++)
        {
            for (int i = 0; i < 4 - b; i++)
            {
                for (int level = 0; level < 4 - i + b; level++)
                    hero.TryUpgradeSkill(b, i);
            }
        }
        hero.TryUpgradeSkillUlti();
        hero.numUnspentSkillPoints = Math.Min(hero.numUnspentSkillPoints, 3);
    }

    private static void Craft(Simulator sim)
    {
        sim.numArtifactSlots = ARTIFACTS + 1;
        sim.numArtifactSlotsMythical = MYTHICAL_ARTIFACTS + 1;
        for (int i = 0; i < ARTIFACTS; i++)
            sim.TryCraftNewArtifact(false);
        for (int i = 0; i < MYTHICAL_ARTIFACTS; i++)
            sim.TryCraftNewArtifact(true);
        sim.TryPinArtifact(sim.artifacts[3]);
    }
}
