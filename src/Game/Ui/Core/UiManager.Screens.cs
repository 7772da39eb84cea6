namespace Ui;

// What each screen brings along, in its own file: wiring once at the start, a refresh for every frame in which it is shown.
// A screen that is not there yet does nothing.
public partial class UiManager
{
    partial void InitUnlockPanels(int unlocksLength);
    partial void InitAchievements();
    partial void InitSkillButtons();
    partial void InitTabBarButtons();
    partial void InitPanelHeroes();
    partial void InitNewHero();
    partial void InitSkills();
    partial void InitGear();
    partial void InitHeroSkinChanger();
    partial void InitShop();
    partial void InitHubOptions();
    partial void InitMode();
    partial void InitMerchantItemSelect();
    partial void InitOfflineEarnings();
    partial void InitHubModeSetup();
    partial void InitRunes();
    partial void InitAdPopup();
    partial void InitTutorial();
    partial void InitDatabase();
    partial void InitTrinkets();
    partial void InitSelectTrinket();
    partial void InitDatabaseTrinket();
    partial void InitMine();
    partial void InitSupportPopup();
    partial void InitArtifactReroll();
    partial void InitSkinBuyingPopup();
    partial void InitRiftSelectPopup();
    partial void InitPanelCharmSelect();
    partial void InitPanelCharmPackSelect();
    partial void InitPanelCharmPackOpening();
    partial void InitArtifactScroller();
    partial void InitPanelBuyFlashCharmPopup();
    partial void InitRunCharms();

    partial void UpdateTopUi(World activeWorld, Challenge challenge, float dt);
    partial void UpdateMerchantCounters(World activeWorld, Challenge challenge);
    partial void UpdateRingUi(float dt, World activeWorld, bool isModeSetup);
    partial void UpdateTabBar(World activeWorld);
    partial void UpdateSkillButtons();
    partial void UpdateDrops(World activeWorld);
    partial void UpdateSideCurrency(World activeWorld, PanelCurrencySide[] panels);
    partial void UpdateMusic(float dt);
    partial void UpdateMenuCurrencies();

    partial void UpdateHubScreen();
    partial void UpdateModeScreen(World activeWorld);
    partial void UpdateHeroesScreen(World activeWorld);
    partial void UpdateShopScreen();
    partial void UpdateHeroesGearScreen(Hero? hero, PanelGearScreen panel);
    partial void UpdateHeroesSkillScreen(Hero? hero);
    partial void UpdateHeroesNewScreen();
    partial void UpdateModeUnlocksScreen();
    partial void UpdateArtifactsCraftScreen();
    partial void UpdateShopLootpackSelectScreen(float dt);
    partial void UpdateHubOptionsScreen();
    partial void UpdateModePrestigeScreen();
    partial void UpdateModeUnlockRewardScreen(float dt);
    partial void UpdateModeMerchantItemSelectScreen();
    partial void UpdateOfflineEarningsScreen(World activeWorld, float dt);
    partial void UpdateHubModeSetupTotemScreen(List<TotemDataBase> allTotems, Dictionary<TotemDataBase, GameMode> boughtTotems);
    partial void UpdateShopLootpackOpeningScreen();
    partial void UpdateHubModeSetupScreen();
    partial void UpdateChallengeWinScreen(float dt);
    partial void UpdateHeroesRunesScreen(TotemDataBase totemDataBase, PanelHeroesRunes panelHeroesRunes);

    partial void OnClickedSkillsScreenNextHero(bool isNext);
    partial void OnClickedPrestige(bool isMega);
    partial void OnClickedSelectNewHero();
    partial void OnClickedAbandonChallenge();
    partial void OnChallengeWin();
    partial void OnChallengeLose();
    partial void OnClickedChallengeWinCollect();
    partial void OnClickedChallengeLoseOk();
    partial void SetArtifactScrollParent(int index);
    partial void UpdateArtifactScroll();
    partial void SetShopParent(int index);
    partial void SetModeSetupButtons();
    partial void SetModeButton(ButtonGameMode button, GameMode gameMode);
}
