using Engine.Scene;

namespace Ui;

/// <summary>Sits on what is touched and tells its button.</summary>
public class GameButtonHandler : VhoBehaviour, IPointerTarget
{
    public GameButton gameButton;

    public void OnPointerDown(Pointer pointer)
    {
        gameButton.isSecondClick = pointer.IsSecondClick;
        gameButton.OnPointerDown();
    }

    public void OnPointerUp(Pointer pointer) => gameButton.OnPointerUp();
    public void OnPointerEnter(Pointer pointer) => gameButton.OnPointerEnter();
    public void OnPointerExit(Pointer pointer) => gameButton.OnPointerExit();
    public void OnPointerClick(Pointer pointer) => gameButton.OnPointerClick();
}
