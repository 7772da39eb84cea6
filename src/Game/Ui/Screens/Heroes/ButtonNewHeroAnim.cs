using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>Greys the price of a button that cannot be pressed. No screen has it.</summary>
public class ButtonNewHeroAnim : VhoBehaviour
{
    public Label textUp, textDown;
    public GameButton gameButton;
    public Image coinIcon;
    public Color textUpEnabledColor, textDownEnabledColor, textUpDisabledColor, textDownDisabledColor, coinDisabledColor;
    public GameButton button;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => button = Get<GameButton>()!;

    public override void VhoUpdate(float dt)
    {
        textUp.Color = button.interactable ? textUpEnabledColor : textUpDisabledColor;
        textDown.Color = button.interactable ? textDownEnabledColor : textDownDisabledColor;
        coinIcon.Color = button.interactable ? Color.White : coinDisabledColor;
    }
}
