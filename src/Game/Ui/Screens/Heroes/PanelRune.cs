using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One rune to put on or to take off.</summary>
public partial class PanelRune : VhoBehaviour
{
    public Image imageIconBg, imageIcon;
    public Label textName, textDesc, textBlank;
    public GameButton buttonUse, buttonRemove;
    public string runeId = "";
    public Picture spriteIconBgEmpty, spriteIconBgFull;

    public void SetDetails(Rune rune, bool isBought, bool canUse, bool canRemove, Picture? spriteIcon) { }
}
