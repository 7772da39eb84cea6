using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelSkillsScreen
{
    private const int BRANCH_LENGTH = 5;

    // From the ultimate on, around its left side; the other branch is the same, turned half round.
    private static readonly Vector2[] branch = [new(-172f, -6f), new(-300f, 104f), new(-218f, 232f), new(-48f, 262f), new(116f, 214f)];

    public PanelSkillsScreen()
    {
        Node page = HeroPage.Make();
        Node.Add(page);
        page.Add(new Image("screens/items#wall-rail") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 0f), Y = 34f, HitTarget = false });
        page.Add(LayOutBoard());
        page.Add(panelSkillInfo = LayOutInfo());
        spineSkillUpgrade = new SpineGraphic(new Figure("SkillBurst") { Scale = Vector3.Zero }).skeletonGraphic;
        page.Add(spineSkillUpgrade);
        buttonHeroNext = new GameButton("screens/widgets#button-next") { Node = { Size = new(84f, 88f) } };
        ultiBadges = [.. new[] { "green", "blue", "orange", "red" }.Select(color => Pictures.Get("screens/items#ultimate-" + color))];
    }

    private Image LayOutBoard()
    {
        var board = new Image("screens/items#skill-board") { Y = 112f };
        buttonPanelSkillInfoBg = new GameButton(null, 820f, 920f) { deltaScaleOnDown = 0f, Node = { Y = -112f } };
        var tree = new Node("Tree") { Y = 2f };
        board.Add(buttonPanelSkillInfoBg.Node, tree);
        for (int i = 0; i < BRANCH_LENGTH; i++)
        {
            pathsBranch1.Add(new SkillScreenPath("screens/items#honey-left-" + i));
            pathsBranch2.Add(new SkillScreenPath("screens/items#honey-right-" + i));
            tree.Add(pathsBranch1[i].Node, pathsBranch2[i].Node);
        }
        for (int i = 0; i < BRANCH_LENGTH; i++)
        {
            buttonsBranch1.Add(ButtonSkillUpgrade.Small());
            buttonsBranch2.Add(ButtonSkillUpgrade.Small());
            buttonsBranch1[i].Node.At = branch[i];
            tree.Add(buttonsBranch1[i].Node, buttonsBranch2[i].Node);
        }
        tree.Add(ultiBadge = new Image("screens/items#ultimate-green") { HitTarget = false }, (buttonUlti = ButtonSkillUpgrade.Large()).Node);
        LayOutCorners(board);
        return board;
    }

    // The two corners that the branches leave free.
    private void LayOutCorners(Node board)
    {
        Image note = new Image("screens/items#points-note") { HitTarget = false, Rotation = -3f }.FromTop(686f, 80f);
        note.Add(
            new Image("screens/widgets#skill-point") { HitTarget = false, At = new(-30f, 13f) },
            textUnspentSkillPoints = new Label("", TextStyles.Value with { FontSize = 46f }) { At = new(26f, 13f), Size = new(58f, 50f) },
            textSkillPointsAvailable = new Label("", TextStyles.Tab with { FontSize = 20f, Color = Palette.SecondLine }) { At = new(0f, -26f), Size = new(116f, 26f) });
        buttonOneTapUpgrade = new ButtonOnOff();
        board.Add(
            note,
            buttonOneTapUpgrade.Node.FromTop(98f, 530f),
            textOneTapUpgrade = new Label("", TextStyles.Tab with { Color = Color.FromHex("6B3A24") }) { Size = new(150f, 56f), Wraps = true }.FromTop(98f, 593f));
    }

    private Node LayOutInfo()
    {
        var sheet = new Image("screens/widgets#panel-paper") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 0f), Y = 9f, Size = new(788f, 206f) };
        buttonUpgradeAnim = new ButtonUpgradeAnim(190f, 126f, 36f, 27f) { iconUpType = ButtonUpgradeAnim.IconType.SKILL_POINT, textUp = { Text = "1" } };
        buttonUpgrade = buttonUpgradeAnim.gameButton;
        buttonUpgrade.text = buttonUpgradeAnim.textDown;
        sheet.Add(
            textSkillName = new Label("", TextStyles.Title with { FontSize = 34f }) { Size = new(530f, 44f), Align = Align.Left }.FromTop(289f, 36f),
            textSkillInfo = new Label("", TextStyles.Sentence with { FontSize = 23f, Color = Palette.Description }) { Size = new(536f, 130f), Align = Align.TopLeft, Wraps = true, LineSpacing = 1.05f }.FromTop(292f, 126f),
            buttonUpgrade.Node.FromTop(677f, 95f),
            maxLevel = Placing.MaxMark().FromTop(677f, 95f));
        buttonSelectedIllusion = ButtonSkillUpgrade.Chosen();
        sheet.Add(buttonSelectedIllusion.Node);
        return sheet;
    }
}
