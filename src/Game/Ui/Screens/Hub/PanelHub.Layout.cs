using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHub
{
    private const string ICONS = "icons/interface#";
    private const float MIDDLE = 410f;
    private const float TABS_HEIGHT = 145f;

    private static readonly Color closed = Color.FromHex("C4A8A4");

    public PanelHub()
    {
        var page = new HubPage(TABS_HEIGHT + 15f, hasWayBack: false);
        textHeader = page.Title;
        textHeader.Size = new Vector2(540f, 46f);
        textHeader.Align = Align.Center;
        textHeader.FromTop(446f, 42f);
        buttonAchievements = Corner("screens/hub#trophy");
        buttonOptions = Corner("screens/hub#wheel");
        (notificationAchievements = new NotificationBadge()).Node.FromTop(66f, 14f);
        buttonAchievements.Node.Add(notificationAchievements.Node);
        // Tall screens leave some room above and below.
        var modes = new Node("Modes") { Size = new(820f, 1130f), Y = 38f };
        modes.Add(
            (buttonGameModeStandard = new ButtonGameMode(GameMode.STANDARD)).Node.FromTop(MIDDLE, 169f),
            (buttonGameModeCrusade = new ButtonGameMode(GameMode.CRUSADE)).Node.FromTop(MIDDLE, 517f),
            (buttonGameModeRift = new ButtonGameMode(GameMode.RIFT)).Node.FromTop(MIDDLE, 865f),
            LayOutDust().FromTop(MIDDLE, 1079f));
        page.Add(
            buttonAchievements.Node.FromTop(52f, 42f),
            achievementsUnlockedText = new Label("", TextStyles.OnWood with { FontSize = 24f }) { Size = new(80f, 36f), Align = Align.Left }.FromTop(144f, 44f),
            buttonOptions.Node.FromTop(768f, 42f),
            modes,
            LayOutTabs());
        Node.Add(page);
    }

    private static GameButton Corner(string sign)
    {
        var button = new GameButton(Drawn.Button(Palette.Tile), 74f, 78f) { overrideDefaultNotInteractableColor = true, notInteractableColor = closed };
        button.Node.Add(new Image(sign) { Scale = new(0.72f), HitTarget = false, Y = 4f });
        return button;
    }

    private Node LayOutDust()
    {
        var plank = new Image("screens/widgets#panel-wood") { Size = new(700f, 74f), HitTarget = false };
        riftQuestSlider = new RiftQuestSlider(552f);
        riftQuestSlider.SetLockState(true);
        iconDust = riftQuestSlider.icon;
        buttonCollectRiftReward = new GameButton(Drawn.Button(Palette.Buy), 210f, 62f, TextStyles.Price with { FontSize = 28f, Outline = Palette.Outline(Palette.Buy) });
        textAeonCollectReward = buttonCollectRiftReward.text!;
        buttonCollectRiftReward.Node.Active = false;
        aeonToCollectParent = new Image("screens/widgets#plate-gain") { Size = new(200f, 50f), HitTarget = false };
        aeonToCollectParent.Add(
            new Image(ICONS + "currencySprites-5") { Size = new(44f, 44f), HitTarget = false, Anchor = Anchor.Left, At = new(24f, 3f) },
            textAeontoCollect = new Label("", TextStyles.Value with { FontSize = 27f }) { Size = new(146f, 36f), At = new(16f, 2f) });
        buttonCollectRiftReward.Node.Add(aeonToCollectParent);
        aeonToCollectParent.ToBack();
        plank.Add(riftQuestSlider.Node.FromTop(350f, 34f), buttonCollectRiftReward.Node.FromTop(577f, 34f));
        return plank;
    }

    private Node LayOutTabs()
    {
        var bar = new Node("Ways") { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 0f), Height = TABS_HEIGHT };
        var row = new Node("Row") { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 0f), Y = 8f, Height = 122f, Layout = tabBarLayout = new Row { Align = Align.Center, Spacing = 2f } };
        row.Add(
            (buttonHeroes = Tab(ICONS + "tabIcons-2")).Node,
            (buttonRings = Tab("icons/rings#spriteTotemLightningSmall")).Node,
            (buttonArtifacts = Tab(ICONS + "iconTabHubArtifact")).Node,
            (buttonCharms = Tab(ICONS + "tabIcons-5")).Node,
            (buttonShop = Tab(ICONS + "iconTabHubShop")).Node);
        buttonCharms.Node.Add((notificationCharms = Badge()).Node);
        buttonShop.Node.Add((notificationShop = Badge()).Node);
        bar.Add(
            new Image(Drawn.Boards(848f, TABS_HEIGHT + 104f, 4, Palette.BeamBoards)) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), At = new(0f, -3f), HitTarget = false },
            row);
        return bar;
    }

    private static GameButton Tab(string icon)
    {
        var button = new GameButton("screens/widgets#tab-closed")
        {
            overrideDefaultNotInteractableColor = true,
            notInteractableColor = closed,
            allowColorChangeText = true,
            colorTextInteractable = Palette.Text,
            colorTextNotInteractable = Color.FromHex("7A4A44"),
        };
        button.icon = new Image(icon) { Anchor = Anchor.Top, Y = -48f, Scale = new(0.84f), Size = new(84f, 84f), HitTarget = false };
        button.text = new Label("", TextStyles.Tab) { Anchor = Anchor.Top, Y = -96f, Size = new(142f, 30f) };
        button.Node.Add(button.icon, button.text);
        return button;
    }

    private static NotificationBadge Badge() => new() { Node = { Anchor = Anchor.TopRight, At = new(-14f, -6f) } };
}
