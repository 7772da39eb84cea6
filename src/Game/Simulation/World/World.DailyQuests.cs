/*
 * Collects counts of what heroes do, in public fields that grow until ResetDailyQuestProgress sets
 * them back. Most event methods add one to a single field per call, while Bellylarf's anger adds
 * up elapsed time and a killed chest is counted by who is in the team. The events check nothing
 * about the current quest, so progress gathers whichever quest is active. A new field needs its
 * own line in the reset, or its old value carries over into the next quest.
 */
namespace Simulation;

// Hero feats of this world; the model step hands them to the current daily quest.
public partial class World
{
    /// <summary>
    /// This field and the next three have no event method below, so they are counted by writing to
    /// the field itself.
    /// </summary>
    public int dailyQuestPassStageCounter;
    public int dailyQuestKilledEnemyCounter;
    public int dailyQuestUltiSkillCounter;
    public int dailyQuestDragonCatchCounter;
    public int dailyQuestHiltDodgeCounter;
    /// <summary>Seconds.</summary>
    public float dailyQuestBellylarfAngerTimer;
    public int dailyQuestVexxCoolCounter;
    /// <summary>
    /// Raised by OnLennyKillStunned, so it stands for kills of stunned enemies and not for every
    /// kill.
    /// </summary>
    public int dailyQuestLennyKillCounter;
    public int dailyQuestWendleCastCounter;
    public int dailyQuestVStealBossCounter;
    public int dailyQuestBoomerBoomCounter;
    public int dailyQuestSamShieldCounter;
    public int dailyQuestLiaMissCounter;
    public int dailyQuestJimAllyDeathCounter;
    public int dailyQuestTamKillBlindedCounter;
    public int dailyQuestWendleHealCounter;
    public int dailyQuestVTreasureChestKill;
    public int dailyQuestLennyHealAlly;
    public int dailyQuestHiltCriticalHit;
    public int dailyQuestTamHitMarkedTargets;
    public int dailyQuestEnemyStunned;
    public int dailyQuestLiaStealHealth;
    public int dailyQuestWarlockBlindEnemy;
    public int dailyQuestWarlockRedirectDamage;
    public int dailyQuestGoblinMissCount;
    public int dailyQuestGoblinKillTreasureCount;

    public void OnHiltDodge() => dailyQuestHiltDodgeCounter++;

    /// <summary>
    /// Expects the length of the step for each step the anger lasts: ten calls with a dt of 0.1
    /// make about one second.
    /// </summary>
    public void OnBellylarfAnger(float dt) => dailyQuestBellylarfAngerTimer += dt;

    public void OnVexxCool() => dailyQuestVexxCoolCounter++;

    public void OnLennyKillStunned() => dailyQuestLennyKillCounter++;

    public void OnWendleCastSpell() => dailyQuestWendleCastCounter++;

    public void OnWendleHealed() => dailyQuestWendleHealCounter++;

    public void OnVStealFromBoss() => dailyQuestVStealBossCounter++;

    public void OnBoomerBoom() => dailyQuestBoomerBoomCounter++;

    public void OnSamShield() => dailyQuestSamShieldCounter++;

    public void OnLiaMiss() => dailyQuestLiaMissCounter++;

    public void OnJimAllyDeath() => dailyQuestJimAllyDeathCounter++;

    public void OnTamKillBlind() => dailyQuestTamKillBlindedCounter++;

    public void OnLennyHealAlly() => dailyQuestLennyHealAlly++;

    /// <summary>
    /// Only this form without an argument raises the counter; the overload that takes an Enemy is a
    /// separate method and does not pass through here.
    /// </summary>
    public void OnEnemyStunned() => dailyQuestEnemyStunned++;

    public void OnTamHitMarkedTargets() => dailyQuestTamHitMarkedTargets++;

    public void OnLiaStealHealth() => dailyQuestLiaStealHealth++;

    public void OnWarlockBlindEnemy() => dailyQuestWarlockBlindEnemy++;

    public void OnWarlockRedirectDamage() => dailyQuestWarlockRedirectDamage++;

    public void OnGoblinMiss() => dailyQuestGoblinMissCount++;

    public void OnHiltCrit() => dailyQuestHiltCriticalHit++;

    public void OnChestKilled()
    {
        // The two checks are independent, so with both heroes in the team a single chest raises
        // both counters by one. The counters depend on who is present, not on who dealt the blow.
        if (HasHeroInTeam(HeroIds.V))
            dailyQuestVTreasureChestKill++;
        if (HasHeroInTeam(HeroIds.GOBLIN))
            dailyQuestGoblinKillTreasureCount++;
    }

    /// <summary>
    /// Clears all counters together, so progress has to be read before this is called.
    /// </summary>
    public void ResetDailyQuestProgress()
    {
        dailyQuestPassStageCounter = 0;
        dailyQuestKilledEnemyCounter = 0;
        dailyQuestUltiSkillCounter = 0;
        dailyQuestDragonCatchCounter = 0;
        dailyQuestHiltDodgeCounter = 0;
        // The one float among the counters, as it holds time and not a number of events.
        dailyQuestBellylarfAngerTimer = 0f;
        dailyQuestVexxCoolCounter = 0;
        dailyQuestLennyKillCounter = 0;
        dailyQuestWendleCastCounter = 0;
        dailyQuestVStealBossCounter = 0;
        dailyQuestBoomerBoomCounter = 0;
        dailyQuestSamShieldCounter = 0;
        dailyQuestLiaMissCounter = 0;
        dailyQuestJimAllyDeathCounter = 0;
        dailyQuestTamKillBlindedCounter = 0;
        dailyQuestWendleHealCounter = 0;
        dailyQuestVTreasureChestKill = 0;
        dailyQuestLennyHealAlly = 0;
        dailyQuestHiltCriticalHit = 0;
        dailyQuestTamHitMarkedTargets = 0;
        dailyQuestEnemyStunned = 0;
        dailyQuestLiaStealHealth = 0;
        dailyQuestWarlockBlindEnemy = 0;
        dailyQuestWarlockRedirectDamage = 0;
        dailyQuestGoblinMissCount = 0;
        dailyQuestGoblinKillTreasureCount = 0;
    }
}
