using Engine.Widgets;

namespace Ui;

/// <summary>A plain tile of the shop.</summary>
public partial class ShopItem : VhoBehaviour
{
    public GameButton gameButton;
    public Image imageButton;
    public Label textUp, textDown;
    public Image coinIcon;
}
