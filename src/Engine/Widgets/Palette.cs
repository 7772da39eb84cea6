/*
 * Holds fixed colours that other classes read by name, and methods that derive further colours
 * from a given one. Shade, Edge and Outline multiply by factors whose green is the smallest, so
 * colours lean towards purple as they darken: a grey of 0.5 becomes 0.37, 0.30, 0.40 in Shade. Rim
 * goes part of the way to 1 instead, far in red and green and little in blue: there 0.5 becomes
 * 0.925, 0.85, 0.575. Pen.Form takes shade and rim from the face colour, so a face needs no
 * matching fields here.
 */
using Engine.Drawing;

namespace Engine.Widgets;

/// <summary>The house's colours that more than one screen needs, and how others are made from them.</summary>
public static class Palette
{
    /// <summary>
    /// Pen.Ink paints with it behind a form, so a change alters the contour of whatever Pen.Form
    /// draws.
    /// </summary>
    public static readonly Color Ink = Color.FromHex("2A1733");
    /// <summary>
    /// Also the ground of the first row in an open DropDown and of every second one after it.
    /// </summary>
    public static readonly Color Paper = Color.FromHex("FFF1D0");
    public static readonly Color Text = Color.FromHex("4A2433");
    public static readonly Color SecondLine = Color.FromHex("8A5A3A");
    public static readonly Color Description = Color.FromHex("5B3A4E");
    public static readonly Color Caption = Color.FromHex("A0683F");
    public static readonly Color WoodText = Color.FromHex("FFF6DC");
    public static readonly Color WoodInk = Color.FromHex("5B2333");
    public static readonly Color Level = Color.FromHex("ABE229");
    public static readonly Color CannotAfford = Color.FromHex("C93030");

    public static readonly Color Beam = Color.FromHex("C47C45");
    public static readonly Color BeamBoards = Color.FromHex("7C483F");
    /// <summary>
    /// The face that DropDown hands to Drawn.Button.
    /// </summary>
    public static readonly Color Tile = Color.FromHex("F0B46C");

    public static readonly Color Buy = Color.FromHex("7CCB2B");
    public static readonly Color LevelUp = Color.FromHex("FFBE2E");
    public static readonly Color Info = Color.FromHex("35B8F2");
    public static readonly Color Close = Color.FromHex("F2364F");
    /// <summary>
    /// Also the ground of the DropDown rows between those in Paper, so it has to stay distinct from
    /// that colour.
    /// </summary>
    public static readonly Color Cannot = Color.FromHex("D8C6AC");

    // Texts on these colours, or around them.
    public static readonly Color BuyInk = Color.FromHex("2B5A1E");
    public static readonly Color LevelUpInk = Color.FromHex("7A2E1A");
    public static readonly Color InfoInk = Color.FromHex("123E6B");
    public static readonly Color CannotText = Color.FromHex("8A7566");

    public static readonly Color Trough = Color.FromHex("4A2746");
    public static readonly Color HeroBar = Color.FromHex("76D62E");
    public static readonly Color EnemyBar = Color.FromHex("FF4A5E");
    public static readonly Color ShieldBar = Color.FromHex("18D3DF");
    public static readonly Color TimeBar = Color.FromHex("FFCB4A");
    /// <summary>
    /// Has the same value as Info but is a field of its own; a change to one leaves the other as it
    /// is.
    /// </summary>
    public static readonly Color LevelBar = Color.FromHex("35B8F2");
    public static readonly Color FullBar = Color.FromHex("FFC531");

    public static readonly Color ModeWall = Color.FromHex("4A68B8");
    public static readonly Color HeroesWall = Color.FromHex("2F8FA0");
    public static readonly Color ArtifactsWall = Color.FromHex("7A55C7");
    public static readonly Color ShopWall = Color.FromHex("D65A86");
    public static readonly Color CharmsWall = Color.FromHex("4C9A55");

    /// <summary>Common to mythical.</summary>
    public static readonly Color[] Rarity =
    [
        Color.FromHex("CC9547"), Color.FromHex("5F9C00"), Color.FromHex("0092DB"),
        Color.FromHex("743B8B"), Color.FromHex("FF8300"), Color.FromHex("EF3C8D"),
    ];

    /// <summary>The side that lies in shade.</summary>
    public static Color Shade(Color color) => color * new Color(0.74f, 0.60f, 0.80f);

    /// <summary>The edge below a face.</summary>
    public static Color Edge(Color color) => color * new Color(0.66f, 0.50f, 0.66f);

    /// <summary>The warm line where the light falls.</summary>
    public static Color Rim(Color color) =>
        new(color.R + (1 - color.R) * 0.85f, color.G + (1 - color.G) * 0.70f, color.B + (1 - color.B) * 0.15f, color.A);

    /// <summary>The outline of a text on a ground of this colour.</summary>
    public static Color Outline(Color ground) => ground * new Color(0.38f, 0.30f, 0.42f);
}
