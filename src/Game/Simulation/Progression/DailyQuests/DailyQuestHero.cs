namespace Simulation;

/// <summary>A quest about one hero, drawn only while the player owns that hero. The two first heroes are always there.</summary>
public abstract class DailyQuestHero(int goal, double aeons, float weight, string key, string heroNameKey, string? heroId = null)
    : DailyQuest(goal, aeons)
{
    public override bool IsAvailable(Simulator sim) => heroId is null || sim.IsHeroUnlocked(heroId);

    public override float GetChanceWeight(Simulator sim) => weight;

    public override string GetQuestString() => string.Format(LM.Get(key), LM.Get(heroNameKey));
}

public class DailyQuestHiltDodgeAttacks() : DailyQuestHero(300, 90, 1f, "DAILY_QUEST_HILT_DODGE", "HERO_NAME_HILT")
{
    public override void OnHiltDodge() => progress++;
}

public class DailyQuestBellylarfStayAngry() : DailyQuestHero(600, 95, 0.75f, "DAILY_QUEST_BELLYLARF_ANGER", "HERO_NAME_BELLYLARF")
{
    public override void OnBellylarfAnger(int count) => progress += count;
}

public class DailyQuestVexxCoolWeapon() : DailyQuestHero(60, 90, 0.65f, "DAILY_QUEST_VEXX_COOL", "HERO_NAME_VEXX", HeroIds.VEXX)
{
    public override void OnVexxCool(int count) => progress += count;
}

public class DailyQuestWendleCastSpell() : DailyQuestHero(100, 100, 0.8f, "DAILY_QUEST_WENDLE_CAST_SPELL", "HERO_NAME_WENDLE", HeroIds.WENDLE)
{
    public override void OnWendleCast() => progress++;
}

public class DailyQuestVStealFromBoss() : DailyQuestHero(10, 120, 0.55f, "DAILY_QUEST_V_STEAL_FROM_BOSS", "HERO_NAME_V", HeroIds.V)
{
    public override void OnVStealBoss() => progress++;
}

public class DailyQuestBoomerBoom() : DailyQuestHero(60, 110, 0.7f, "DAILY_QUEST_BOOMER_BOOM", "HERO_NAME_BOOMER_BADLAD", HeroIds.BOOMER_BADLAD)
{
    public override void OnBoomerBoom() => progress++;
}

public class DailyQuestSamShield() : DailyQuestHero(80, 90, 0.8f, "DAILY_QUEST_SAM_SHIELD", "HERO_NAME_SAM", HeroIds.SAM)
{
    public override void OnSamShield(int count) => progress += count;
}

public class DailyQuestLennyKillStunned() : DailyQuestHero(20, 120, 0.6f, "DAILY_QUEST_LENNY_KILL_STUNNED", "HERO_NAME_KIND_LENNY", HeroIds.KIND_LENNY)
{
    public override void OnLennyKillStunned(int count) => progress += count;
}

public class DailyQuestLiaMiss() : DailyQuestHero(750, 120, 0.75f, "DAILY_QUEST_LIA_MISS", "HERO_NAME_LIA", HeroIds.LIA)
{
    public override void OnLiaMiss(int count) => progress += count;
}

public class DailyQuestJimAllyDeath() : DailyQuestHero(25, 95, 1f, "DAILY_QUEST_JIM_ALLY_DEATH", "HERO_NAME_HANDSUM_JIM", HeroIds.JIM)
{
    public override void OnJimAllyDeath() => progress++;
}

public class DailyQuestTamKillBlinded() : DailyQuestHero(30, 90, 1f, "DAILY_QUEST_TAM_KILL_BLINDED", "HERO_NAME_TAM", HeroIds.TAM)
{
    public override void OnTamKillBlinded(int count) => progress += count;
}

public class DailyQuestWendleHeal() : DailyQuestHero(90, 105, 1.2f, "DAILY_QUEST_WENDLE_HEAL", "HERO_NAME_WENDLE", HeroIds.WENDLE)
{
    public override void OnWendleHeal() => progress++;
}

public class DailyQuestVTreasureChestKill() : DailyQuestHero(50, 75, 1f, "DAILY_QUEST_V_TREASURE_CHEST_KILL", "HERO_NAME_V", HeroIds.V)
{
    public override void OnVTreasureChestKill(int count) => progress += count;
}

public class DailyQuestLennyHealAlly() : DailyQuestHero(50, 90, 0.6f, "DAILY_QUEST_LENNY_HEAL_ALLY", "HERO_NAME_KIND_LENNY", HeroIds.KIND_LENNY)
{
    public override void OnLennyHealAlly(int count) => progress += count;
}

public class DailyQuestHiltCriticalHit() : DailyQuestHero(1000, 95, 1f, "DAILY_QUEST_HILT_CRITICAL_HIT", "HERO_NAME_HILT")
{
    public override void OnHiltCriticalHit(int count) => progress += count;
}

public class DailyQuestTamHitMarkedTargets() : DailyQuestHero(60, 90, 1f, "DAILY_QUEST_TAM_HIT_MARKED_TARGETS", "HERO_NAME_TAM", HeroIds.TAM)
{
    public override void OnTamHitMarkedTargets(int count) => progress += count;
}

public class DailyQuestWarlockEnemyBlind() : DailyQuestHero(200, 100, 1f, "DAILY_QUEST_WARLOCK_BLIND_ENEMY", "HERO_NAME_WARLOCK", HeroIds.WARLOCK)
{
    public override void OnWarlockBlindEnemy(int count) => progress += count;
}

public class DailyQuestWarlockRedirectDamage() : DailyQuestHero(150, 100, 1f, "DAILY_QUEST_WARLOCK_REDIRECT_DAMAGE", "HERO_NAME_WARLOCK", HeroIds.WARLOCK)
{
    public override void OnWarlockRedirectDamage(int count) => progress += count;
}

public class DailyQuestGoblinMiss() : DailyQuestHero(10, 90, 1f, "DAILY_QUEST_GOBLIN_MISS", "HERO_NAME_GOBLIN", HeroIds.GOBLIN)
{
    public override void OnGoblinMiss(int count) => progress += count;
}

public class DailyQuestGoblinKillTreasure() : DailyQuestHero(80, 80, 1f, "DAILY_QUEST_GOBLIN_KILL_TREASURE", "HERO_NAME_GOBLIN", HeroIds.GOBLIN)
{
    public override void OnGoblinKillTreasure(int count) => progress += count;
}

/// <summary>Runs on in saves that hold it, and is never drawn.</summary>
public class DailyQuestLiaStealHealth() : DailyQuestHero(100, 90, 0.75f, "DAILY_QUEST_LIA_STEAL_HEALTH", "HERO_NAME_LIA", HeroIds.LIA)
{
    public override void OnLiaStealHealth(int count) => progress += count;
}
