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
    private static readonly int[] subContentOrder =
    [
        48, 18, 19, 21, 23, 26, 45, 14, 32, 22, 35, 33, 28, 4, 49, 2, 3, 5, 6, 7, 8, 9, 10, 11, 12, 13, 15, 16, 17, 20,
        36, 37, 38, 39, 40, 41, 42, 43, 44, 46, 50, 51, 52, 53, 24, 29, 25, 30, 34, 27,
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
        Node.Add(uiElementsRect = new Node("Elements") { Anchor = Anchor.Fill });
        uiElementsRect.Add(hud = new Node("Hud") { Anchor = Anchor.Fill });
        LayOutHud(hud);
        uiElementsRect.Add(LayOutSheet());
        uiElementsRect.Add(LayOutTabBar());
        LayOutSubContents();
        LayOutTop();
    }

    partial void LayOutHud(Node hud);
    partial void LayOutHeroSubScreens(Node content);
    partial void LayOutCurrenciesOnTop(Node layer);

    private Node LayOutSheet()
    {
        menuContents = new Node[9];
        menuContents[1] = Content(panelMode = new PanelMode());
        menuContents[2] = Content(panelHeroes = new PanelHeroes());
        menuContents[3] = Content(new Node("ArtifactsTab"));
        menuContents[4] = Content(panelShop = new PanelShop());
        menuContents[5] = Content(new Node("HeroSubScreens"));
        menuContents[6] = Content(panelUnlocks = new PanelUnlocks());
        menuContents[7] = Page(panelHeroesRunes = new PanelHeroesRunes());
        menuContents[8] = Content(new Node("RunningCharms"));

        menuSubContents = new Node[54];
        menuSubContents[0] = Page(panelGearScreen = new PanelGearScreen());
        menuSubContents[1] = Page(panelSkillsScreen = new PanelSkillsScreen());
        panelTrinketsScreen = new PanelTrinketsScreen();
        menuSubContents[31] = Page(new Node("TrinketsScreen"));
        LayOutHeroSubScreens(menuContents[5]);
        menuSubContents[47] = Page(panelArtifactScroller = new PanelArtifactScroller());

        var sheet = new Node("Sheet") { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 0f) };
        sheet.Behaviours.Add(uiTabMenuAnim = new TabMenuAnim { canvasRecttransform = uiElementsRect });
        // The wall goes on below the sheet, where tall screens have room left. A strip joins it to the beam above.
        sheet.Add(
            new ColorBox(Color.FromHex("2B1C3A")) { Anchor = Anchor.FillTop, Pivot = new(0.5f, 0f), Height = 14f },
            uiBg = new Image(Drawn.Wall(Palette.HeroesWall)) { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Height = 1640f, Stretches = true },
            scrollView = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(0f, TAB_BAR_HEIGHT), OffsetMax = new(0f, -HEADER_HEIGHT) },
            menuSubContents[0], menuSubContents[1], menuSubContents[31],
            gameplayArtifactsTabParent = new Node("Artifacts") { Anchor = Anchor.Fill, Children = { menuSubContents[47] } },
            new Image("screens/widgets#scroll-edge-bottom") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 0f), At = new(0f, TAB_BAR_HEIGHT), HitTarget = false },
            LayOutHeader());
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
        tabMenuHeader = new Image("screens/widgets#header-menu") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), At = new(0f, 4f) };
        topBarIcon = new TopBarIcon();
        buttonMenuBack = new GameButton("screens/widgets#button-back") { Node = { Anchor = Anchor.TopLeft, At = new(48f, -40f) } };
        buttonMenuTopBack = new GameButton("screens/widgets#button-close") { Node = { Anchor = Anchor.TopLeft, At = new(772f, -40f) } };
        tabMenuHeader.Add(
            new Image("screens/widgets#ribbon-title") { HitTarget = false, At = new(0f, -4f) },
            textMenuHeader = new Label("", TextStyles.Title with { FontSize = 38f }) { At = new(0f, 1f), Size = new(340f, 50f) },
            topBarIcon.Node, buttonMenuBack.Node, buttonMenuTopBack.Node);
        return tabMenuHeader;
    }

    private void LayOutSubContents()
    {
        menuSubContents[2] = Page(panelArtifactsCraft = new PanelArtifactsCraft());
        menuSubContents[5] = Page(shopLootpackSelect = new ShopLootpackSelect());
        menuSubContents[6] = Page(shopLootpackSummary = new ShopLootpackSummary());
        menuSubContents[7] = Page(panelPrestige = new PanelPrestige());
        menuSubContents[8] = Page(panelUnlockReward = new PanelChallengeWin { isActuallyUnlock = true });
        menuSubContents[9] = Page(panelMerchantItemSelect = new PanelMerchantItemSelect());
        menuSubContents[10] = Page(panelOfflineEarnings = new PanelOfflineEarnings());
        menuSubContents[11] = Page(panelNewHero = new PanelNewHero());
        menuSubContents[12] = Page(panelSelectTotem = new PanelSelectTotem());
        menuSubContents[13] = Page(shopLootpackOpening = new ShopLootpackOpening());
        menuSubContents[14] = Page(panelHubModeSetup = new PanelHubModeSetup());
        menuSubContents[15] = Page(panelChallengeWin = new PanelChallengeWin());
        menuSubContents[16] = Page(panelChallengeLose = new PanelChallengeLose());
        menuSubContents[18] = Page(panelHub = new PanelHub());
        menuSubContents[19] = Page(hubOptions = new HubOptions());
        menuSubContents[20] = Page(panelAdPopup = new PanelAdPopup());
        menuSubContents[24] = Page(panelCurrencyWarning = new PanelCurrencyWarning());
        menuSubContents[25] = Page(panelServerReward = new PanelServerReward());
        menuSubContents[26] = Page(panelCredits = new PanelCredits());
        menuSubContents[27] = Page(panelUpdateRequired = new PanelUpdateRequired());
        menuSubContents[29] = Page(panelGeneralPopup = new PanelGeneralPopup());
        menuSubContents[30] = Page(panelGeneralPopup.holdBar);
        menuSubContents[42] = Page(xiaomiWarningPopup = new XiaomiWarningPopup());
        menuSubContents[48] = Page(panelHubartifacts = new PanelHubArtifacts());
        menuSubContents[49] = Page(panelHubShop = new PanelHubShop());
        var layer = new Node("SubContents") { Anchor = Anchor.Fill };
        uiElementsRect.Add(layer);
        foreach (int index in subContentOrder)
        {
            if (menuSubContents[index] != null)
                layer.Add(menuSubContents[index]);
        }
    }

    private void LayOutTop()
    {
        var currencies = new Node("CurrenciesOnTop") { Anchor = Anchor.Fill };
        panelTutorial = new PanelTutorial();
        panelTransitionFade = new PanelTransitionFade();
        panelTransitionSpine = new PanelTransitionSpine();
        modelPurchaseLoading = new ColorBox(Palette.Ink.WithAlpha(0.6f)) { Name = "Busy", Anchor = Anchor.Fill, Active = false };
        modelPurchaseLoading.Add(iconPurchaseLoading = new Image("icons/interface#spriteIconAeon") { HitTarget = false });
        uiElementsRect.Add(currencies, flyingDrops = new Node("FlyingDrops"));
        LayOutCurrenciesOnTop(currencies);
        uiElementsRect.Add(Page(panelTutorial));
        Node.Add(Page(panelTransitionFade), Page(panelTransitionSpine), modelPurchaseLoading);
    }

    private static Node Content(Behaviour panel) => Content(panel.Node);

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
