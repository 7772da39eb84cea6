using Engine.Drawing;
using Engine.Particles;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelChallengeWin
{
    private const float MIDDLE = ResultScroll.PAPER_WIDTH / 2f;
    private const float REWARD_HEIGHT = 300f;

    private static readonly Color[] paperColors =
    [
        Color.FromHex("FFD23F"), Color.FromHex("F2476A"), Color.FromHex("35B8F2"),
        Color.FromHex("7CCB2B"), Color.FromHex("FF9A34"), Color.FromHex("C04BEA"),
    ];

    private readonly ResultScroll scroll;
    private readonly ParticleSystem confetti;

    // Pictures of all sizes meet here; each is as high as the stage allows.
    private readonly Node rewardPlace = new("RewardPlace");

    public PanelChallengeWin()
    {
        scroll = new ResultScroll(endHeight, paperRollEndWidth, Color.FromHex("FFE9A0").WithAlpha(0.13f), Color.FromHex("FFD23F"));
        (canvasGroup, popupRectTransform, paperScrollRectTrasform, textTitle) = (scroll.backdrop, scroll.scroll, scroll.pin, scroll.title);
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
        normalParent = scroll.AddBehind(
            "Kitchen",
            leftRangeRectTransform = new Image("screens/widgets#ornament-spoon") { At = new(-268f, 96f), Rotation = 15f, HitTarget = false },
            rightRangeRectTransform = new Image("screens/widgets#ornament-fork") { At = new(268f, 96f), Rotation = -15f, HitTarget = false },
            crownRectTransform = new Image("screens/widgets#crown") { At = new(0f, 110f), Scale = new(1.2f), HitTarget = false });
        riftParent = scroll.AddBehind(
            "Rift",
            leftTorchRectTransform = new Image("screens/widgets#rift-torch") { At = new(-262f, 96f), HitTarget = false },
            rightTorchRectTransform = new Image("screens/widgets#rift-torch") { At = new(262f, 96f), HitTarget = false },
            stoneRectTransform = new Image("screens/widgets#rift-stone") { At = new(0f, 110f), Scale = new(1.2f), HitTarget = false });
        riftParent.Active = false;
        scroll.content.Add(
            textChallenge = new Label("", TextStyles.Sentence with { FontSize = 32f, Weight = FontWeight.Bold }) { Size = new(420f, 44f), Align = Align.Left }.FromTop(256f, 207f),
            LayOutTime(),
            LayOutStage(),
            textReward = new Label("", TextStyles.Title with { FontSize = 40f }) { Size = new(690f, 92f), Wraps = true }.FromTop(MIDDLE, 746f),
            textSecondaryReward = new Label("", TextStyles.Caption with { FontSize = 26f }) { Size = new(690f, 34f) }.FromTop(MIDDLE, 806f));
        button = scroll.AddButton();
        Node.Add(canvasGroup, confetti, popupRectTransform);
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
        Image largest = imageRewardBackground.Active ? imageRewardBackground : imageReward;
        if (largest.Picture?.SeenSize() is { } seen)
            rewardPlace.Scale = new Vector3(REWARD_HEIGHT / (MathF.Max(seen.Y, seen.X * 0.8f) * largest.ScaleX));
    }
}
