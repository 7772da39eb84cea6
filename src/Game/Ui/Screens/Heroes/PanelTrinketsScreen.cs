using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's trinket, or the collection to choose one from.</summary>
public partial class PanelTrinketsScreen : VhoBehaviour
{
    public GameButton buttonTab;
    public Image lockedTabIcon;
    public GameButton? buttonEquip;
    public GameButton[]? buttonCloses;
    public Node[]? panelTrinketEffects;

    /// <summary>The trinket's quest, and its upgrade when that is done.</summary>
    public Node? selectedTrinketStateParent;

    public GameButton[]? buttonSelectTrinkets;
    public int selected = -1;

    public void InitStrings() => buttonTab.text!.Text = LM.Get("UI_TAB_TRINKETS");
}
