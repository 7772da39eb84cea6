using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class RiftOptionWidget
{
    public const float WIDTH = 700f;
    public const float HEIGHT = 180f;

    private const float NAME = -47f;
    private const float LOCKED_NAME = -70f;
    private const float TEXTS = 198f;

    // Beside its board's middle, where the sign stands to the right of an amount or alone.
    private const float WITH_AMOUNT = -14f;
    private const float WITHOUT_AMOUNT = -65f;
    private const float BESIDE_AMOUNT = 69.6f;

    private static readonly Picture gateOpen = Pictures.Get("screens/rifts#gate-open");
    private static readonly Picture gateWon = Pictures.Get("screens/rifts#gate-won");
    private static readonly Picture gateLocked = Pictures.Get("screens/rifts#gate-locked");

    private readonly Image gate;

    public RiftOptionWidget()
    {
        Node.Size = new Vector2(WIDTH, HEIGHT);
        var touched = new Image((Picture?)null) { Size = new(660f, 154f) };
        touched.Behaviours.Add(button = new GameButton { raycastTarget = touched, deltaScaleOnDown = 0f, onClick = Press });
        riftEffectsParent = new Node("Effects") { Pivot = new(0f, 0.5f), Size = new(420f, 75f), Scale = new(0.8f), Layout = new Row { Align = Align.Left, Spacing = 7.5f } };
        Node.Add(
            selectionFrame = new Image("screens/rifts#chosen") { Size = new(688f, 180f), HitTarget = false, Active = false }.FromTop(WIDTH / 2f, 90f),
            background = new Image("screens/widgets#panel-paper") { Size = new(660f, 154f), HitTarget = false }.FromTop(WIDTH / 2f, 90f),
            (gate = new Image(gateOpen) { HitTarget = false }).FromTop(108f, 84f),
            riftName = Text(TextStyles.Value with { FontSize = 34f }, 320f, 44f).FromTop(TEXTS, 47f),
            riftDifficulty = Text(TextStyles.Caption with { FontSize = 22f }, 320f, 30f).FromTop(TEXTS, 79f),
            riftEffectsParent.FromTop(TEXTS, 122f),
            LayOutReward().FromTop(570f, 87f),
            LayOutLock(), LayOutHint(),
            touched.FromTop(WIDTH / 2f, 90f));
    }

    private static Label Text(TextStyle style, float width, float height) =>
        new("", style) { Pivot = new(0f, 0.5f), Size = new(width, height), Align = Align.Left };

    private Image LayOutReward()
    {
        rewardBoard = new Image("screens/widgets#panel-inset") { Size = new(190f, 118f), HitTarget = false };
        currencyRewardsParent = new Node("Reward") { Y = -21f, Scale = new(0.7f) };
        currencyRewardsParent.Add(
            currencyRewardBackground = new Image((Picture?)null) { HitTarget = false, Active = false },
            currencyRewardIcon = new Image((Picture?)null) { HitTarget = false },
            currencyRewardAmount = new Label("", TextStyles.Value with { FontSize = 48f }) { Size = new(118f, 64f), X = -38f });
        rewardBoard.Add(
            riftRecord = new Label("", TextStyles.Caption with { FontSize = 20f }) { Size = new(174f, 28f), Y = 33f },
            firstTimeRewardLabel = new Label("", TextStyles.Caption with { FontSize = 20f }) { Size = new(174f, 28f), Y = 33f },
            currencyRewardsParent);
        return rewardBoard;
    }

    private Node LayOutLock()
    {
        lockedRiftParent = new Node("Locked") { Anchor = Anchor.Fill };
        lockedRiftParent.Add(lockHint = Text(TextStyles.Sentence with { Weight = FontWeight.Bold, Color = Color.FromHex("6F5A86") }, 450f, 36f).FromTop(TEXTS, 108f));
        return lockedRiftParent;
    }

    private Node LayOutHint()
    {
        discoveryHintParent = new Node("More") { Anchor = Anchor.Fill };
        discoveryHintText = Text(TextStyles.Sentence with { FontSize = 26f, Weight = FontWeight.Bold, Color = lockedNameColor }, 440f, 110f);
        discoveryHintText.Wraps = true;
        discoveryHintParent.Add(new Image("screens/rifts#book-sealed") { Scale = new(0.42f), Rotation = -4f, HitTarget = false }.FromTop(108f, 88f), discoveryHintText.FromTop(TEXTS, 88f));
        return discoveryHintParent;
    }
}
