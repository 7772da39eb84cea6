namespace Simulation;

public partial class World
{
    public List<bool> GetMainSkillIsActives() => throw new NotImplementedException();

    public List<bool> GetMainSkillIsTogglable() => throw new NotImplementedException();

    public List<float> GetMainSkillToggleDelta() => throw new NotImplementedException();

    public List<bool> GetMainSkillIsToggling() => throw new NotImplementedException();

    public List<bool> GetMainSkillCanActivates() => throw new NotImplementedException();

    public List<float> GetMainSkillCooldownRatios() => throw new NotImplementedException();

    public List<float> GetMainSkillCooldownMaxes() => throw new NotImplementedException();

    public List<float> GetAutoSkillCooldownRatios(int index) => throw new NotImplementedException();

    public List<float> GetHeroReviveTimes() => throw new NotImplementedException();

    public List<float> GetHeroReviveTimeMaxes() => throw new NotImplementedException();

    public List<bool> GetHeroRechargeBuffs() => throw new NotImplementedException();

    public List<HeroDataBase.UltiCatagory> GetUltiCategories() => throw new NotImplementedException();

    public List<Type> GetSkillTypes() => throw new NotImplementedException();

    public bool DoesPlayerControlAutoActiveSkills() => throw new NotImplementedException();

    public double GetTotEnemyHealth() => throw new NotImplementedException();

    public double GetTotEnemyHealthMax() => throw new NotImplementedException();

    public double GetHeroTeamDps() => throw new NotImplementedException();

    public double GetEnemyTeamDps() => throw new NotImplementedException();

    public float GetWaveSkipChance() => throw new NotImplementedException();

    public float GetStageSkipChance() => throw new NotImplementedException();

    public int GetStageSkipNumber() => throw new NotImplementedException();

    public int GetSpawnSpeedBelowStage() => throw new NotImplementedException();

    public float GetBossTimeScale() => throw new NotImplementedException();

    public int GetPrestigeReqStageNo() => throw new NotImplementedException();

    public bool CanPrestigeNow() => throw new NotImplementedException();

    public bool IsRaining() => throw new NotImplementedException();

    public double GetNewHeroCost() => throw new NotImplementedException();

    public bool CanAffordNewHero() => throw new NotImplementedException();

    public bool IsEnvironmentForest() => throw new NotImplementedException();

    public bool IsEnvironmentVillage() => throw new NotImplementedException();

    public bool IsEnvironmentCity() => throw new NotImplementedException();

    public bool IsEnvironmentMountains() => throw new NotImplementedException();

    public Hero? GetHero(string heroId) => throw new NotImplementedException();

    public string GetId() => throw new NotImplementedException();

    public int GetMaxStageReached() => throw new NotImplementedException();

    public void LoadMaxStageReached(int stageNo) => throw new NotImplementedException();

    public int GetMaxHeroLevelReached() => throw new NotImplementedException();

    public void SetMaxHeroLevelReached(int level) => throw new NotImplementedException();

    public void SetSkippedStage(int stageNo) => throw new NotImplementedException();

    public void StopStageProgression() => throw new NotImplementedException();

    public string GetTotemName() => throw new NotImplementedException();

    public int GetTotemLevel() => throw new NotImplementedException();

    public int GetTotemXp() => throw new NotImplementedException();

    public void SetTotemLevel(int level, int xp) => throw new NotImplementedException();

    public int GetTotemXpNeedForNextLevel() => throw new NotImplementedException();

    public double GetTotemDamageNonBuffed() => throw new NotImplementedException();

    public double GetTotemDamageAll() => throw new NotImplementedException();

    public double GetTotemDamageDifUpgrade() => throw new NotImplementedException();

    public bool CanAffordTotemUpgrade() => throw new NotImplementedException();

    public void TryUseSkill(int skillIndex) => throw new NotImplementedException();

    public void TryUpgradeHeroWithIndex(int index) => throw new NotImplementedException();

    public void TryGoToBoss() => throw new NotImplementedException();

    public void TryLeaveBoss() => throw new NotImplementedException();

    public bool TryPrestige(bool isMega) => throw new NotImplementedException();

    public void BuyNewHero(HeroDataBase newBoughtHero, List<Gear> gears) => throw new NotImplementedException();

    public void ClearHeroes() => throw new NotImplementedException();

    public void TryUpgradeSkill(Hero hero, int branchIndex, int skillIndex) => throw new NotImplementedException();

    public bool CanUpgradeSkill(string heroId, int branchIndex, int skillIndex) => throw new NotImplementedException();

    public void ZeroUltiCooldowns() => throw new NotImplementedException();

    public void ZeroSkillCooldowns() => throw new NotImplementedException();

    public void RefreshTrinketEffects() => throw new NotImplementedException();

    public bool RefreshTrinketEffects(HeroDataBase heroDataBase) => throw new NotImplementedException();

    public void AddCurrencyDragon(CurrencyDragon dragon) => throw new NotImplementedException();

    public void AddRingTap(Vector3 tapPositions) => throw new NotImplementedException();

    public void OnEnvironmentIsToChange() => throw new NotImplementedException();

    public void OnEnvironmentTransitionUiWindowClosed() => throw new NotImplementedException();

    public void DEBUGchangeStage(int numStageChange) => throw new NotImplementedException();

    public List<Unlock> GetUnlocks() => throw new NotImplementedException();

    public Unlock? GetNextUnlock() => throw new NotImplementedException();

    public int GetNextUnlockStage() => throw new NotImplementedException();

    public int GetNumCollectedUnlocks() => throw new NotImplementedException();

    public ChallengeUpgrade? GetNextChallangeUpgrade() => throw new NotImplementedException();

    public ChallengeUpgrade? GetPrevChallangeUpgrade() => throw new NotImplementedException();

    public bool IsNextWorldUpgradeUnlocked() => throw new NotImplementedException();

    public void RefreshChallengeUpgrades(int numBought) => throw new NotImplementedException();

    public int GetNumNotificationsHeroesTab() => throw new NotImplementedException();

    public int GetActiveChallengeIndex() => throw new NotImplementedException();

    public int GetChallengeIndex(Challenge challenge) => throw new NotImplementedException();

    public void SetActiveChallengeByIndex(int index) => throw new NotImplementedException();

    public bool IsRiftChallengeUnlocked(int index, int discoveryIndex) => throw new NotImplementedException();

    public bool AreAllChallengesBeaten() => throw new NotImplementedException();
}
