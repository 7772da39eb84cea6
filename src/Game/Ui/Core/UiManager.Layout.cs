using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The tree of the whole interface, from back to front.
public partial class UiManager
{
    private const float TAB_BAR_HEIGHT = 145f;
    private const float HEADER_HEIGHT = 90f;

    // Which popup lies over which. What is missing here hangs in the sheet and slides with it.
    private static readonly SubContent[] subContentOrder =
    [
        SubContent.HUB_ARTIFACTS, SubContent.HUB, SubContent.OPTIONS, SubContent.DATABASE, SubContent.DATABASE_TOTEMS, SubContent.CREDITS,
        SubContent.HUB_CHARMS, SubContent.MODE_SETUP, SubContent.DATABASE_HEROES, SubContent.DATABASE_TRINKETS,
        SubContent.ACHIEVEMENTS, SubContent.ARTIFACT_INFO, SubContent.HUB_SHOP, SubContent.ARTIFACT_CRAFT, SubContent.ARTIFACT_REROLL,
        SubContent.LOOTPACK_SELECT, SubContent.LOOTPACK_SUMMARY, SubContent.PRESTIGE, SubContent.UNLOCK_REWARD, SubContent.MERCHANT_ITEM,
        SubContent.OFFLINE_EARNINGS, SubContent.NEW_HERO, SubContent.SELECT_TOTEM, SubContent.LOOTPACK_OPENING, SubContent.CHALLENGE_WIN,
        SubContent.CHALLENGE_LOSE, SubContent.EVOLVE, SubContent.AD_POPUP, SubContent.MINE, SubContent.SUPPORT, SubContent.TRINKET_PACK,
        SubContent.CHANGE_SKIN, SubContent.SKIN_PACK_OPENING, SubContent.SKIN_BUYING, SubContent.STORE_NOTICE, SubContent.RIFT_SELECT,
        SubContent.CHARM_SELECTING, SubContent.CHARM_INFO, SubContent.FLASH_OFFER_CHARM, SubContent.CHARM_PACK, SubContent.CHARM_PACK_OPENING,
        SubContent.RIFT_EFFECTS, SubContent.CURRENCY_WARNING, SubContent.GENERAL_POPUP, SubContent.SERVER_REWARD, SubContent.HOLD_BAR,
        SubContent.TRINKET_QUESTION, SubContent.UPDATE_REQUIRED,
    ];

    /// <summary>What belongs to the battle: totals, buttons, the ring.</summary>
    private readonly Node hud;

    /// <summary>Pickups that fly over the menus, in the battle's units.</summary>
    public Node flyingDrops;

    public UiManager()
    {
        uiData = UiData.inst = new UiData();
        Node.Name = "Interface";
        Node.Anchor = Anchor.Fill;
        // Darkens the battle, not the pages and totals over it.
        panelTransitionFade = new PanelTransitionFade();
        Node.Add(Page(panelTransitionFade), uiElementsRect = new Node("Elements") { Anchor = Anchor.Fill });
        uiElementsRect.Add(hud = new Node("Hud") { Anchor = Anchor.Fill });
        LayOutHud(hud);
        uiElementsRect.Add(LayOutSheet());
        uiElementsRect.Add(LayOutTabBar());
        LayOutSubContents();
        LayOutTop();
    }

    private Node LayOutSheet()
    {
        menuContents = new Node[(int)Enum.GetValues<MenuContent>().Max() + 1];
        Place(MenuContent.MODE, panelMode = new PanelMode());
        Place(MenuContent.HEROES, panelHeroes = new PanelHeroes());
        Place(MenuContent.ARTIFACTS, new Node("ArtifactsTab"));
        Place(MenuContent.SHOP, panelShop = new PanelShop());
        Place(MenuContent.HERO_SUB_SCREENS, new Node("HeroSubScreens"));
        Place(MenuContent.UNLOCKS, panelUnlocks = new PanelUnlocks());
        menuContents[(int)MenuContent.RUNES] = Page(panelHeroesRunes = new PanelHeroesRunes());
        menuContents[(int)MenuContent.RIFT_CHARMS] = Page(panelRunningCharms = new PanelRunningCharms());

        menuSubContents = new Node[(int)Enum.GetValues<SubContent>().Max() + 1];
        Place(SubContent.GEAR, panelGearScreen = new PanelGearScreen());
        Place(SubContent.SKILLS, panelSkillsScreen = new PanelSkillsScreen());
        Place(SubContent.TRINKETS, panelTrinketsScreen = new PanelTrinketsScreen());
        Place(SubContent.SELECT_TRINKET, panelSelectTrinket = new PanelTrinketsScreen(PanelTrinketsScreen.Kind.CHOICE));
        LayOutHeroSubScreens(menuContents[(int)MenuContent.HERO_SUB_SCREENS]);
        Place(SubContent.ARTIFACTS, panelArtifactScroller = new PanelArtifactScroller());

        var sheet = new Node("Sheet") { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 0f) };
        sheet.Behaviours.Add(uiTabMenuAnim = new TabMenuAnim { canvasRecttransform = uiElementsRect });
        // The wall goes on below the sheet, where tall screens have room left. A strip joins it to the beam above.
        sheet.Add(
            new ColorBox(Color.FromHex("2B1C3A")) { Anchor = Anchor.FillTop, Pivot = new(0.5f, 0f), Height = 16f },
            uiBg = new Image(Drawn.Wall(Palette.HeroesWall)) { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Height = 1640f, Stretches = true },
            scrollView = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(0f, TAB_BAR_HEIGHT), OffsetMax = new(0f, -HEADER_HEIGHT) },
            menuSubContents[(int)SubContent.GEAR], menuSubContents[(int)SubContent.SKILLS], menuSubContents[(int)SubContent.TRINKETS],
            gameplayArtifactsTabParent = new Node("Artifacts") { Anchor = Anchor.Fill, Children = { menuSubContents[(int)SubContent.ARTIFACTS] } },
            new Image("screens/widgets#scroll-edge-bottom") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 0f), At = new(0f, TAB_BAR_HEIGHT), HitTarget = false },
            LayOutHeader(),
            menuSubContents[(int)SubContent.SELECT_TRINKET]);
        scrollView.Behaviours.Add(new VhoScrollView());
        foreach (Node content in menuContents)
        {
            if (content != null)
                scrollView.Add(content);
        }
        return sheet;
    }

    private Node LayOutHeader()
    {
        tabMenuHeader = new Image("screens/widgets#header-menu") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), At = new(0f, 4f), Height = 88f };
        topBarIcon = new TopBarIcon();
        buttonMenuBack = new GameButton("screens/widgets#button-back") { Node = { Anchor = Anchor.TopLeft, At = new(48f, -40f) } };
        buttonMenuTopBack = new GameButton("screens/widgets#button-close") { Node = { Anchor = Anchor.TopLeft, At = new(772f, -40f) } };
        tabMenuHeader.Add(
            new Image("screens/widgets#ribbon-title") { HitTarget = false, At = new(0f, -2f) },
            textMenuHeader = new Label("", TextStyles.Title with { FontSize = 38f }) { At = new(0f, 3f), Size = new(340f, 50f) },
            topBarIcon.Node, buttonMenuBack.Node, buttonMenuTopBack.Node);
        return tabMenuHeader;
    }

    private void LayOutSubContents()
    {
        Place(SubContent.ARTIFACT_REROLL, panelArtifactsRerollWindow = new ArtifactRerollWindow());
        Place(SubContent.ARTIFACT_INFO, panelArtifactsInfo = new PanelArtifactsInfo());
        Place(SubContent.ARTIFACT_CRAFT, panelArtifactsCraft = new PanelArtifactsCraft());
        Place(SubContent.LOOTPACK_SELECT, shopLootpackSelect = new ShopLootpackSelect());
        Place(SubContent.MINE, panelMine = new PanelMine());
        Place(SubContent.TRINKET_PACK, shopTrinketPackSelect = new TrinketPackPopup());
        Place(SubContent.LOOTPACK_SUMMARY, shopLootpackSummary = new ShopLootpackSummary());
        Place(SubContent.PRESTIGE, panelPrestige = new PanelPrestige());
        Place(SubContent.UNLOCK_REWARD, panelUnlockReward = new PanelChallengeWin { isActuallyUnlock = true });
        Place(SubContent.MERCHANT_ITEM, panelMerchantItemSelect = new PanelMerchantItemSelect());
        Place(SubContent.OFFLINE_EARNINGS, panelOfflineEarnings = new PanelOfflineEarnings());
        Place(SubContent.NEW_HERO, panelNewHero = new PanelNewHero());
        Place(SubContent.SELECT_TOTEM, panelSelectTotem = new PanelSelectTotem());
        Place(SubContent.LOOTPACK_OPENING, shopLootpackOpening = new ShopLootpackOpening());
        Place(SubContent.MODE_SETUP, panelHubModeSetup = new PanelHubModeSetup());
        Place(SubContent.CHALLENGE_WIN, panelChallengeWin = new PanelChallengeWin());
        Place(SubContent.CHALLENGE_LOSE, panelChallengeLose = new PanelChallengeLose());
        Place(SubContent.EVOLVE, panelHeroEvolveSkin = new PanelHeroEvolveSkin { uiManager = this });
        Place(SubContent.CHANGE_SKIN, panelHeroSkinChanger = new HeroSkinChanger());
        Place(SubContent.SKIN_BUYING, panelSkinBuyingPopup = new PanelSkinBuyingPopup());
        Place(SubContent.SKIN_PACK_OPENING, shopSkinPackOpening = new ShopSkinPackOpening { uiManager = this });
        Place(SubContent.HUB, panelHub = new PanelHub());
        Place(SubContent.OPTIONS, hubOptions = new HubOptions());
        Place(SubContent.SUPPORT, panelSupportPopup = new PanelSupportPopup());
        Place(SubContent.AD_POPUP, panelAdPopup = new PanelAdPopup());
        Place(SubContent.CURRENCY_WARNING, panelCurrencyWarning = new PanelCurrencyWarning());
        Place(SubContent.SERVER_REWARD, panelServerReward = new PanelServerReward());
        Place(SubContent.CREDITS, panelCredits = new PanelCredits());
        Place(SubContent.UPDATE_REQUIRED, panelUpdateRequired = new PanelUpdateRequired());
        Place(SubContent.GENERAL_POPUP, panelGeneralPopup = new PanelGeneralPopup());
        Place(SubContent.HOLD_BAR, panelGeneralPopup.holdBar);
        Place(SubContent.TRINKET_QUESTION, panelTrinketPopup = new PanelTrinketPopup());
        Place(SubContent.STORE_NOTICE, xiaomiWarningPopup = new XiaomiWarningPopup());
        Place(SubContent.HUB_ARTIFACTS, panelHubartifacts = new PanelHubArtifacts());
        Place(SubContent.HUB_SHOP, panelHubShop = new PanelHubShop());
        Place(SubContent.ACHIEVEMENTS, panelAchievements = new PanelAchievements());
        Place(SubContent.DATABASE, panelHubDatabase = new PanelHubDatabase());
        Place(SubContent.DATABASE_HEROES, panelHubDatabase.heroesPage);
        Place(SubContent.DATABASE_TRINKETS, panelDatabaseTrinket = panelHubDatabase.panelTrinkets);
        Place(SubContent.DATABASE_TOTEMS, panelHubTotems = new PanelHubTotems());
        Place(SubContent.HUB_CHARMS, panelHubCharms = new PanelHubCharms());
        Place(SubContent.CHARM_INFO, charmInfoPopup = new CharmInfoPopup());
        Place(SubContent.CHARM_SELECTING, panelCharmSelect = new PanelCharmSelect());
        Place(SubContent.CHARM_PACK, panelCharmPackSelect = new PanelCharmPackSelect());
        Place(SubContent.CHARM_PACK_OPENING, panelCharmPackOpening = new PanelCharmPackOpening());
        Place(SubContent.FLASH_OFFER_CHARM, panelBuyCharmFlashOffer = new PanelBuyCharmFlashOffer());
        Place(SubContent.RIFT_SELECT, panelRiftSelect = new PanelRiftSelect());
        Place(SubContent.RIFT_EFFECTS, panelRiftEffectInfo = new PanelRiftEffectInfo());
        var layer = new Node("SubContents") { Anchor = Anchor.Fill };
        uiElementsRect.Add(layer);
        foreach (SubContent place in subContentOrder)
        {
            if (menuSubContents[(int)place] is { } panel)
                layer.Add(panel);
        }
    }

    private void LayOutTop()
    {
        var currencies = new Node("CurrenciesOnTop") { Anchor = Anchor.Fill };
        panelTutorial = new PanelTutorial();
        panelTransitionSpine = new PanelTransitionSpine();
        modelPurchaseLoading = new ColorBox(Palette.Ink.WithAlpha(0.6f)) { Name = "Busy", Anchor = Anchor.Fill, Active = false };
        modelPurchaseLoading.Add(iconPurchaseLoading = new Image("icons/interface#spriteIconAeon") { HitTarget = false });
        uiElementsRect.Add(currencies, flyingDrops = new Node("FlyingDrops"), charmEffectsPanel.sky);
        LayOutCurrenciesOnTop(currencies);
        uiElementsRect.Add(Page(panelTutorial));
        Node.Add(Page(panelTransitionSpine), modelPurchaseLoading);
    }

    private void Place(MenuContent place, Behaviour panel) => Place(place, panel.Node);

    private void Place(MenuContent place, Node node) => menuContents[(int)place] = Content(node);

    private void Place(SubContent place, Behaviour panel) => Place(place, panel.Node);

    private void Place(SubContent place, Node node) => menuSubContents[(int)place] = Page(node);

    /// <summary>A long page: as wide as the sheet, hanging from its upper edge.</summary>
    private static Node Content(Node node)
    {
        node.Anchor = Anchor.FillTop;
        node.Pivot = new Vector2(0.5f, 1f);
        node.At = Vector2.Zero;
        return node;
    }

    private static Node Page(Behaviour panel) => Page(panel.Node);

    /// <summary>A panel as large as what it hangs in.</summary>
    private static Node Page(Node node)
    {
        node.Anchor = Anchor.Fill;
        node.SizeDelta = Vector2.Zero;
        node.At = Vector2.Zero;
        return node;
    }
}
