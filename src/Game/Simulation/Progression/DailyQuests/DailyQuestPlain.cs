namespace Simulation;

/// <summary>A quest that any player can draw.</summary>
public abstract class DailyQuestPlain(int goal, double aeons, float weight, string key) : DailyQuest(goal, aeons)
{
    public override bool IsAvailable(Simulator sim) => true;

    public override float GetChanceWeight(Simulator sim) => weight;

    public override string GetQuestString() => LM.Get(key);
}

public class DailyQuestKillEnemiesEasy() : DailyQuestPlain(1000, 80, 1f, "DAILY_QUEST_KILL_ENEMIES")
{
    public override void OnKilledEnemy(int count) => progress += count;
}

public class DailyQuestPassStagesEasy() : DailyQuestPlain(150, 80, 1f, "DAILY_QUEST_PASS_STAGES")
{
    public override void OnPassStage(int count) => progress += count;
}

public class DailyQuestUltiSkillEasy() : DailyQuestPlain(40, 70, 1f, "DAILY_QUEST_ULTI_SKILL")
{
    public override void OnUltiSkill(int count) => progress += count;
}

public class DailyQuestCatchDragonEasy() : DailyQuestPlain(8, 70, 1f, "DAILY_QUEST_CATCH_DRAGON")
{
    public override void OnCatchDragon(int count) => progress += count;
}

public class DailyQuestKillEnemiesHard() : DailyQuestPlain(1800, 120, 0.8f, "DAILY_QUEST_KILL_ENEMIES")
{
    public override void OnKilledEnemy(int count) => progress += count;
}

public class DailyQuestPassStagesHard() : DailyQuestPlain(250, 130, 0.5f, "DAILY_QUEST_PASS_STAGES")
{
    public override void OnPassStage(int count) => progress += count;
}

public class DailyQuestUltiSkillHard() : DailyQuestPlain(90, 130, 0.5f, "DAILY_QUEST_ULTI_SKILL")
{
    public override void OnUltiSkill(int count) => progress += count;
}

public class DailyQuestCatchDragonHard() : DailyQuestPlain(20, 140, 0.5f, "DAILY_QUEST_CATCH_DRAGON")
{
    public override void OnCatchDragon(int count) => progress += count;
}

public class DailyQuestStunEnemies() : DailyQuestPlain(1000, 130, 1f, "DAILY_QUEST_STUN_ENEMIES")
{
    public override void OnStunnedEnemy(int count) => progress += count;
}

/// <summary>Of a past event: runs on in saves that hold it, and is never drawn.</summary>
public class DailyQuestCollectCandy() : DailyQuestPlain(600, 150, 0f, "DAILY_QUEST_COLLECT_CANDIES")
{
    public override float GetChanceWeight(Simulator sim) => sim.numCandyQuestAnniversaryCompleted switch
    {
        <= 0 => 20f,
        < 5 => 7f,
        < 10 => 3f,
        _ => 1f,
    };

    public override void OnCollectCandy(int count) => progress += count;
}
