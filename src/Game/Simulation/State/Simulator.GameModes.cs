namespace Simulation;

public partial class Simulator
{
    // What a player finds in the charm collection when the rifts open.
    private static readonly int[] FIRST_CHARMS = [101, 103, 109, 205, 206, 209, 305, 308, 310];

    public void TrySwitchGameMode(GameMode mode)
    {
        if (!IsModeUnlocked(mode))
            return;
        // A battle that stands still must not keep what the player has bought over it.
        if (!activeWorld.activeChallenge.doesUpdateInBg)
            activeWorld.CollectDropsImmidiately();
        SwitchGameMode(mode);
    }

    public bool IsModeUnlocked(GameMode mode) => GetWorld(mode).IsModeUnlocked();

    /// <summary>Marks the mode's unlock collected, without its reward.</summary>
    public void UnlockGameMode(World world)
    {
        if (world.unlockMode != null)
            world.unlockMode.isCollected = true;
    }

    public void UnlockGameMode(GameMode mode)
    {
        UnlockGameMode(GetWorld(mode));
        if (mode == GameMode.RIFT)
        {
            foreach (int id in FIRST_CHARMS)
                AddCharmCard(id, 0);
        }
    }

    public void TrySetupChallenge(GameMode mode, TotemDataBase? totem, HeroDataBase[] heroes)
    {
        World world = GetWorld(mode);
        if (world.activeChallenge.state == Challenge.State.SETUP)
            world.Setup(totem, totem == null ? [] : wornRunes[totem.id], heroes, boughtGears);
    }

    public bool IsGameModeAlreadySetup(GameMode mode) => GetWorld(mode).activeChallenge.state != Challenge.State.SETUP;
    public bool IsGameModeInAction(GameMode mode) => GetWorld(mode).activeChallenge.state == Challenge.State.ACTION;
    public int GetCurrentStage(GameMode mode) => GetWorld(mode).GetStageNumber();
    public int GetMaxStageReached() => activeWorld.maxStageReached;
    public int GetMaxHeroLevelReached() => activeWorld.maxHeroLevelReached;
    public int GetStandardMaxStageReached() => worldStandard.maxStageReached;
    public Unlock? GetNextUnlock() => activeWorld.GetNextUnlock();
    public int GetNextUnlockStage() => activeWorld.GetNextUnlockStage();

    public int GetMaxNumOfUnlocks() =>
        Math.Max(worldStandard.unlocks.Count, Math.Max(worldCrusade.unlocks.Count, worldRift.unlocks.Count));

    public int GetNumTimeChallengesComplete() => worldCrusade.GetNumCollectedUnlocks();

    public float GetActiveWorldTotalTimeSpeedFactor() => activeWorld.GetTimeSpeedFactor();
    public void UnlockHero(string heroId) => unlockedHeroIds.Add(heroId);
    public void UnlockCompass() => hasCompass = true;
    public void OnNewHeroIconSelected(string heroId) => newHeroIconSelectedHeroIds.Add(heroId);
    public List<SoundEvent> GetActiveWorldSounds() => activeWorld.sounds;

    public void ClearSounds()
    {
        for (int i = 0; i < allWorlds.Count; i++)
            allWorlds[i].sounds.Clear();
    }
}
