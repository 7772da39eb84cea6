using Engine.Drawing;

namespace Engine.Widgets;

/// <summary>The house's colours that more than one screen needs.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.FromHex("2A1733");
    public static readonly Color Text = Color.FromHex("4A2433");
    public static readonly Color Caption = Color.FromHex("A0683F");
    public static readonly Color WoodText = Color.FromHex("FFF6DC");
    public static readonly Color WoodInk = Color.FromHex("5B2333");
}
