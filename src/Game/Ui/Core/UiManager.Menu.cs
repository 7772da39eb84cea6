using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The frame around a screen: the sheet, its header, and the places that screens hang in.
public partial class UiManager
{
    /// <summary>Everything between the insets at the top and bottom of tall screens.</summary>
    public Node uiElementsRect;

    /// <summary>The open tab; -1 for none.</summary>
    public int openTab = -1;

    public TabMenuAnim uiTabMenuAnim;
    public ScrollView scrollView;
    public Label textMenuHeader;
    public Node tabMenuHeader;
    public GameButton buttonMenuBack, buttonMenuTopBack;
    public TopBarIcon topBarIcon;
    public Image uiBg;

    /// <summary>The wall behind each tab's content, then that of a rift's charms.</summary>
    public Color[] colorTabBgs = [Color.White, Palette.ModeWall, Palette.HeroesWall, Palette.ArtifactsWall, Palette.ShopWall, Palette.CharmsWall];

    public MenuShowCurrency[] menuShowCurrency;

    /// <summary>Long pages in the sheet, one at a time.</summary>
    public Node[] menuContents;

    /// <summary>Panels and popups, up to four at once.</summary>
    public Node[] menuSubContents;

    public bool isScrollViewLocked, isMenuUpForSound, isMenuHubStateForSound;
}
