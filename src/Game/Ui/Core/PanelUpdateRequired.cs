using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Asks for the newest version; nothing else works before.</summary>
public class PanelUpdateRequired : VhoBehaviour
{
    private const float APPEARS = 0.5f;
    private const float FADES = 0.25f;

    public Node canvasGroup;
    public Label textTitle, textDesc;
    public GameButton gameButton;
    public float timer;

    public PanelUpdateRequired()
    {
        var frame = new PopupFrame(700f, 440f, 460f, closes: false);
        textTitle = frame.Title;
        frame.Add(
            textDesc = new Label("", TextStyles.Sentence with { FontSize = 29f }) { At = new(0f, 52f), Size = new(590f, 180f), Wraps = true },
            (gameButton = new GameButton(Drawn.Button(Palette.Buy), 290f, 104f, TextStyles.Price with { Outline = Palette.Outline(Palette.Buy) }) { Node = { At = new(0f, -104f) } }).Node);
        Node.Add(canvasGroup = new Node("Fades") { Anchor = Anchor.Fill, Children = { new Backdrop(), frame } });
    }

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_UPDATE_REQ_HEADER");
        textDesc.Text = LM.Get("UI_UPDATE_REQ_DESC");
        gameButton.text!.Text = LM.Get("UI_OKAY");
    }

    /// <summary>Without a store there is nowhere to go from here.</summary>
    public void Open(bool hasStore)
    {
        timer = 0f;
        gameButton.Node.Active = hasStore;
        textDesc.Y = hasStore ? 52f : 0f;
    }

    public void Advance(float dt)
    {
        timer += dt;
        canvasGroup.Alpha = Math.Clamp((timer - APPEARS) / FADES, 0f, 1f);
    }
}
