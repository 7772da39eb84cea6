namespace Ui;

// What the rest of the game reports to the tutorial.
public static partial class TutorialManager
{
    public static void RingUpgraded()
    {
        if (first != First.RING_UPGRADE)
            return;
        NextFirstState();
        UiManager.sounds.Add(new SoundEventUiVoiceSimple(SoundArchieve.inst.voGreenManFirstRingUpgradeDone, "GREEN_MAN", 1f));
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
        // The boss it speaks of is gone.
        if (fightBossButton != FightBossButton.FIN)
            fightBossButton = FightBossButton.BEFORE_BEGIN;
    }

    public static void NotYetPrestige() => prestige = Prestige.FIN;

    public static void PressedCraftArtifact()
    {
        if (artifactsTab == ArtifactsTab.IN_TAB)
            NextArtifactsTabState();
    }

    public static void UpgradedSkill() => skillScreen = SkillScreen.FIN;

    public static void UpgradedGear() => gearScreen = GearScreen.FIN;

    /// <summary>The way back to a lost boss is open; after a while the player is reminded of it.</summary>
    public static void CanPressFightBossButton()
    {
        if (fightBossButton == FightBossButton.BEFORE_BEGIN)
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
        else if (shopTab == ShopTab.IN_TAB)
            NextShopTabState();
    }

    public static void NextFirstState()
    {
        if (first != First.FIN)
            first++;
    }

    public static void NextHubTabState()
    {
        if (hubTab != HubTab.FIN)
            hubTab++;
    }

    public static void NextModeTabState()
    {
        if (modeTab != ModeTab.FIN)
            modeTab++;
    }

    public static void NextArtifactsTabState()
    {
        if (artifactsTab != ArtifactsTab.FIN)
            artifactsTab++;
    }

    public static void NextShopTabState()
    {
        if (shopTab != ShopTab.FIN)
            shopTab++;
    }
}
