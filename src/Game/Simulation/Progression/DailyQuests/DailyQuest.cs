namespace Simulation;

/// <summary>Counts events of one kind up to a goal and pays aeons. A kind overrides the hook of its event.</summary>
public abstract class DailyQuest
{
    public const double TIME_BETWEEN_DAILY_QUESTS = 28800;

    public UnlockRewardCurrency reward;
    public int progress;
    public int goal;

    protected DailyQuest(int goal, double aeons)
    {
        this.goal = goal;
        reward = new UnlockRewardCurrency(CurrencyType.AEONS, aeons) { uiState = UiState.HUB_ACHIEVEMENTS };
    }

    public virtual void OnCatchDragon(int count) { }
    public virtual void OnKilledEnemy(int count) { }
    public virtual void OnPassStage(int count) { }
    public virtual void OnUltiSkill(int count) { }
    public virtual void OnHiltDodge() { }
    public virtual void OnBellylarfAnger(int count) { }
    public virtual void OnVexxCool(int count) { }
    public virtual void OnLennyKillStunned(int count) { }
    public virtual void OnWendleCast() { }
    public virtual void OnVStealBoss() { }
    public virtual void OnBoomerBoom() { }
    public virtual void OnSamShield(int count) { }
    public virtual void OnLiaMiss(int count) { }
    public virtual void OnJimAllyDeath() { }
    public virtual void OnWendleHeal() { }
    public virtual void OnTamKillBlinded(int count) { }
    public virtual void OnVTreasureChestKill(int count) { }
    public virtual void OnLennyHealAlly(int count) { }
    public virtual void OnHiltCriticalHit(int count) { }
    public virtual void OnTamHitMarkedTargets(int count) { }
    public virtual void OnStunnedEnemy(int count) { }
    public virtual void OnLiaStealHealth(int count) { }
    public virtual void OnCollectCandy(int count) { }
    public virtual void OnWarlockBlindEnemy(int count) { }
    public virtual void OnWarlockRedirectDamage(int count) { }
    public virtual void OnGoblinMiss(int count) { }
    public virtual void OnGoblinKillTreasure(int count) { }

    public abstract bool IsAvailable(Simulator sim);

    public abstract float GetChanceWeight(Simulator sim);

    public abstract string GetQuestString();

    /// <summary>What may be drawn next: never the last quest again, nor its easier or harder twin.</summary>
    public static List<DailyQuest> GetAllAvailable(Simulator sim)
    {
        DailyQuest[] pool =
        [
            new DailyQuestKillEnemiesEasy(),
            new DailyQuestPassStagesEasy(),
            new DailyQuestUltiSkillEasy(),
            new DailyQuestCatchDragonEasy(),
            new DailyQuestKillEnemiesHard(),
            new DailyQuestPassStagesHard(),
            new DailyQuestUltiSkillHard(),
            new DailyQuestCatchDragonHard(),
            new DailyQuestHiltDodgeAttacks(),
            new DailyQuestBellylarfStayAngry(),
            new DailyQuestVexxCoolWeapon(),
            new DailyQuestWendleCastSpell(),
            new DailyQuestVStealFromBoss(),
            new DailyQuestBoomerBoom(),
            new DailyQuestSamShield(),
            new DailyQuestLennyKillStunned(),
            new DailyQuestLiaMiss(),
            new DailyQuestJimAllyDeath(),
            new DailyQuestTamKillBlinded(),
            new DailyQuestWendleHeal(),
            new DailyQuestVTreasureChestKill(),
            new DailyQuestLennyHealAlly(),
            new DailyQuestHiltCriticalHit(),
            new DailyQuestTamHitMarkedTargets(),
            new DailyQuestStunEnemies(),
            new DailyQuestWarlockEnemyBlind(),
            new DailyQuestWarlockRedirectDamage(),
            new DailyQuestGoblinMiss(),
            new DailyQuestGoblinKillTreasure(),
        ];
        var available = new List<DailyQuest>();
        foreach (DailyQuest quest in pool)
        {
            if (quest.IsAvailable(sim)
                && IsDifferentQuestThanPreviousOne(SaveLoadManager.ConvertDailyQuest(quest), sim.lastDailyQuest))
                available.Add(quest);
        }
        return available;
    }

    public static bool IsDifferentQuestThanPreviousOne(int questId, int previousQuestId) =>
        questId != previousQuestId && GetTwin(questId) != previousQuestId;

    public static double GetTimeBetweenQuests() => TIME_BETWEEN_DAILY_QUESTS;

    /// <summary>The save code of the same task at the other difficulty, -1 for none.</summary>
    private static int GetTwin(int questId) => questId switch
    {
        1 => 4,
        2 => 5,
        3 => 6,
        4 => 1,
        5 => 2,
        6 => 3,
        7 => 8,
        8 => 7,
        _ => -1,
    };
}
