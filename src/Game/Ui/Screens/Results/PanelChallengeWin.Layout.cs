using Engine.Drawing;
using Engine.Particles;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelChallengeWin
{
    private const float WIDTH = 844f;
    private const float PAPER_WIDTH = 764f;
    private const float MIDDLE = PAPER_WIDTH / 2f;
    private const float REWARD_HEIGHT = 300f;

    private static readonly Color[] paperColors =
    [
        Color.FromHex("FFD23F"), Color.FromHex("F2476A"), Color.FromHex("35B8F2"),
        Color.FromHex("7CCB2B"), Color.FromHex("FF9A34"), Color.FromHex("C04BEA"),
    ];

    private readonly ParticleSystem confetti;

    // Pictures of all sizes meet here; each is as high as the stage allows.
    private readonly Node rewardPlace = new("RewardPlace");

    public PanelChallengeWin()
    {
        canvasGroup = new Backdrop(1f);
        canvasGroup.Alpha = BACKDROP;
        canvasGroup.Add(new Image("screens/mode#rays") { Scale = new(2.4f), Color = Color.FromHex("FFE9A0").WithAlpha(0.13f), HitTarget = false });
        popupRectTransform = new Node("Scroll") { Size = new(WIDTH, endHeight), Scale = new(SCALE) };
        confetti = new ParticleSystem("screens/mode#confetti")
        {
            Anchor = Anchor.Top,
            At = new(0f, 20f),
            Size = new(800f, 10f),
            Emits = false,
            Bursts = [new(0.35f, 46, 60, 0, 1f)],
            Palette = paperColors,
            Direction = (20f, 160f),
            Speed = (120f, 620f),
            Gravity = new(0f, -420f),
            Drag = 0.35f,
            Spin = (-260f, 260f),
            StartRotation = (0f, 360f),
            Lifetime = (2.2f, 4.2f),
            ParticleSize = (0.8f, 1.5f),
            AlphaOverLife = new((0f, 1f), (0.8f, 1f), (1f, 0f)),
        };
        popupRectTransform.Add(LayOutDecoration(), LayOutRiftDecoration(), LayOutPaper(), LayOutPin());
        button = new GameButton(Drawn.Button(Palette.Buy), 380f, 130f, TextStyles.Price with { FontSize = 52f, Outline = Palette.Outline(Palette.Buy) });
        button.Node.Anchor = Anchor.Bottom;
        button.Node.At = new Vector2(0f, 12f);
        popupRectTransform.Add(button.Node);
        Node.Add(canvasGroup, confetti, popupRectTransform);
    }

    private Node LayOutDecoration()
    {
        normalParent = new Node("Kitchen") { Anchor = Anchor.Top };
        normalParent.Add(
            leftRangeRectTransform = new Image("screens/widgets#ornament-spoon") { At = new(-268f, 96f), Rotation = 15f, HitTarget = false },
            rightRangeRectTransform = new Image("screens/widgets#ornament-fork") { At = new(268f, 96f), Rotation = -15f, HitTarget = false },
            crownRectTransform = new Image("screens/widgets#crown") { At = new(0f, 84f), Scale = new(1.2f), HitTarget = false });
        return normalParent;
    }

    private Node LayOutRiftDecoration()
    {
        riftParent = new Node("Rift") { Anchor = Anchor.Top, Active = false };
        riftParent.Add(
            leftTorchRectTransform = new Image("screens/widgets#rift-torch") { At = new(-262f, 96f), HitTarget = false },
            rightTorchRectTransform = new Image("screens/widgets#rift-torch") { At = new(262f, 96f), HitTarget = false },
            stoneRectTransform = new Image("screens/widgets#rift-stone") { At = new(0f, 84f), Scale = new(1.2f), HitTarget = false });
        return riftParent;
    }

    private Node LayOutPin()
    {
        paperScrollRectTrasform = new Roll { Anchor = Anchor.Top, Size = new(paperRollEndWidth, 100f) };
        return paperScrollRectTrasform;
    }

    // Longer than the opened scroll, it is cut at the lower edge while the scroll opens.
    private Node LayOutPaper()
    {
        var paper = new Image("screens/mode#scroll") { Anchor = new Anchor(new Vector2(0.5f, 0f), new Vector2(0.5f, 1f)), Size = new(PAPER_WIDTH, endHeight) };
        paper.SizeDelta = new Vector2(PAPER_WIDTH, 0f);
        var cut = new Node("Cut") { Anchor = Anchor.Fill, OffsetMin = new(-60f, 26f), OffsetMax = new(60f, 0f), Clips = true };
        var content = new Node("Content") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(PAPER_WIDTH, endHeight) };
        content.Add(
            textTitle = new Label("", new TextStyle(74f, FontWeight.Black, Color.FromHex("FFD23F")) { Outline = Color.FromHex("7A2E1A") }) { Size = new(690f, 100f) }.FromTop(MIDDLE, 118f),
            textChallenge = new Label("", TextStyles.Sentence with { FontSize = 32f, Weight = FontWeight.Bold }) { Size = new(420f, 44f), Align = Align.Left }.FromTop(256f, 207f),
            LayOutTime(),
            LayOutStage(),
            textReward = new Label("", TextStyles.Title with { FontSize = 40f }) { Size = new(690f, 92f), Wraps = true }.FromTop(MIDDLE, 746f),
            textSecondaryReward = new Label("", TextStyles.Caption with { FontSize = 26f }) { Size = new(690f, 34f) }.FromTop(MIDDLE, 806f));
        cut.Add(content);
        paper.Add(cut);
        return paper;
    }

    private Node LayOutTime()
    {
        timePanel = new Node("Time") { Size = new(200f, 50f) }.FromTop(630f, 207f);
        timePanel.Add(
            imageModeChallengeIcon = Placing.Decor("screens/hud#clock").FromTop(40f, 25f),
            textTime = new Label("", TextStyles.Value with { FontSize = 36f }) { Size = new(120f, 46f), Align = Align.Left }.FromTop(140f, 25f));
        return timePanel;
    }

    private Node LayOutStage()
    {
        heroAnimation = new HeroAnimation(1.75f);
        charmPack = Placing.Decor("screens/widgets#charm-pack");
        charmPack.Scale = new Vector3(1.9f);
        Image stage = Placing.Decor("screens/mode#served").FromTop(MIDDLE, 460f);
        rewardPlace.Add(
            imageRewardBackground = new Image((Picture?)null) { HitTarget = false, Active = false },
            imageReward = new Image((Picture?)null) { HitTarget = false });
        Image ribbon = new Image(Drawn.Plate(Palette.Close)) { Size = new(220f, 46f), HitTarget = false }.FromTop(132f, 42f);
        ribbon.Add(textNextReward = new Label("", TextStyles.Price with { FontSize = 28f, Outline = Palette.Outline(Palette.Close) }) { Size = new(196f, 38f) });
        stage.Add(rewardPlace.FromTop(342f, 206f), charmPack.FromTop(342f, 206f), heroAnimation.Node.FromTop(330f, 392f), ribbon);
        return stage;
    }

    private void FitReward()
    {
        Node largest = imageRewardBackground.Active ? imageRewardBackground : imageReward;
        float height = MathF.Max(largest.Height, largest.Width * 0.8f) * largest.ScaleX;
        if (height > 0f)
            rewardPlace.Scale = new Vector3(REWARD_HEIGHT / height);
    }

    /// <summary>Both halves of a rolling pin; its width is that of one half.</summary>
    private sealed class Roll : Node
    {
        private const float HANDLES = 80f;

        private readonly Image pin = new("screens/widgets#rolling-pin") { HitTarget = false };

        public Roll() => Add(pin);

        protected override void OnSizeChanged() => pin.Size = new Vector2(2f * Width + HANDLES, 100f);
    }
}
