using Engine.Widgets;

namespace Ui;

/// <summary>A notice for the builds of one store. Nothing opens it.</summary>
public class XiaomiWarningPopup : VhoBehaviour
{
    /// <summary>The screen to return to.</summary>
    public UiState oldState;

    public GameButton okayButton;

    public XiaomiWarningPopup()
    {
        var frame = new PopupFrame(700f, 440f, 460f, closes: false);
        frame.Add((okayButton = new GameButton(Drawn.Button(Palette.Buy), 270f, 104f, TextStyles.Price) { Node = { At = new(0f, -104f) } }).Node);
        Node.Add(new Backdrop(), frame);
    }

    public void InitStrings() => okayButton.text!.Text = LM.Get("UI_OKAY");
}
