using Engine.Drawing;

namespace Engine.Widgets;

/// <summary>The house's text styles. On paper texts have no outline; on wood, pictures and colours they do.</summary>
public static class TextStyles
{
    public static readonly TextStyle Title = new(36, FontWeight.Black, Palette.Text);
    public static readonly TextStyle Name = new(29, FontWeight.Black, Color.White) { Outline = Palette.Ink };
    public static readonly TextStyle Value = new(29, FontWeight.Black, Palette.Text);
    public static readonly TextStyle Gold = new(39, FontWeight.Black, Palette.Text);
    public static readonly TextStyle Price = new(33, FontWeight.Black, Color.White) { Outline = Palette.Ink };
    public static readonly TextStyle Caption = new(17, FontWeight.Bold, Palette.Caption);
    public static readonly TextStyle Sentence = new(24, FontWeight.Medium, Palette.Text);
    public static readonly TextStyle Bar = new(23, FontWeight.Black, Color.White) { Outline = Palette.Ink };
    public static readonly TextStyle Tab = new(21, FontWeight.Black, Palette.Text);
    public static readonly TextStyle Damage = new(36, FontWeight.Black, Color.White) { Outline = Palette.Ink };
    public static readonly TextStyle Heal = new(30, FontWeight.Black, Color.FromHex("37FF37")) { Outline = Palette.Ink };
    public static readonly TextStyle Critical = new(41, FontWeight.Black, Color.FromHex("F7F660")) { Outline = Palette.Ink };
    public static readonly TextStyle OnWood = new(33, FontWeight.Black, Palette.WoodText) { Outline = Palette.WoodInk };
}
