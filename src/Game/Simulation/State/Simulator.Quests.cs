namespace Simulation;

public partial class Simulator
{
    private void UpdateDailyQuest(DateTime now)
    {
        if (dailyQuest == null && hasDailies
            && GameMath.DeltaTimeInSecs(now, dailyQuestCollectedTime) > DailyQuest.GetTimeBetweenQuests())
            StartNextDailyQuest();
    }

    private void StartNextDailyQuest()
    {
        dailyQuest = GetRandomDailyQuest();
        foreach (World world in allWorlds)
            world.ResetDailyQuestProgress();
        // Nobody draws again by killing the program.
        activeWorld.shouldSave = true;
    }

    private void UpdateQuestOfUpdate(DateTime now)
    {
        if (questOfUpdate != null)
        {
            questOfUpdate.Update(now);
            if (!questOfUpdate.IsCompleted() && questOfUpdate.isExpired)
            {
                failedQuestOfUpdates.Add(questOfUpdate.id);
                questOfUpdate = null;
            }
        }
        else if (HasAvailableQuestOfUpdate(now, true, out questOfUpdate))
        {
            questOfUpdate!.startTime = now;
        }
    }

    public bool HasAvailableQuestOfUpdate(DateTime currentTime, bool isTimeReady, out QuestOfUpdate? qou)
    {
        var quest = QuestOfUpdate.GetQuestOfUpdate();
        bool isAvailable = quest != null && quest.IsAvailable(this, currentTime, isTimeReady)
            && !completedQuestOfUpdates.Contains(quest.id) && !failedQuestOfUpdates.Contains(quest.id);
        qou = isAvailable ? quest : null;
        return isAvailable;
    }

    public void UnlockDailies() => hasDailies = true;

    public DailyQuest? GetRandomDailyQuest() =>
        GameMath.GetWeightedFromEnd(DailyQuest.GetAllAvailable(this), quest => quest.GetChanceWeight(this), GameMath.RandType.NoSeed);

    public bool CanCollectDailyQuest() => dailyQuest != null && dailyQuest.progress >= dailyQuest.goal;

    public void TryCollectDailyQuest(float startX, float startY, float startZ, float invX, float invY, float invZ)
    {
        if (CanCollectDailyQuest())
            CollectDailyQuest(dailyQuest!, new Vector3(startX, startY, startZ), new Vector3(invX, invY, invZ));
    }

    private void CollectDailyQuest(DailyQuest quest, Vector3 start, Vector3 inventory)
    {
        quest.reward.dropPosition = new DropPosition { startPos = start, endPos = start, invPos = inventory };
        quest.reward.Give(this, activeWorld);
        lastDailyQuest = SaveLoadManager.ConvertDailyQuest(quest);
        dailySkipCount = 0;
        PlayerStats.OnDailyComplete();
        dailyQuestCollectedTime = TrustedTime.IsReady() ? TrustedTime.Get() : DateTime.MaxValue;
        if (quest is DailyQuestCollectCandy)
            numCandyQuestAnniversaryCompleted++;
        dailyQuest = null;
        activeWorld.shouldSoftSave = true;
    }

    public double GetSkipDailyCost() => DAILY_SKIP_COSTS[Math.Min(dailySkipCount, DAILY_SKIP_COSTS.Length - 1)];

    public bool CanSkipDailyQuest() => dailyQuest != null && !CanCollectDailyQuest() && credits.CanAfford(GetSkipDailyCost());

    public void SkipDailyQuest()
    {
        if (dailyQuest == null)
            return;
        credits.Decrement(GetSkipDailyCost());
        lastDailyQuest = SaveLoadManager.ConvertDailyQuest(dailyQuest);
        dailySkipCount++;
        PlayerStats.OnDailySkip();
        StartNextDailyQuest();
    }

    public bool HasQuestOfUpdate() => questOfUpdate != null;

    public void TryToCollectQuestOfUpdate(DropPosition dropPosition)
    {
        if (questOfUpdate == null || !questOfUpdate.IsCompleted())
            return;
        questOfUpdate.reward.dropPosition = dropPosition;
        questOfUpdate.reward.Give(this, activeWorld);
        completedQuestOfUpdates.Add(questOfUpdate.id);
        questOfUpdate = null;
        activeWorld.shouldSoftSave = true;
    }

    // Hands the quest what a world has counted since the last step.
    private static void FeedDailyQuest(DailyQuest quest, World world, int candies)
    {
        quest.OnKilledEnemy(Take(ref world.dailyQuestKilledEnemyCounter));
        quest.OnPassStage(Take(ref world.dailyQuestPassStageCounter));
        quest.OnUltiSkill(Take(ref world.dailyQuestUltiSkillCounter));
        quest.OnCatchDragon(Take(ref world.dailyQuestDragonCatchCounter));

        if (Take(ref world.dailyQuestHiltDodgeCounter) > 0)
            quest.OnHiltDodge();
        if (world.dailyQuestBellylarfAngerTimer >= 1f)
        {
            int seconds = (int)world.dailyQuestBellylarfAngerTimer;
            world.dailyQuestBellylarfAngerTimer -= seconds;
            quest.OnBellylarfAnger(seconds);
        }

        quest.OnVexxCool(Take(ref world.dailyQuestVexxCoolCounter));
        quest.OnLennyKillStunned(Take(ref world.dailyQuestLennyKillCounter));

        if (Take(ref world.dailyQuestWendleCastCounter) > 0)
            quest.OnWendleCast();
        if (Take(ref world.dailyQuestVStealBossCounter) > 0)
            quest.OnVStealBoss();
        if (Take(ref world.dailyQuestBoomerBoomCounter) > 0)
            quest.OnBoomerBoom();
        quest.OnSamShield(Take(ref world.dailyQuestSamShieldCounter));
        quest.OnLiaMiss(Take(ref world.dailyQuestLiaMissCounter));

        if (Take(ref world.dailyQuestJimAllyDeathCounter) > 0)
            quest.OnJimAllyDeath();
        quest.OnTamKillBlinded(Take(ref world.dailyQuestTamKillBlindedCounter));

        if (Take(ref world.dailyQuestWendleHealCounter) > 0)
            quest.OnWendleHeal();
        quest.OnVTreasureChestKill(Take(ref world.dailyQuestVTreasureChestKill));
        quest.OnLennyHealAlly(Take(ref world.dailyQuestLennyHealAlly));
        quest.OnHiltCriticalHit(Take(ref world.dailyQuestHiltCriticalHit));
        quest.OnTamHitMarkedTargets(Take(ref world.dailyQuestTamHitMarkedTargets));
        quest.OnStunnedEnemy(Take(ref world.dailyQuestEnemyStunned));
        quest.OnLiaStealHealth(Take(ref world.dailyQuestLiaStealHealth));
        quest.OnWarlockBlindEnemy(Take(ref world.dailyQuestWarlockBlindEnemy));
        quest.OnWarlockRedirectDamage(Take(ref world.dailyQuestWarlockRedirectDamage));
        quest.OnGoblinMiss(Take(ref world.dailyQuestGoblinMissCount));
        quest.OnGoblinKillTreasure(Take(ref world.dailyQuestGoblinKillTreasureCount));

        if (candies > 0)
            quest.OnCollectCandy(candies);
    }

    private static int Take(ref int counter)
    {
        int count = counter;
        counter = 0;
        return count;
    }
}
