namespace Ui;

// What the tutorial holds back until its time has come.
public static partial class TutorialManager
{
    public static bool IsPaused()
    {
        if (outOfReach != null)
            return false;
        if (first is First.WELCOME or First.RING_OFFER or First.RING_CLAIMED or First.RING_UPGRADE or First.RING_UPGRADE_DONE or First.ULTIMATE_SELECT)
            return true;
        if (firstCharm is FirstCharm.BEFORE_BEGIN or FirstCharm.FIN || uiManager == null)
            return false;
        return uiManager.state switch
        {
            UiState.CHARM_SELECTING => true,
            UiState.NONE or UiState.GENERAL_POPUP => sim!.activeWorld.activeChallenge.state == Challenge.State.ACTION,
            UiState.RIFT_RUN_CHARMS => firstCharm != FirstCharm.SHOW_COLLECTION,
            _ => false,
        };
    }

    public static bool CanTotemFire()
    {
        if (outOfReach != null)
            return true;
        if (IsPaused())
            return false;
        if (first is First.HEROES_TAB_UNLOCK or First.HERO_AVAILABLE or First.HERO_BUY_BUTTON
            or First.HERO_UPGRADE_AVAILABLE or First.HERO_UPGRADE_TAB or First.HERO_UPGRADE_AFTER)
            return false;
        return modeTab is ModeTab.BEFORE_BEGIN or ModeTab.FIN && (isRunHushed || CanFireInRun());
    }

    private static bool CanFireInRun() =>
        artifactsTab is ArtifactsTab.BEFORE_BEGIN or ArtifactsTab.FIN
        && shopTab is ShopTab.BEFORE_BEGIN or ShopTab.FIN
        && skillScreen is SkillScreen.BEFORE_BEGIN or SkillScreen.FIN
        && prestige is Prestige.BEFORE_BEGIN or Prestige.FIN
        && fightBossButton != FightBossButton.SHOW_BUTTON
        && gearScreen != GearScreen.UNLOCKED
        && gearGlobalReminder != GearGlobalReminder.UNLOCKED
        && runeScreen != RuneScreen.UNLOCKED
        && ringPrestigeReminder != RingPrestigeReminder.UNLOCKED
        && trinketShop != TrinketShop.UNLOCKED
        && trinketHeroTab != TrinketHeroTab.UNLOCKED
        && mythicalArtifactsTab != MythicalArtifactsTab.UNLOCKED;

    public static bool ShouldShowTopUi() => first > First.RING_CLAIMED;
    public static bool ShouldShowRingUi() => first > First.RING_OFFER;
    public static bool ShouldShowNewHeroButton() => first > First.FIGHT_RING_2;
    public static bool ShouldShowWaveName() => first > First.FIGHT_HERO;
    public static bool ShouldShowStageBar() => first > First.FIGHT_HERO_BOSS_DIE;
    public static bool ShouldShowSkillButtons() => first > First.FIGHT_HERO_BOSS_WAIT;
    public static bool ShouldShowBossButtons() => first > First.FIGHT_HERO_BOSS_DIE;
    public static bool IsHeroesTabUnlocked() => first > First.FIGHT_RING;
    public static bool IsHubTabUnlocked() => first == First.FIN;
    public static bool IsModeTabUnlocked() => modeTab > ModeTab.BEFORE_BEGIN;
    public static bool IsArtifactsTabUnlocked() => artifactsTab > ArtifactsTab.BEFORE_BEGIN;
    public static bool IsShopTabUnlocked() => shopTab > ShopTab.BEFORE_BEGIN;
    public static bool ShouldEnemiesSpawnWithoutWaiting() => first == First.FIGHT_RING;
    public static bool ShouldIncrementTotWave() => first > First.HERO_BUY_BUTTON;
    public static bool CanPlaceFirstArtifactsButton() => artifactsTab == ArtifactsTab.FIN;
    public static bool ShouldLootpackRewardGearForFirstBoughtHero() => shopTab != ShopTab.FIN;
    public static bool IsRiftShopUnlocked() => firstCharmPack > FirstCharmPack.BEFORE_BEGIN;
    public static bool IsCharmHubUnlocked() => charmHub > CharmHub.BEFORE_BEGIN;
    public static bool IsAeonDustUnlocked() => aeonDust > AeonDust.BEFORE_BEGIN || sim!.riftQuestDustCollected > 0;
}
