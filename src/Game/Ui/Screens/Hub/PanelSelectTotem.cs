using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Which ring comes along.</summary>
public partial class PanelSelectTotem : VhoBehaviour
{
    public int selected = -1;
    public ButtonSelectTotem[] buttonTotems;
    public Image imageSelectedTotem;
    public Node selectedBg, notSelectedBg;
    public Image imageName;
    public Label textTitle, textName, textDesc, textNotSelected;
    public GameButton buttonSelectTotem;
    public GameButton[] buttonCloses;
    public ScrollView ringScroll;

    public void InitStrings() { }
}
