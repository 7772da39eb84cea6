using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The open tab's symbol in the menu's header.</summary>
public partial class TopBarIcon : VhoBehaviour
{
    public Picture[] tabIcons;
    public Image image;

    public void SetImage(int tabIndex) { }
}
