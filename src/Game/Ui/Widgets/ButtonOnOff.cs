using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A switch. Its owner decides when it is on.</summary>
public partial class ButtonOnOff : VhoBehaviour
{
    /// <summary>The captions that all switches share.</summary>
    public static string onString = "", offString = "";

    public bool isOn, wasOn;
    public GameButton gameButton;
    public Picture spriteOn, spriteOff;
    public float offTextYOffset, onTextPos;
    public Color offTextColor, onTextColor;
    public TextEffect? outline;
    public bool offOutlineOn = true, onOutlineOn;
    public Color offOutlineColor, onOutlineColor;
}
