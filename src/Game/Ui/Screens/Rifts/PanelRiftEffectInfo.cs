using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What the rules of a rift mean, read out by the cat of the house.</summary>
public class PanelRiftEffectInfo : VhoBehaviour
{
    private const float WIDTH = 680f;
    private const float WITH_ONE_ROW = 592.5f;
    private const float ROWS_APART = 135f;
    private const float BETWEEN_PAWS = 224f;

    public Label textHeader, textDescription;
    public GameButton buttonOkay, buttonBackground;

    /// <summary>As high as the rows need.</summary>
    public Node popupParent;

    public Node effectsParent;
    public List<RiftEffectDescription> riftEffectDescriptions = [];

    /// <summary>Only of meaning while this page is open.</summary>
    public UiState stateToReturn;

    public PanelRiftEffectInfo()
    {
        buttonBackground = Placing.Outside();
        var frame = new PopupFrame(WIDTH, WITH_ONE_ROW, 400f, closes: false) { Anchor = Anchor.Fill, SizeDelta = Vector2.Zero };
        textHeader = frame.Title;
        textHeader.Width = BETWEEN_PAWS;
        buttonOkay = new GameButton(Drawn.Button(Palette.Info), 310f, 118f, TextStyles.Price with { FontSize = 42f, Outline = Palette.Outline(Palette.Info) });
        buttonOkay.Node.Anchor = Anchor.Bottom;
        buttonOkay.Node.Y = 112f;
        frame.Add(
            textDescription = new Label("", TextStyles.Sentence with { FontSize = 27f, Weight = FontWeight.Bold }) { Size = new(590f, 76f), Wraps = true }.FromTop(WIDTH / 2f, 114f),
            effectsParent = new Node("Rules") { Anchor = Anchor.Top, Y = -171.5f },
            buttonOkay.Node);
        popupParent = new Node("Popup") { Size = new(WIDTH, WITH_ONE_ROW), Y = 36f };
        popupParent.Add(
            new BlinkingCat { Anchor = Anchor.Top, Y = 111f, Scale = new(1.45f) },
            frame, Paw(-148f), Paw(148f));
        Node.Add(new Backdrop(), buttonBackground.Node, popupParent);
    }

    public void InitStrings()
    {
        buttonOkay.text!.Text = LM.Get("UI_OKAY");
        textDescription.Text = LM.Get("RIFT_EFFECT_INFO_DESC");
        textHeader.Text = LM.Get("RIFT_EFFECT_INFO_HEADER");
    }

    public void SetRiftEffects(ChallengeRift rift, UiManager uiManager)
    {
        const float FIRST_ROW = -12.5f;
        List<RiftEffect> effects = rift.riftEffects;
        Utility.FillUiElementList(static () => new RiftEffectDescription(), effectsParent, effects.Count, riftEffectDescriptions);
        for (int i = 0; i < effects.Count; i++)
        {
            RiftEffectDescription row = riftEffectDescriptions[i];
            row.riftEffectImage.icon.Picture = uiManager.GetRiftEffectSprite(effects[i].GetType());
            row.description.Text = effects[i].GetDesc();
            row.Node.Pivot = new Vector2(0.5f, 1f);
            row.Node.At = new Vector2(0f, FIRST_ROW - ROWS_APART * i);
        }
        popupParent.Height = (effects.Count - 1) * ROWS_APART + WITH_ONE_ROW;
    }

    private static Image Paw(float x) => new("screens/rifts#cat-paw") { Anchor = Anchor.Top, At = new(x, 27f), HitTarget = false };
}
