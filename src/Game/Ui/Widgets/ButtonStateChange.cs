using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A button with an active and an inactive look. No screen has it.</summary>
public class ButtonStateChange : VhoBehaviour
{
    public enum EventCallType { OnClick = 0, OnDown = 1 }

    public UiManager? uiManager;
    public UiState state;
    public bool usePanelTransition;
    public GameButton gameButton;
    public Picture? spriteActive, spriteNotActive;
    public Label? text;
    public bool allowColorChange;
    public Color colorTextActive, colorTextNotActive;
    public float textInactiveOffset, textActivePos;
    public EventCallType eventCallType;

    public override void Register() => AddToInits();

    public override void Init() => textActivePos = text?.Y ?? 0f;

    public void ActivateAnim() => Show(spriteActive, colorTextActive, textActivePos);

    public void DeactivateAnim() => Show(spriteNotActive, colorTextNotActive, textActivePos + textInactiveOffset);

    private void Show(Picture? sprite, Color color, float textPos)
    {
        if (sprite != null)
            gameButton.raycastTarget.Picture = sprite;
        if (text == null)
            return;
        if (allowColorChange)
            text.Color = color;
        if (textInactiveOffset != 0f)
            text.Y = textPos;
    }
}
