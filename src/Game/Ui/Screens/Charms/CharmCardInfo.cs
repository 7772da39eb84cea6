using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What a charm does and what charges it, on a slip of paper beside its card.</summary>
public class CharmCardInfo : VhoBehaviour
{
    /// <summary>Of conditions on their dark strip.</summary>
    public static readonly Color conditionColor = Color.FromHex("F6DDB4");

    private const float EDGE = 10f;

    public Image background, activationBackground, descBackground;
    public Label nameText, activationDescText, descText;

    private readonly Image nameBackground, bolt;
    private Shown<(int, int)> shown;

    /// <summary>Stretches with what it hangs in. The texts keep their width, so that none of them wraps anew on the way.</summary>
    public CharmCardInfo()
    {
        Node.Anchor = Anchor.Fill;
        var texts = new Node("Texts") { Anchor = Anchor.Fill, OffsetMin = new(0f, EDGE), OffsetMax = new(-EDGE, 0f), Clips = true };
        nameBackground = new Image(Drawn.Plate(Color.White)) { Size = new(560f, 50f), HitTarget = false }.FromTop(364f, 39f);
        // A lesson lifts it above the card, so it ends where the card begins.
        activationBackground = new Image("screens/shop#note") { Size = new(532f, 35f), HitTarget = false }.FromTop(376f, 88.5f);
        descBackground = new Image("screens/widgets#panel-inset") { Size = new(506f, 86f), HitTarget = false }.FromTop(391f, 154f);
        nameBackground.Add(nameText = new Label("", TextStyles.Name) { Anchor = Anchor.Fill, OffsetMin = new(62f, 4f), OffsetMax = new(-12f, 0f), Align = Align.Left });
        activationBackground.Add(
            bolt = new Image("screens/rifts#bolt") { Scale = new(0.8f), HitTarget = false }.FromTop(48f, 17f),
            activationDescText = new Label("", TextStyles.Caption with { FontSize = 23f, Color = conditionColor }) { Anchor = Anchor.Fill, OffsetMin = new(63f, 0f), OffsetMax = new(-10f, 0f), Align = Align.Left });
        descBackground.Add(descText = new Label("", TextStyles.Sentence with { FontSize = 23f, Color = Palette.Description }) { Anchor = Anchor.Fill, OffsetMin = new(8f, 2f), OffsetMax = new(-6f, -2f), Align = Align.TopLeft, Wraps = true });
        texts.Add(nameBackground, activationBackground, descBackground);
        Node.Add(background = new Image("screens/widgets#panel-paper") { Anchor = Anchor.Fill, SizeDelta = Vector2.Zero, HitTarget = false }, texts);
    }

    public void Show(CharmEffectData charm)
    {
        if (!shown.Changes((charm.baseData.id, charm.level)))
            return;
        nameText.Text = charm.GetName();
        activationDescText.Text = UiManager.GetCharmCondition(charm, showUpgrade: false);
        descText.Text = charm.GetDesc(false);
        (Color plate, Color sign) = GetColors(charm.baseData.charmType);
        nameBackground.Picture = Drawn.Plate(plate);
        bolt.Color = sign;
    }

    /// <summary>Of the plate behind the name, and of the bolt before the condition.</summary>
    public static (Color Plate, Color Bolt) GetColors(CharmType charmType) => charmType switch
    {
        CharmType.Attack => (Color.FromHex("EE4A4A"), Color.FromHex("FF8A7A")),
        CharmType.Defense => (Color.FromHex("2F8FEA"), Color.FromHex("7CC4FF")),
        CharmType.Utility => (Color.FromHex("5DB83A"), Color.FromHex("A8E87A")),
        _ => throw new NotImplementedException(),
    };
}
