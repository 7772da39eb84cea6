namespace Ui;

// What the rest of the game reports to the tutorial.
public static partial class TutorialManager
{
    public static void RingUpgraded()
    {
        if (first == First.RING_UPGRADE)
            GoOnWith(SoundArchieve.inst.voGreenManFirstRingUpgradeDone);
    }

    public static void HeroUpgraded()
    {
        if (first == First.HERO_UPGRADE_TAB)
            NextFirstState();
    }

    public static void SkillUsed()
    {
        if (first == First.ULTIMATE_SELECT)
            NextFirstState();
    }

    public static void UnlockCollected()
    {
        if (modeTab == ModeTab.BEFORE_BEGIN)
            NextModeTabState();
    }

    public static void UnlockedGameMode()
    {
        if (hubTab == HubTab.BEFORE_BEGIN)
            NextHubTabState();
    }

    public static void Prestiged()
    {
        if (hubTab == HubTab.BEFORE_BEGIN)
            NextHubTabState();
        prestige = Prestige.FIN;
        // They speak of what the next prestige allows, and here it is.
        if (ringPrestigeReminder == RingPrestigeReminder.UNLOCKED)
            ringPrestigeReminder = RingPrestigeReminder.FIN;
        if (heroPrestigeReminder == HeroPrestigeReminder.UNLOCKED)
            heroPrestigeReminder = HeroPrestigeReminder.FIN;
        // What these speak of is gone: the boss, the heroes, the ring. They begin anew in another run.
        if (fightBossButton != FightBossButton.FIN)
            fightBossButton = FightBossButton.BEFORE_BEGIN;
        if (skillScreen != SkillScreen.FIN)
            skillScreen = SkillScreen.BEFORE_BEGIN;
        if (gearScreen != GearScreen.FIN)
            gearScreen = GearScreen.BEFORE_BEGIN;
        if (runeScreen != RuneScreen.FIN)
            runeScreen = RuneScreen.BEFORE_BEGIN;
        if (trinketHeroTab == TrinketHeroTab.UNLOCKED)
            trinketHeroTab = TrinketHeroTab.BEFORE_BEGIN;
    }

    public static void NotYetPrestige() => prestige = Prestige.FIN;

    public static void PressedCraftArtifact()
    {
        // A boss keeps the lesson silent; whoever finds the pot in the hub meanwhile needs it no more.
        if (artifactsTab is ArtifactsTab.UNLOCKED or ArtifactsTab.IN_TAB && uiManager?.IsInHubMenus() == true)
            artifactsTab = ArtifactsTab.FIN;
        else if (artifactsTab == ArtifactsTab.IN_TAB)
            NextArtifactsTabState();
    }

    public static void UpgradedSkill() => skillScreen = SkillScreen.FIN;

    public static void UpgradedGear() => gearScreen = GearScreen.FIN;

    /// <summary>The way back to a lost boss is open; after a while the player is reminded of it.</summary>
    public static void CanPressFightBossButton()
    {
        // Who waits for the boss keeps silent, and so would a lesson that had begun before he was lost.
        if (fightBossButton == FightBossButton.BEFORE_BEGIN && !IsTaughtInRun())
            fightBossButton = FightBossButton.WAIT;
        else if (fightBossButton == FightBossButton.WAIT && fightBossButtonTimer > 60f)
            fightBossButton = FightBossButton.SHOW_BUTTON;
        else
            return;
        fightBossButtonTimer = 0f;
    }

    public static void PressedFightBossButton() => fightBossButton = FightBossButton.FIN;

    public static void OpenedLootpack(ShopPack pack)
    {
        if (pack is ShopPackTrinket)
            trinketShop = TrinketShop.FIN;
        // As with the pot: his hamper is opened, only its gear was not looked at.
        else if (shopTab is ShopTab.UNLOCKED or ShopTab.IN_TAB && uiManager?.IsInHubMenus() == true)
            shopTab = ShopTab.GO_TO_GEARS;
        else if (shopTab == ShopTab.IN_TAB)
            NextShopTabState();
    }

    public static void OnClickedTrinketPack() => trinketShop = TrinketShop.FIN;

    public static void EquippedRune() => runeScreen = RuneScreen.FIN;

    public static void HaveCredits()
    {
        if (shopTab == ShopTab.BEFORE_BEGIN)
            NextShopTabState();
    }

    public static void CanCraftArtifact()
    {
        if (artifactsTab == ArtifactsTab.BEFORE_BEGIN)
            NextArtifactsTabState();
    }

    public static void CanPrestige()
    {
        if (prestige == Prestige.BEFORE_BEGIN)
            NextPrestigeState();
    }

    public static void CanPostPrestige()
    {
        if (postPrestige == PostPrestige.BEFORE_BEGIN)
            NextPostPrestigeState();
    }

    public static void CanUpgradeSkill()
    {
        if (skillScreen == SkillScreen.BEFORE_BEGIN)
            NextSkillScreenState();
    }

    public static void CanUpgradeGear()
    {
        if (gearScreen == GearScreen.BEFORE_BEGIN)
            gearScreen = GearScreen.UNLOCKED;
    }

    public static void ReadyForGearGlobalReminder()
    {
        if (gearGlobalReminder == GearGlobalReminder.BEFORE_BEGIN)
            gearGlobalReminder = GearGlobalReminder.UNLOCKED;
    }

    public static void HasRune()
    {
        if (runeScreen == RuneScreen.BEFORE_BEGIN)
            runeScreen = RuneScreen.UNLOCKED;
    }

    public static void ReadyForRingPrestigeReminder()
    {
        if (ringPrestigeReminder == RingPrestigeReminder.BEFORE_BEGIN)
            ringPrestigeReminder = RingPrestigeReminder.UNLOCKED;
    }

    public static void ReadyForHeroPrestigeReminder()
    {
        if (heroPrestigeReminder == HeroPrestigeReminder.BEFORE_BEGIN)
            heroPrestigeReminder = HeroPrestigeReminder.UNLOCKED;
    }

    public static void UnlockedMythicalArtifactsScreen()
    {
        if (mythicalArtifactsTab == MythicalArtifactsTab.BEFORE_BEGIN)
            mythicalArtifactsTab = MythicalArtifactsTab.UNLOCKED;
    }

    public static void HasTrinketSlot()
    {
        if (trinketShop == TrinketShop.BEFORE_BEGIN)
            trinketShop = TrinketShop.UNLOCKED;
    }

    /// <summary>Nobody counts the steps of a lesson.</summary>
    public static void SendPlayerEvent(string eventName, Dictionary<string, object> body, Simulator sim, bool finished) { }

    public static void NextFirstState() => first += first < First.FIN ? 1 : 0;
    public static void NextHubTabState() => hubTab += hubTab < HubTab.FIN ? 1 : 0;
    public static void NextModeTabState() => modeTab += modeTab < ModeTab.FIN ? 1 : 0;
    public static void NextArtifactsTabState() => artifactsTab += artifactsTab < ArtifactsTab.FIN ? 1 : 0;
    public static void NextShopTabState() => shopTab += shopTab < ShopTab.FIN ? 1 : 0;
    public static void NextPrestigeState() => prestige += prestige < Prestige.FIN ? 1 : 0;
    public static void NextPostPrestigeState() => postPrestige += postPrestige < PostPrestige.FIN ? 1 : 0;
    public static void NextSkillScreenState() => skillScreen += skillScreen < SkillScreen.FIN ? 1 : 0;
}
