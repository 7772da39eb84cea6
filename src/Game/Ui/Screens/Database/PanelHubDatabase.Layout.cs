using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHubDatabase
{
    /// <summary>How much lower the gear hangs than in a run, where it shares the screen with the tabs.</summary>
    private const float GEAR_TOP = 259f, GEAR_BOTTOM = 145f;

    public PanelHubDatabase()
    {
        var head = new HubHead();
        (textHeader, buttonBack) = (head.Title, head.BackButton);
        menuShowCurrency = new MenuShowCurrency(isLarge: true);
        var tabs = new Node("Tabs") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Y = -71f };
        panelTrinkets = new PanelTrinketsScreen(PanelTrinketsScreen.Kind.COLLECTION);
        UiManager.AddPageTabs(tabs, buttonTabHeroes = UiManager.PageTab(), buttonTabTrinkets = panelTrinkets.MakeTab());
        UiManager.SetTabButtonPositions(buttonTabHeroes, buttonTabTrinkets);
        Node.Add(HubHead.Wall(Palette.HeroesWall), tabs, head, menuShowCurrency.Node.FromTop(HubHead.COUNTER, 42f));
        LayOutHeroes();
        LayOutTrinkets();
    }

    private void LayOutHeroes()
    {
        heroAvatarParent = new Node("Heroes") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f) };
        heroItemsParent = new Node("Items") { Anchor = Anchor.Fill };
        panelHero = new PanelHero(PanelHero.Kind.HEADER);
        // No beam is above him here.
        panelHero.heroPortrait!.Node.Scale = Vector3.One;
        panelHero.heroPortrait.Node.At += new Vector2(-12f, 6f);
        panelGear = new PanelGearScreen();
        panelGear.Node.Anchor = Anchor.Fill;
        panelGear.Node.OffsetMin = new Vector2(0f, -GEAR_BOTTOM);
        panelGear.Node.OffsetMax = new Vector2(0f, -GEAR_TOP);
        heroItemsParent.Add(panelHero.Node.FromTop(410f, 492f), panelGear.Node);
        heroUnlockHintParent = Placing.Decor("screens/wardrobe#hint-paper").FromTop(410f, 790f);
        heroUnlockHintParent.Add(
            Placing.Decor("screens/wardrobe#hero-covered").FromTop(350f, 201f),
            heroUnlockHintLabel = new Label("", TextStyles.Sentence with { FontSize = 30f, Weight = FontWeight.Bold }) { Size = new(620f, 190f), Wraps = true }.FromTop(350f, 495f));
        heroesPage = new Node("HeroesPage");
        // Hats and flags may stand out of the row.
        heroesPage.Add(
            new ScrollView { Horizontal = true, Vertical = false, Clips = false, Size = new(820f, 164f), Content = heroAvatarParent }.FromTop(410f, 350f),
            heroItemsParent,
            heroUnlockHintParent);
    }
}
