using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Asks for the newest version; nothing else works before.</summary>
public partial class PanelUpdateRequired : VhoBehaviour
{
    public Node canvasGroup;
    public Label textTitle, textDesc;
    public GameButton gameButton;
    public float timer;

    public void InitStrings()
    {
    }
}
