namespace SaveLoad;

// Older tracks store their state + 1, newer ones the state itself.
public static partial class SaveLoadManager
{
    // Steps that cannot be taken up in their middle start again at an earlier one.
    private static readonly int[] firstStates = [0, 0, 0, 3, 4, 5, 6, 7, 8, 9, 10, 10, 10, 13, 14, 15, 16, 17, 18];

    // LOOTPACK_OPENED and GO_TO_GEARS are stored the other way round.
    private static readonly int[] shopTabCodes = [1, 2, 3, 5, 4, 6];

    public static int ConvertTutStateFirst(TutorialManager.First state) => PlusOne((int)state, (int)TutorialManager.First.FIN);

    public static TutorialManager.First ConvertTutStateFirst(int code) => (TutorialManager.First)firstStates[Valid(code - 1, (int)TutorialManager.First.FIN)];

    public static int ConvertTutStateHub(TutorialManager.HubTab state) => PlusOne((int)state, (int)TutorialManager.HubTab.FIN);

    public static TutorialManager.HubTab ConvertTutStateHub(int code) => (TutorialManager.HubTab)Valid(code - 1, (int)TutorialManager.HubTab.FIN);

    public static int ConvertTutStateMode(TutorialManager.ModeTab state) => PlusOne((int)state, (int)TutorialManager.ModeTab.FIN);

    public static TutorialManager.ModeTab ConvertTutStateMode(int code) => (TutorialManager.ModeTab)Valid(code - 1, (int)TutorialManager.ModeTab.FIN);

    public static int ConvertTutStateArtifact(TutorialManager.ArtifactsTab state) => PlusOne((int)state, (int)TutorialManager.ArtifactsTab.FIN);

    public static TutorialManager.ArtifactsTab ConvertTutStateArtifact(int code) => (TutorialManager.ArtifactsTab)Valid(code - 1, (int)TutorialManager.ArtifactsTab.FIN);

    public static int ConvertTutStateShop(TutorialManager.ShopTab state) => shopTabCodes[Valid((int)state, (int)TutorialManager.ShopTab.FIN)];

    public static TutorialManager.ShopTab ConvertTutStateShop(int code) => (TutorialManager.ShopTab)Valid(Array.IndexOf(shopTabCodes, code), (int)TutorialManager.ShopTab.FIN);

    public static int ConvertTutStatePrestige(TutorialManager.Prestige state) => PlusOne((int)state, (int)TutorialManager.Prestige.FIN);

    public static TutorialManager.Prestige ConvertTutStatePrestige(int code) => (TutorialManager.Prestige)Valid(code - 1, (int)TutorialManager.Prestige.FIN);

    public static int ConvertTutStatePostPrestige(TutorialManager.PostPrestige state) => Valid((int)state, (int)TutorialManager.PostPrestige.FIN);

    public static TutorialManager.PostPrestige ConvertTutStatePostPrestige(int code) => (TutorialManager.PostPrestige)Valid(code, (int)TutorialManager.PostPrestige.FIN);

    public static int ConvertTutStateSkillScreen(TutorialManager.SkillScreen state) => PlusOne((int)state, (int)TutorialManager.SkillScreen.FIN);

    public static TutorialManager.SkillScreen ConvertTutStateSkillScreen(int code) => (TutorialManager.SkillScreen)Valid(code - 1, (int)TutorialManager.SkillScreen.FIN);

    public static int ConvertTutStateFightBossButton(TutorialManager.FightBossButton state) => PlusOne((int)state, (int)TutorialManager.FightBossButton.FIN);

    public static TutorialManager.FightBossButton ConvertTutStateFightBossButton(int code) => (TutorialManager.FightBossButton)Valid(code - 1, (int)TutorialManager.FightBossButton.FIN);

    public static int ConvertTutStateGearScreen(TutorialManager.GearScreen state) => PlusOne((int)state, (int)TutorialManager.GearScreen.FIN);

    public static TutorialManager.GearScreen ConvertTutStateGearScreen(int code) => (TutorialManager.GearScreen)Valid(code - 1, (int)TutorialManager.GearScreen.FIN);

    public static int ConvertTutStateGearGlobalReminder(TutorialManager.GearGlobalReminder state) => PlusOne((int)state, (int)TutorialManager.GearGlobalReminder.FIN);

    public static TutorialManager.GearGlobalReminder ConvertTutStateGearGlobalReminder(int code) => (TutorialManager.GearGlobalReminder)Valid(code - 1, (int)TutorialManager.GearGlobalReminder.FIN);

    public static int ConvertTutStateRuneScreen(TutorialManager.RuneScreen state) => PlusOne((int)state, (int)TutorialManager.RuneScreen.FIN);

    public static TutorialManager.RuneScreen ConvertTutStateRuneScreen(int code) => (TutorialManager.RuneScreen)Valid(code - 1, (int)TutorialManager.RuneScreen.FIN);

    public static int ConvertTutStateRingPrestigeReminder(TutorialManager.RingPrestigeReminder state) => Valid((int)state, (int)TutorialManager.RingPrestigeReminder.FIN);

    public static TutorialManager.RingPrestigeReminder ConvertTutStateRingPrestigeReminder(int code) => (TutorialManager.RingPrestigeReminder)Valid(code, (int)TutorialManager.RingPrestigeReminder.FIN);

    public static int ConvertTutStateHeroPrestigeReminder(TutorialManager.HeroPrestigeReminder state) => Valid((int)state, (int)TutorialManager.HeroPrestigeReminder.FIN);

    public static TutorialManager.HeroPrestigeReminder ConvertTutStateHeroPrestigeReminder(int code) => (TutorialManager.HeroPrestigeReminder)Valid(code, (int)TutorialManager.HeroPrestigeReminder.FIN);

    public static int ConvertTutStateMythicalArtifactsTab(TutorialManager.MythicalArtifactsTab state) => Valid((int)state, (int)TutorialManager.MythicalArtifactsTab.FIN);

    public static TutorialManager.MythicalArtifactsTab ConvertTutStateMythicalArtifactsTab(int code) => (TutorialManager.MythicalArtifactsTab)Valid(code, (int)TutorialManager.MythicalArtifactsTab.FIN);

    public static int ConvertTutStateTrinketShop(TutorialManager.TrinketShop state) => Valid((int)state, (int)TutorialManager.TrinketShop.FIN);

    public static TutorialManager.TrinketShop ConvertTutStateTrinketShop(int code) => (TutorialManager.TrinketShop)Valid(code, (int)TutorialManager.TrinketShop.FIN);

    public static int ConvertTutStateTrinketHeroTab(TutorialManager.TrinketHeroTab state) => Valid((int)state, (int)TutorialManager.TrinketHeroTab.FIN);

    public static TutorialManager.TrinketHeroTab ConvertTutStateTrinketHeroTab(int code) => (TutorialManager.TrinketHeroTab)Valid(code, (int)TutorialManager.TrinketHeroTab.FIN);

    public static int ConvertTutStateMineUnlock(TutorialManager.MineUnlock state) => Valid((int)state, (int)TutorialManager.MineUnlock.FIN);

    public static TutorialManager.MineUnlock ConvertTutStateMineUnlock(int code) => (TutorialManager.MineUnlock)Valid(code, (int)TutorialManager.MineUnlock.FIN);

    public static int ConvertTutStateDailyUnlock(TutorialManager.DailyUnlock state) => Valid((int)state, (int)TutorialManager.DailyUnlock.FIN);

    public static TutorialManager.DailyUnlock ConvertTutStateDailyUnlock(int code) => (TutorialManager.DailyUnlock)Valid(code, (int)TutorialManager.DailyUnlock.FIN);

    public static int ConvertTutStateDailyComplete(TutorialManager.DailyComplete state) => Valid((int)state, (int)TutorialManager.DailyComplete.FIN);

    public static TutorialManager.DailyComplete ConvertTutStateDailyComplete(int code) => (TutorialManager.DailyComplete)Valid(code, (int)TutorialManager.DailyComplete.FIN);

    public static int ConvertTutStateRiftsUnlocked(TutorialManager.RiftsUnlock state) => Valid((int)state, (int)TutorialManager.RiftsUnlock.FIN);

    public static TutorialManager.RiftsUnlock ConvertTutStateRiftsUnlocked(int code) => (TutorialManager.RiftsUnlock)Valid(code, (int)TutorialManager.RiftsUnlock.FIN);

    public static int ConvertTutStateRiftEffects(TutorialManager.RiftEffects state) => Valid((int)state, (int)TutorialManager.RiftEffects.FIN);

    public static TutorialManager.RiftEffects ConvertTutStateRiftEffects(int code) => (TutorialManager.RiftEffects)Valid(code, (int)TutorialManager.RiftEffects.FIN);

    public static int ConvertTutStateFirstCharm(TutorialManager.FirstCharm state) => Valid((int)state, (int)TutorialManager.FirstCharm.FIN);

    public static TutorialManager.FirstCharm ConvertTutStateFirstCharm(int code) => (TutorialManager.FirstCharm)Valid(code, (int)TutorialManager.FirstCharm.FIN);

    public static int ConvertTutStateCharmHub(TutorialManager.CharmHub state) => Valid((int)state, (int)TutorialManager.CharmHub.FIN);

    public static TutorialManager.CharmHub ConvertTutStateCharmHub(int code) => (TutorialManager.CharmHub)Valid(code, (int)TutorialManager.CharmHub.FIN);

    public static int ConvertTutStateFirstCharmPack(TutorialManager.FirstCharmPack state) => Valid((int)state, (int)TutorialManager.FirstCharmPack.FIN);

    public static TutorialManager.FirstCharmPack ConvertTutStateFirstCharmPack(int code) => (TutorialManager.FirstCharmPack)Valid(code, (int)TutorialManager.FirstCharmPack.FIN);

    public static int ConvertTutStateCharmLevelUp(TutorialManager.CharmLevelUp state) => Valid((int)state, (int)TutorialManager.CharmLevelUp.FIN);

    public static TutorialManager.CharmLevelUp ConvertTutStateCharmLevelUp(int code) => (TutorialManager.CharmLevelUp)Valid(code, (int)TutorialManager.CharmLevelUp.FIN);

    public static int ConvertTutStateAeonDust(TutorialManager.AeonDust state) => Valid((int)state, (int)TutorialManager.AeonDust.FIN);

    public static TutorialManager.AeonDust ConvertTutStateAeonDust(int code) => (TutorialManager.AeonDust)Valid(code, (int)TutorialManager.AeonDust.FIN);

    public static int ConvertTutStateRepeatRifts(TutorialManager.RepeatRifts state) => Valid((int)state, (int)TutorialManager.RepeatRifts.FIN);

    public static TutorialManager.RepeatRifts ConvertTutStateRepeatRifts(int code) => (TutorialManager.RepeatRifts)Valid(code, (int)TutorialManager.RepeatRifts.FIN);

    public static int ConvertTutStateAllRiftsFinished(TutorialManager.AllRiftsFinished state) => Valid((int)state, (int)TutorialManager.AllRiftsFinished.FIN);

    public static TutorialManager.AllRiftsFinished ConvertTutStateAllRiftsFinished(int code) => (TutorialManager.AllRiftsFinished)Valid(code, (int)TutorialManager.AllRiftsFinished.FIN);

    private static void WriteTutorial(SaveData data)
    {
        data.tutStateFirst = ConvertTutStateFirst(TutorialManager.first);
        data.tutStateHub = ConvertTutStateHub(TutorialManager.hubTab);
        data.tutStateMode = ConvertTutStateMode(TutorialManager.modeTab);
        data.tutStateArtifacts = ConvertTutStateArtifact(TutorialManager.artifactsTab);
        data.tutStateShop = ConvertTutStateShop(TutorialManager.shopTab);
        data.tutStatePrestige = ConvertTutStatePrestige(TutorialManager.prestige);
        data.tutStatePostPrestige = ConvertTutStatePostPrestige(TutorialManager.postPrestige);
        data.tutStateSkillScreen = ConvertTutStateSkillScreen(TutorialManager.skillScreen);
        data.tutStateFightBossButton = ConvertTutStateFightBossButton(TutorialManager.fightBossButton);
        data.tutStateGearScreen = ConvertTutStateGearScreen(TutorialManager.gearScreen);
        data.tutStateGearGlobalReminder = ConvertTutStateGearGlobalReminder(TutorialManager.gearGlobalReminder);
        data.tutStateRuneScreen = ConvertTutStateRuneScreen(TutorialManager.runeScreen);
        data.tutStateRingPrestigeReminder = ConvertTutStateRingPrestigeReminder(TutorialManager.ringPrestigeReminder);
        data.tutStateHeroPrestigeReminder = ConvertTutStateHeroPrestigeReminder(TutorialManager.heroPrestigeReminder);
        data.tutStateMythicalArtifactsTab = ConvertTutStateMythicalArtifactsTab(TutorialManager.mythicalArtifactsTab);
        data.tutStateTrinketShop = ConvertTutStateTrinketShop(TutorialManager.trinketShop);
        data.tutStateTrinketHeroTab = ConvertTutStateTrinketHeroTab(TutorialManager.trinketHeroTab);
        data.tutStateMineUnlock = ConvertTutStateMineUnlock(TutorialManager.mineUnlock);
        data.tutStateDailyUnlock = ConvertTutStateDailyUnlock(TutorialManager.dailyUnlock);
        data.tutStateDailyComplete = ConvertTutStateDailyComplete(TutorialManager.dailyComplete);
        data.tutStateRiftsUnlocked = ConvertTutStateRiftsUnlocked(TutorialManager.riftsUnlock);
        data.tutStateRiftEffects = ConvertTutStateRiftEffects(TutorialManager.riftEffects);
        data.tutStateFirstCharm = ConvertTutStateFirstCharm(TutorialManager.firstCharm);
        data.tutStateCharmHub = ConvertTutStateCharmHub(TutorialManager.charmHub);
        data.tutStateFirstCharmPack = ConvertTutStateFirstCharmPack(TutorialManager.firstCharmPack);
        data.tutStateCharmLevelUp = ConvertTutStateCharmLevelUp(TutorialManager.charmLevelUp);
        data.tutStateAeonDust = ConvertTutStateAeonDust(TutorialManager.aeonDust);
        data.tutStateRepeatRifts = ConvertTutStateRepeatRifts(TutorialManager.repeatRifts);
        data.tutStateAllRiftsFinished = ConvertTutStateAllRiftsFinished(TutorialManager.allRiftsFinished);

        data.tutTimeCounter = TutorialManager.timeCounter;
        data.tutFirstPeriod = TutorialManager.firstPeriod;
        data.tutHubTabPeriod = TutorialManager.hubTabPeriod;
        data.tutModeTabPeriod = TutorialManager.modeTabPeriod;
        data.tutArtifactsTabPeriod = TutorialManager.artifactsTabPeriod;
        data.tutShopTabPeriod = TutorialManager.shopTabPeriod;
        data.tutPrestigePeriod = TutorialManager.prestigePeriod;
        data.tutSkillScreenPeriod = TutorialManager.skillScreenPeriod;
        data.tutFightBossButtonPeriod = TutorialManager.fightBossButtonPeriod;
        data.tutGearScreenPeriod = TutorialManager.gearScreenPeriod;
        data.tutGearGlobalReminderPeriod = TutorialManager.gearGlobalReminderPeriod;
        data.tutRingPrestigeReminderPeriod = TutorialManager.ringPrestigeReminderPeriod;
        data.tutHeroPrestigeReminderPeriod = TutorialManager.heroPrestigeReminderPeriod;
        data.tutMythicalArtifactsTabPeriod = TutorialManager.mythicalArtifactsTabPeriod;
    }

    private static int PlusOne(int state, int last) => Valid(state, last) + 1;

    private static int Valid(int state, int last) =>
        state >= 0 && state <= last ? state : throw new NotImplementedException(state.ToString());
}
