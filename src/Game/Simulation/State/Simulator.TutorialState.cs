using Engine.Host;

namespace Simulation;

public partial class Simulator
{
    /// <summary>Takes the guidance up again: the first track where it stood, any other from its start unless it was finished.</summary>
    public static void LoadTutorialState(SaveData save)
    {
        TutorialManager.first = Convert(SaveLoadManager.ConvertTutStateFirst, save.tutStateFirst);
        TutorialManager.hubTab = OnlyFinished(SaveLoadManager.ConvertTutStateHub, save.tutStateHub, TutorialManager.HubTab.FIN);
        TutorialManager.modeTab = OnlyFinished(SaveLoadManager.ConvertTutStateMode, save.tutStateMode, TutorialManager.ModeTab.FIN);
        TutorialManager.artifactsTab = OnlyFinished(SaveLoadManager.ConvertTutStateArtifact, save.tutStateArtifacts, TutorialManager.ArtifactsTab.FIN);
        TutorialManager.shopTab = OnlyFinished(SaveLoadManager.ConvertTutStateShop, save.tutStateShop, TutorialManager.ShopTab.FIN);
        TutorialManager.prestige = OnlyFinished(SaveLoadManager.ConvertTutStatePrestige, save.tutStatePrestige, TutorialManager.Prestige.FIN);
        TutorialManager.postPrestige = OnlyFinished(SaveLoadManager.ConvertTutStatePostPrestige, save.tutStatePostPrestige, TutorialManager.PostPrestige.FIN);
        TutorialManager.fightBossButton = OnlyFinished(SaveLoadManager.ConvertTutStateFightBossButton, save.tutStateFightBossButton, TutorialManager.FightBossButton.FIN);
        TutorialManager.skillScreen = OnlyFinished(SaveLoadManager.ConvertTutStateSkillScreen, save.tutStateSkillScreen, TutorialManager.SkillScreen.FIN);
        TutorialManager.gearScreen = OnlyFinished(SaveLoadManager.ConvertTutStateGearScreen, save.tutStateGearScreen, TutorialManager.GearScreen.FIN);
        TutorialManager.gearGlobalReminder = OnlyFinished(SaveLoadManager.ConvertTutStateGearGlobalReminder, save.tutStateGearGlobalReminder, TutorialManager.GearGlobalReminder.FIN);
        TutorialManager.runeScreen = OnlyFinished(SaveLoadManager.ConvertTutStateRuneScreen, save.tutStateRuneScreen, TutorialManager.RuneScreen.FIN);
        TutorialManager.ringPrestigeReminder = OnlyFinished(SaveLoadManager.ConvertTutStateRingPrestigeReminder, save.tutStateRingPrestigeReminder, TutorialManager.RingPrestigeReminder.FIN);
        TutorialManager.heroPrestigeReminder = OnlyFinished(SaveLoadManager.ConvertTutStateHeroPrestigeReminder, save.tutStateHeroPrestigeReminder, TutorialManager.HeroPrestigeReminder.FIN);
        TutorialManager.mythicalArtifactsTab = OnlyFinished(SaveLoadManager.ConvertTutStateMythicalArtifactsTab, save.tutStateMythicalArtifactsTab, TutorialManager.MythicalArtifactsTab.FIN);
        TutorialManager.trinketShop = OnlyFinished(SaveLoadManager.ConvertTutStateTrinketShop, save.tutStateTrinketShop, TutorialManager.TrinketShop.FIN);
        TutorialManager.trinketHeroTab = OnlyFinished(SaveLoadManager.ConvertTutStateTrinketHeroTab, save.tutStateTrinketHeroTab, TutorialManager.TrinketHeroTab.FIN);
        TutorialManager.mineUnlock = OnlyFinished(SaveLoadManager.ConvertTutStateMineUnlock, save.tutStateMineUnlock, TutorialManager.MineUnlock.FIN);
        TutorialManager.dailyUnlock = OnlyFinished(SaveLoadManager.ConvertTutStateDailyUnlock, save.tutStateDailyUnlock, TutorialManager.DailyUnlock.FIN);
        TutorialManager.dailyComplete = OnlyFinished(SaveLoadManager.ConvertTutStateDailyComplete, save.tutStateDailyComplete, TutorialManager.DailyComplete.FIN);
        TutorialManager.riftsUnlock = OnlyFinished(SaveLoadManager.ConvertTutStateRiftsUnlocked, save.tutStateRiftsUnlocked, TutorialManager.RiftsUnlock.FIN);
        TutorialManager.riftEffects = OnlyFinished(SaveLoadManager.ConvertTutStateRiftEffects, save.tutStateRiftEffects, TutorialManager.RiftEffects.FIN);
        TutorialManager.firstCharm = OnlyFinished(SaveLoadManager.ConvertTutStateFirstCharm, save.tutStateFirstCharm, TutorialManager.FirstCharm.FIN);
        TutorialManager.charmHub = OnlyFinished(SaveLoadManager.ConvertTutStateCharmHub, save.tutStateCharmHub, TutorialManager.CharmHub.FIN);
        TutorialManager.firstCharmPack = OnlyFinished(SaveLoadManager.ConvertTutStateFirstCharmPack, save.tutStateFirstCharmPack, TutorialManager.FirstCharmPack.FIN);
        TutorialManager.charmLevelUp = OnlyFinished(SaveLoadManager.ConvertTutStateCharmLevelUp, save.tutStateCharmLevelUp, TutorialManager.CharmLevelUp.FIN);
        TutorialManager.aeonDust = OnlyFinished(SaveLoadManager.ConvertTutStateAeonDust, save.tutStateAeonDust, TutorialManager.AeonDust.FIN);
        TutorialManager.repeatRifts = OnlyFinished(SaveLoadManager.ConvertTutStateRepeatRifts, save.tutStateRepeatRifts, TutorialManager.RepeatRifts.FIN);
        TutorialManager.allRiftsFinished = OnlyFinished(SaveLoadManager.ConvertTutStateAllRiftsFinished, save.tutStateAllRiftsFinished, TutorialManager.AllRiftsFinished.FIN);

        // After the tracks, since a change of the first one zeroes its counter.
        TutorialManager.timeCounter = save.tutTimeCounter;
        TutorialManager.firstPeriod = save.tutFirstPeriod;
        TutorialManager.hubTabPeriod = save.tutHubTabPeriod;
        TutorialManager.modeTabPeriod = save.tutModeTabPeriod;
        TutorialManager.artifactsTabPeriod = save.tutArtifactsTabPeriod;
        TutorialManager.shopTabPeriod = save.tutShopTabPeriod;
        TutorialManager.prestigePeriod = save.tutPrestigePeriod;
        TutorialManager.skillScreenPeriod = save.tutSkillScreenPeriod;
        TutorialManager.fightBossButtonPeriod = save.tutFightBossButtonPeriod;
        TutorialManager.gearScreenPeriod = save.tutGearScreenPeriod;
        TutorialManager.gearGlobalReminderPeriod = save.tutGearGlobalReminderPeriod;
        TutorialManager.ringPrestigeReminderPeriod = save.tutRingPrestigeReminderPeriod;
        TutorialManager.heroPrestigeReminderPeriod = save.tutHeroPrestigeReminderPeriod;
        TutorialManager.mythicalArtifactsTabPeriod = save.tutMythicalArtifactsTabPeriod;
    }

    private static T OnlyFinished<T>(Func<int, T> convert, int code, T finished) where T : struct, Enum =>
        EqualityComparer<T>.Default.Equals(Convert(convert, code), finished) ? finished : default;

    // A broken entry repeats a lesson at most.
    private static T Convert<T>(Func<int, T> convert, int code) where T : struct, Enum
    {
        try
        {
            return convert(code);
        }
        catch (NotImplementedException)
        {
            Log.Warning("Left out of the save: the state " + code + " of the lesson " + typeof(T).Name);
            return default;
        }
    }

    /// <summary>Finishes the tracks that the player has outgrown, so that nobody is taught what they have done.</summary>
    public void CheckTutorialState()
    {
        if (maxStagePrestigedAt > 0 || worldStandard.GetStageNumber() >= 1)
        {
            if (TutorialManager.first != TutorialManager.First.FIN)
                AdjustTracker.TrackTutorialCompleted();
            TutorialManager.first = TutorialManager.First.FIN;
        }

        if (worldStandard.unlocks[0].isCollected)
            TutorialManager.modeTab = TutorialManager.ModeTab.FIN;
        if (PlayerStats.spentMyth > 0)
            TutorialManager.artifactsTab = TutorialManager.ArtifactsTab.FIN;
        if (PlayerStats.spentCredits > 0)
        {
            TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
            TutorialManager.gearGlobalReminder = TutorialManager.GearGlobalReminder.FIN;
        }
        // Whoever closed the game while the lesson's free hamper opened has its gear, and needs no other one.
        if (boughtGears.Count > 0)
            TutorialManager.shopTab = TutorialManager.ShopTab.FIN;

        if (maxStagePrestigedAt > 0)
            TutorialManager.prestige = TutorialManager.Prestige.FIN;
        if (maxStagePrestigedAt > 0 || worldStandard.heroes.Exists(hero => hero.GetLevel() >= 1))
            TutorialManager.skillScreen = TutorialManager.SkillScreen.FIN;
        if (numPrestiges > 1)
            TutorialManager.postPrestige = TutorialManager.PostPrestige.FIN;
        if (PlayerStats.spentScraps > 0)
            TutorialManager.gearScreen = TutorialManager.GearScreen.FIN;
        if (IsTotemUnlocked(TotemIds.FIRE))
            TutorialManager.ringPrestigeReminder = TutorialManager.RingPrestigeReminder.FIN;
        if (unlockedHeroIds.Count > 5 && activeWorld.heroes.Count == 5)
            TutorialManager.heroPrestigeReminder = TutorialManager.HeroPrestigeReminder.FIN;
        if (allTrinkets.Count > 1)
        {
            TutorialManager.trinketShop = TutorialManager.TrinketShop.FIN;
            TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.FIN;
        }
        else if (numTrinketSlots > 1)
        {
            TutorialManager.trinketShop = TutorialManager.TrinketShop.FIN;
        }
    }
}
