using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One ring to choose from.</summary>
public partial class ButtonSelectTotem : VhoBehaviour
{
    public Image image, imageIcon;
    public GameButton gameButton;
    public Image imageModeFlag;
    public Picture spriteBgLocked, spriteBgUnlocked;
    public Picture? spriteIcon;
    public bool locked;
    public TotemDataBase? totem;
}
