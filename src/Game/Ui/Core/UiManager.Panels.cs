using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Every screen's panel, and what one screen leaves for the next.
public partial class UiManager
{
    // Heroes
    public PanelHeroes panelHeroes;
    public PanelHero panelHeroGearSkills;
    public PanelSkillsScreen panelSkillsScreen;
    public PanelGearScreen panelGearScreen;
    public PanelTrinketsScreen panelTrinketsScreen, panelSelectTrinket, panelDatabaseTrinket;
    public PanelTrinketPopup panelTrinketPopup;
    public PanelHeroesRunes panelHeroesRunes;
    public PanelNewHero panelNewHero;
    public PanelHeroEvolveSkin panelHeroEvolveSkin;
    public HeroSkinChanger panelHeroSkinChanger;
    public PanelSkinBuyingPopup panelSkinBuyingPopup;

    // Artifacts
    public Node gameplayArtifactsTabParent;
    public PanelArtifactScroller panelArtifactScroller;
    public PanelArtifactsCraft panelArtifactsCraft;
    public ArtifactRerollWindow panelArtifactsRerollWindow;
    public PanelArtifactsInfo panelArtifactsInfo;
    public PanelHubArtifacts panelHubartifacts;

    // Shop
    public PanelShop panelShop;
    public PanelHubShop panelHubShop;
    public ShopLootpackSelect shopLootpackSelect;
    public PanelMine panelMine;
    public TrinketPackPopup shopTrinketPackSelect;
    public ShopLootpackOpening shopLootpackOpening;
    public ShopLootpackSummary shopLootpackSummary;
    public ShopSkinPackOpening shopSkinPackOpening;
    public PanelBuyCharmFlashOffer panelBuyCharmFlashOffer;

    // Mode
    public PanelMode panelMode;
    public PanelMerchantItemSelect panelMerchantItemSelect;
    public PanelUnlocks panelUnlocks;
    public PanelPrestige panelPrestige;

    // Hub
    public PanelHub panelHub;
    public HubOptions hubOptions;
    public PanelSupportPopup panelSupportPopup;
    public PanelCredits panelCredits;
    public PanelHubModeSetup panelHubModeSetup;
    public PanelSelectTotem panelSelectTotem;
    public PanelAchievements panelAchievements;
    public PanelHubDatabase panelHubDatabase;
    public PanelHubTotems panelHubTotems;

    // Charms
    public PanelHubCharms panelHubCharms;
    public CharmInfoPopup charmInfoPopup;
    public PanelRunningCharms panelRunningCharms;
    public PanelCharmSelect panelCharmSelect;
    public PanelCharmPackSelect panelCharmPackSelect;
    public PanelCharmPackOpening panelCharmPackOpening;
    public CharmSelectWidget charmSelectWidget;
    public CharmEffectsPanel charmEffectsPanel;

    // Rifts
    public PanelRiftSelect panelRiftSelect;
    public PanelRiftEffectInfo panelRiftEffectInfo;

    // Results and offers
    public PanelChallengeWin panelChallengeWin;
    public PanelChallengeWin panelUnlockReward;
    public PanelChallengeLose panelChallengeLose;
    public PanelOfflineEarnings panelOfflineEarnings;
    public PanelAdPopup panelAdPopup;
    public PanelCurrencyWarning panelCurrencyWarning;

    // General
    public PanelGeneralPopup panelGeneralPopup;
    public PanelServerReward panelServerReward;
    public PanelUpdateRequired panelUpdateRequired;
    public XiaomiWarningPopup xiaomiWarningPopup;
    public PanelTransitionFade panelTransitionFade;
    public PanelTransitionSpine panelTransitionSpine;
    public PanelTutorial panelTutorial;
    public Node modelPurchaseLoading;
    public Image iconPurchaseLoading;

    /// <summary>The hero whose gear, skills or trinkets are shown.</summary>
    public Hero? selectedHeroGearSkills;

    public int selectedMerchantItem;
    public ShopPack? selectedShopPack;
    public Unlock? unlockAboutToBeCollected;

    public Dictionary<string, HeroUnlockDescKey> heroUnlockHintKeys;
}
