using DevTools;
using Engine.Host;

namespace Tests;

public static class SideQuestTests
{
    // What a hero does, and the quest that counts it.
    private static readonly (DailyQuest Quest, string HeroId, Action<Sparring> Feat)[] rows =
    [
        (new DailyQuestKillEnemiesEasy(), HeroIds.HORATIO, bout => bout.Fell(bout.Foe)),
        (new DailyQuestUltiSkillEasy(), HeroIds.HORATIO, bout => bout.Cast()),
        (new DailyQuestCatchDragonEasy(), HeroIds.HORATIO, bout => bout.world.ActivateAdDragon()),
        (new DailyQuestStunEnemies(), HeroIds.HORATIO, bout => bout.Stun()),
        (new DailyQuestHiltCriticalHit(), HeroIds.HORATIO, bout => bout.Strike(isCrit: true)),
        (new DailyQuestWendleCastSpell(), HeroIds.WENDLE, bout => bout.Cast()),
        (new DailyQuestBoomerBoom(), HeroIds.BOOMER_BADLAD, bout => bout.Cast()),
        (new DailyQuestLennyKillStunned(), HeroIds.KIND_LENNY, bout => bout.Stun().Fell(bout.Foe)),
        (new DailyQuestTamKillBlinded(), HeroIds.TAM, bout =>
        {
            bout.Foe.AddBuff(new BuffDataMissChanceAdd { dur = 9, missChanceAdd = 0.5f }, 0, false);
            bout.Run().Fell(bout.Foe);
        }),
        (new DailyQuestJimAllyDeath(), HeroIds.JIM, bout => bout.Fell(bout.friend)),
        (new DailyQuestVTreasureChestKill(), HeroIds.V, bout => bout.Fell(bout.AddChest())),
        (new DailyQuestGoblinKillTreasure(), HeroIds.GOBLIN, bout => bout.Fell(bout.AddChest())),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Quest.GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public static void AFeatCountsOnce(string name)
    {
        (DailyQuest quest, string heroId, Action<Sparring> feat) = rows.Single(row => row.Quest.GetType().Name == name);
        Log.IsEnabled = false;
        Simulator sim = new AutoPlayer(1).sim;
        World world = sim.worldStandard;
        foreach (string id in (string[])[heroId, HeroIds.THOUR])
        {
            sim.unlockedHeroIds.Add(id);
            world.gold.Increment(1e6);
            sim.TryBuyNewHero(id);
        }

        var bout = new Sparring(world);
        bout.GetTime(() => bout.Foes.Count > 0 && bout.Foe.IsIdle());
        world.ResetDailyQuestProgress();
        sim.dailyQuest = quest;
        feat(bout);
        sim.Update(0.001f, null, null);
        sim.Update(0.001f, null, null);
        Assert.Equal(1, quest.progress);
    }
}
