using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelTopHudChallenge
{
    // The gold stands in the beam, but a rift needs that place.
    private static readonly Vector2 goldPos = new(-242f, -39f);
    private static readonly Vector2 goldPosRift = new(0f, -150f);
    private static readonly Vector2 clockPos = new(0f, -144f);
    private static readonly Vector2 clockPosRift = new(-284f, -144f);

    // At either end of the waves' board.
    private const float STAR_X = 20f;
    private const float STAR_X_RIFT = 440f;

    private readonly Picture flagCrusade = Pictures.Get("icons/interface#spriteModeFlagCrusade"), flagRift = Pictures.Get("icons/interface#spriteModeFlagRift");
    private readonly Node clock;
    private Image flag;

    /// <summary>The coin and its amount; menus put their own counter into its place.</summary>
    public Node gold;

    public PanelTopHudChallenge()
    {
        Node.Anchor = Anchor.FillTop;
        Node.Pivot = new Vector2(0.5f, 1f);
        Node.Height = 480f;
        Image beam = UiManager.Beam();
        beam.Add(textModeName = new Label("", TextStyles.OnWood) { Size = new(320f, 46f) }.FromTop(449f, 42f));
        Node.Add(
            clock = LayOutClock(), beam, LayOutGold(), LayOutProgress(),
            riftEffectsParent = new Node("RiftEffects") { Layout = new Row { Spacing = 4f, Align = Align.Left }, Size = new(320f, 75f) }.FromTop(172f, 300f),
            textTimeGlow0 = new Label("", TextStyles.Damage with { FontSize = 170f, Color = Color.FromHex("FFE15A") }) { Alpha = 0.85f, Active = false }.FromTop(410f, 440f));
        ShowForRift(false);
    }

    /// <summary>Makes room for what only a rift has.</summary>
    public void ShowForRift(bool isRift)
    {
        gold.At = isRift ? goldPosRift : goldPos;
        clock.At = isRift ? clockPosRift : clockPos;
        // Beside the clock of a rift, the star of a new wave would hide the time.
        imageGlow.FromTop(isRift ? STAR_X_RIFT : STAR_X, 22f);
        flag.Picture = isRift ? flagRift : flagCrusade;
        riftEffectsParent.Active = isRift;
    }

    private Node LayOutGold()
    {
        // Counted from the text.
        gold = new Node("Gold") { Anchor = Anchor.Top };
        gold.Add(
            new Image("screens/widgets#panel-top-plate") { At = new(-28f, -3f), HitTarget = false },
            imageGold = new Image((Picture?)null) { At = new(-123f, -2f), Size = new(76f, 76f), HitTarget = false },
            textGold = new Label("", TextStyles.Gold) { Size = new(160f, 48f), Align = Align.Left });
        return gold;
    }

    private Node LayOutClock()
    {
        Image sign = Placing.Decor("screens/hud#sign");
        sign.Anchor = Anchor.Top;
        sign.Add(
            Placing.Decor("screens/hud#clock").FromTop(40f, 30f),
            textTime = new Label("", TextStyles.OnWood with { FontSize = 42f }) { Size = new(142f, 56f) }.FromTop(146f, 33f),
            imageTimeHolder = Placing.Decor("screens/hud#time-holder").FromTop(262f, 44f));
        return sign;
    }

    private Node LayOutProgress()
    {
        Bar bar;
        Image board = Placing.Decor("screens/hud#board-wave").FromTop(410f, 223f);
        board.Add(
            bar = new Bar(Palette.FullBar) { Size = new(382f, 30f) }.FromTop(242f, 26f),
            textProgress = new Label("", TextStyles.Bar with { FontSize = 25f }) { Size = new(340f, 36f) }.FromTop(242f, 26f),
            flag = new Image(flagCrusade) { Size = new(62f, 62f), HitTarget = false }.FromTop(20f, 22f),
            imageGlow = new Image("screens/hud#wave-glow") { HitTarget = false, Alpha = 0f });
        imageGlow.Add(textGlow = new Label("", TextStyles.Title with { FontSize = 56f }) { Size = new(92f, 68f), Y = 2f });
        barProgress = new Scaler(bar);
        return board;
    }
}
