using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One hero's portrait to choose from.</summary>
public partial class ButtonNewHeroSelect : VhoBehaviour
{
    public HeroPortrait heroPortrait;
    public GameButton gameButton;
    public Image cornerIcon;
    public Picture spriteCornerNew, spriteLockedPortrait;
    public Picture? spriteHeroPortrait;
    public Label unlockLevelLabel;
    public Image lockIcon;
    public HeroDataBase? hero;

    public void SetButtonState(bool exists, bool buyable, bool unlocked, bool everSelected, int evolveLevel, Picture? spriteModeFlag) { }
}
