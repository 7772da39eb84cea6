using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One of the five tabs at the bottom.</summary>
public partial class ButtonTabBar : VhoBehaviour
{
    public GameButton gameButton;
    public Image image;
    public Picture spriteDown, spriteLocked;
    public Picture? spriteUp;
    public Image imageSymbol;
    public Picture? spriteSymbolDown, spriteSymbolUp;
    public Label text;
    public Color colorTextDown, colorTextUp;
    public bool isDown, forceToNativeSize;
    public NotificationBadge notificationBadge;
    public UiState uiState;

    public void SetIconSprites(Picture up, Picture down) { }
}
