using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page for the daily quest, the quest of the season and all achievements.</summary>
public class PanelAchievements : VhoBehaviour
{
    private const float BEAM = 92f, BEYOND = 120f;

    /// <summary>The content ends so far below the lowest row; its caller adds more.</summary>
    private const float ROOM_BELOW = -130f;

    private static readonly Color wall = Color.FromHex("B8405A");

    public GameButton buttonBack;
    public ScrollView scrollview;
    public Node rectTransformContent;
    public Label textHeader;
    public MenuShowCurrency menuShowCurrencyGem, menuShowCurrencyAeon;
    public List<PanelAchievement> panels = [];
    public List<PanelAchievementOfUpdate> panelQuestOfUpdates = [];
    public PanelAchievementOfUpdate panelQuestOfUpdate;
    public PanelDailyQuest panelDailyQuest;
    public Node parentDailyQuest, parentAchievements;
    public ChildrenContentSizeFitter contentSizeFitter;

    /// <summary>By the tiers that were collected; the last two also serve quests of the season.</summary>
    public Picture[] achievementBackgrounds = [.. Enumerable.Range(0, 7).Select(i => Pictures.Get("icons/interface#achievementBackgrounds-" + i))];

    /// <summary>Where the way back leads: the hub, or none for the battle of <see cref="lastGameMode"/>.</summary>
    public UiState lastState = UiState.HUB;

    public GameMode lastGameMode;

    public PanelAchievements()
    {
        rectTransformContent = new Node("Content") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        rectTransformContent.Behaviours.Add(contentSizeFitter = new ChildrenContentSizeFitter { yOffset = ROOM_BELOW });
        panelDailyQuest = new PanelDailyQuest();
        panelQuestOfUpdate = new PanelAchievementOfUpdate { Node = { Y = -52f } };
        parentAchievements = new Node("Achievements") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(820f, 0f) };
        parentAchievements.Add(panelQuestOfUpdate.Node);
        rectTransformContent.Add(parentDailyQuest = panelDailyQuest.Node, parentAchievements);
        scrollview = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(0f, -BEYOND), OffsetMax = new(0f, -BEAM), Content = rectTransformContent };
        scrollview.Behaviours.Add(new VhoScrollView());

        Node beam = UiManager.Beam();
        buttonBack = new GameButton("screens/widgets#button-back");
        menuShowCurrencyGem = new MenuShowCurrency(isLarge: true);
        menuShowCurrencyAeon = new MenuShowCurrency(isLarge: true);
        beam.Add(
            buttonBack.Node.FromTop(50f, 42f),
            textHeader = new Label("", TextStyles.OnWood) { Size = new(190f, 46f), Align = Align.Left }.FromTop(190f, 42f),
            menuShowCurrencyAeon.Node.FromTop(420f, 42f),
            menuShowCurrencyGem.Node.FromTop(682f, 42f));
        Node.Add(
            new Image(Drawn.Wall(wall)) { Anchor = Anchor.Fill, OffsetMin = new(0f, -BEYOND), OffsetMax = new(0f, BEYOND), Stretches = true },
            scrollview, beam);
    }

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_BACK");
        panelDailyQuest.InitStrings();
        panelQuestOfUpdate.InitStrings();
        foreach (PanelAchievementOfUpdate row in panelQuestOfUpdates)
            row.InitStrings();
        foreach (PanelAchievement row in panels)
            row.InitStrings();
    }
}
