using DevTools;
using Simulation;
using Ui;

namespace Workbench.Shots;

/// <summary>A game with something of everything on its screens: cheap and precious, learned and locked, worn and missing.</summary>
internal static class ShownGame
{
    private const int ARTIFACTS = 13;
    private const int MYTHICAL_ARTIFACTS = 4;
    private const int TRINKETS = 14;

    public static Simulator Create()
    {
        Simulator sim = LongGame.Create(1);
        TutorialManager.sim = sim;
        TutorialManager.Done();
        for (int i = 0; i < sim.allHeroes.Count; i++)
            sim.allHeroes[i].evolveLevel = (i + 2) % 7;
        for (int i = 0; i < sim.boughtGears.Count; i++)
            sim.boughtGears[i].level = i * 5 % 6;
        sim.boughtGears.RemoveAll(gear => gear.GetId() == "gear.IDA.1");
        sim.OnGearsChanged();
        foreach (Hero hero in sim.activeWorld.heroes)
            Learn(hero);
        ThinOut(sim);
        Polish(sim);
        MixCharms(sim);
        // Two charms wait to be chosen.
        for (int i = 0; i < 2; i++)
            sim.worldRift.StartEmergencyCharm();
        sim.numPrestiges = 1;
        sim.maxStagePrestigedAt = 300;
        sim.lastPrestigeRunstats = new PrestigeRunStat { playTime = 10975, stage = 381, mythStones = 210400 };
        Simulation.MerchantItem soldOut = sim.worldStandard.merchantItems[1];
        soldOut.numUsed = soldOut.numMaxBase + soldOut.numMaxAdd;
        return sim;
    }

    /// <summary>The first branch is further than the second, and some points are left.</summary>
    private static void Learn(Hero hero)
    {
        SkillTreeProgress gained = hero.skillTreeProgressGained;
        gained.ulti = 1;
        for (int b = 0; b < gained.branches.Length; b++)
        {
            for (int i = 0; i < gained.branches[b].Length; i++)
                gained.branches[b][i] = Math.Clamp(3 - b - i, -1, hero.GetSkillTree().branches[b][i].maxLevel);
        }
        hero.numUnspentSkillPoints = 3;
        hero.UpdateSkillTreeProgress();
        hero.RefreshSkillsAccordingToProgress();
    }

    /// <summary>The first fielded hero's trinket can be upgraded, the second one's is complete, and some hooks are free.</summary>
    private static void Polish(Simulator sim)
    {
        sim.allTrinkets.RemoveRange(TRINKETS, sim.allTrinkets.Count - TRINKETS);
        for (int i = 0; i < 2; i++)
        {
            HeroDataBase hero = sim.worldStandard.heroes[i].GetData().GetDataBase();
            var trinket = Trinket.GetRandom();
            while (trinket.effects.Count < 3)
                trinket = Trinket.GetRandom();
            foreach (TrinketEffect effect in trinket.effects)
                effect.level = i == 0 ? 4 - trinket.effects.IndexOf(effect) : effect.GetMaxLevel();
            trinket.OnLevelChanged();
            trinket.req.progress = trinket.req.req;
            sim.allTrinkets[sim.allTrinkets.IndexOf(hero.trinket!)] = trinket;
            hero.trinket = trinket;
            hero.trinketEquipTimer = 0f;
        }
    }

    /// <summary>Some are at the top, some ready for a level, one is new, and the last few are missing.</summary>
    private static void MixCharms(Simulator sim)
    {
        List<CharmEffectData> charms = sim.GetAllCharms();
        for (int i = 0; i < charms.Count; i++)
        {
            charms[i].level = i > 24 ? -1 : i % 11 == 0 ? charms[i].baseData.maxLevel - 1 : i * 5 % 9;
            charms[i].unspendDuplicates = i * 13 % 57;
            charms[i].isNew = i == 12;
        }
    }

    private static void ThinOut(Simulator sim)
    {
        Artifact[] kept = [.. sim.GetRegularArtifacts().Take(ARTIFACTS), .. sim.GetMythicalArtifacts().Take(MYTHICAL_ARTIFACTS)];
        sim.artifacts.Clear();
        sim.artifacts.AddRange(kept);
        sim.numArtifactSlots = ARTIFACTS + 1;
        sim.TryPinArtifact(sim.artifacts[3]);
        // The shop has some runes left to sell.
        int seen = 0;
        sim.boughtRunes.RemoveAll(rune => !sim.IsRuneWorn(rune) && seen++ % 3 == 0);
        foreach (List<Rune> worn in sim.wornRunes.Values)
            worn.RemoveRange(Math.Min(2, worn.Count), worn.Count - Math.Min(2, worn.Count));
    }
}
