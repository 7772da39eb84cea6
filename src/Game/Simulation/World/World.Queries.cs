namespace Simulation;

public partial class World
{
    public double GetTotEnemyHealth()
    {
        double total = 0;
        List<Enemy> enemies = activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            total += enemies[i].GetHealth();
        return total;
    }

    public double GetTotEnemyHealthMax() => activeChallenge.waveTotHealthMax;

    public double GetHeroTeamDps()
    {
        double total = 0;
        for (int i = 0; i < heroes.Count; i++)
            total += heroes[i].GetDps();
        return total;
    }

    public double GetEnemyTeamDps()
    {
        double total = 0;
        List<Enemy> enemies = activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            total += enemies[i].GetDps();
        return total;
    }

    public float GetWaveSkipChance() => universalBonus.waveSkipChanceAdd;

    public float GetStageSkipChance() => universalBonus.stageSkipChanceAdd;

    public int GetStageSkipNumber() => universalBonus.skipStageBelow;

    public int GetSpawnSpeedBelowStage() => universalBonus.fastEnemySpawnBelow;

    public float GetBossTimeScale() => activeChallenge.GetBossTimeRatio();

    public int GetPrestigeReqStageNo() => activeChallenge.GetPrestigeReqStageNo();

    public bool CanPrestigeNow() => !isRainingGlory && activeChallenge.CanPrestigeNowExceptRainingGlory();

    public bool IsRaining() => isRainingGlory || isRainingDuck;

    /// <summary>The result of the run is known, and the heroes stand behind it.</summary>
    public bool IsDecided() => IsRaining() || activeChallenge.HasWon() || activeChallenge.HasLost();

    public double GetNewHeroCost() => newHeroCosts[heroes.Count];

    public bool CanAffordNewHero() => gold.CanAfford(GetNewHeroCost());

    public bool IsEnvironmentForest() => true;

    public bool IsEnvironmentVillage() => false;

    public bool IsEnvironmentCity() => false;

    public bool IsEnvironmentMountains() => false;

    public Hero? GetHero(string heroId)
    {
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].GetId() == heroId)
                return heroes[i];
        }
        return null;
    }

    /// <summary>The key under which saves keep this world.</summary>
    public string GetId() => gameMode switch
    {
        GameMode.STANDARD => "STANDARD",
        GameMode.SOLO => "SOLO",
        GameMode.CRUSADE => "CRUSADE",
        GameMode.RIFT => "RIFT",
        _ => throw new NotImplementedException(),
    };

    public int GetMaxStageReached() => maxStageReached;

    public void LoadMaxStageReached(int stageNo) => maxStageReached = stageNo;

    public int GetMaxHeroLevelReached() => maxHeroLevelReached;

    public void SetMaxHeroLevelReached(int level) => maxHeroLevelReached = level;

    public void SetSkippedStage(int stageNo) => skippedStageNo = stageNo;

    public void StopStageProgression() => canProgressStage = false;

    public string GetTotemName() => totem?.name ?? "$none$";

    public int GetTotemLevel() => totem?.level ?? -1;

    public int GetTotemXp() => totem?.xp ?? -1;

    public void SetTotemLevel(int level, int xp) => totem?.SetLevel(level, xp);

    public int GetTotemXpNeedForNextLevel() => totem?.GetXpNeedForNextLevel() ?? -1;

    public double GetTotemDamageNonBuffed() => totem?.GetData().damage ?? -1;

    public double GetTotemDamageAll() => totem?.GetDamageAll() ?? -1;

    public double GetTotemDamageDifUpgrade() => totem?.GetDamageDifUpgrade() ?? -1;

    /// <summary>True without a totem.</summary>
    public bool CanAffordTotemUpgrade() => gold.CanAfford(GetTotemUpgradeCost());
}
