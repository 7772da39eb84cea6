namespace Simulation;

public partial class Simulator
{
    public void TrySwitchGameMode(GameMode mode) => throw new NotImplementedException();
    public bool IsModeUnlocked(GameMode mode) => throw new NotImplementedException();
    public void UnlockGameMode(GameMode mode) => throw new NotImplementedException();
    public void TrySetupChallenge(GameMode mode, TotemDataBase? totem, HeroDataBase[] heroes) => throw new NotImplementedException();
    public bool IsGameModeAlreadySetup(GameMode mode) => throw new NotImplementedException();
    public bool IsGameModeInAction(GameMode mode) => throw new NotImplementedException();
    public int GetCurrentStage(GameMode mode) => throw new NotImplementedException();
    public int GetMaxStageReached() => activeWorld.maxStageReached;
    public int GetMaxHeroLevelReached() => activeWorld.maxHeroLevelReached;
    public int GetStandardMaxStageReached() => worldStandard.maxStageReached;
    public Unlock? GetNextUnlock() => activeWorld.GetNextUnlock();
    public int GetNextUnlockStage() => activeWorld.GetNextUnlockStage();
    public int GetMaxNumOfUnlocks() => throw new NotImplementedException();
    public int GetNumTimeChallengesComplete() => throw new NotImplementedException();
    public float GetActiveWorldTotalTimeSpeedFactor() => activeWorld.GetTimeSpeedFactor();
    public void UnlockHero(string heroId) => unlockedHeroIds.Add(heroId);
    public void UnlockCompass() => hasCompass = true;
    public void OnNewHeroIconSelected(string heroId) => newHeroIconSelectedHeroIds.Add(heroId);
    public List<SoundEvent> GetActiveWorldSounds() => activeWorld.sounds;
    public void ClearSounds() => throw new NotImplementedException();
}
