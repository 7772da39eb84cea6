using Engine.Drawing;

namespace Core;

/// <summary>The design colours that mark the meaning of a number in a text.</summary>
public static class DC
{
    public static readonly Color amount = Color.FromBytes(58, 51, 18);
    public static readonly Color level = Color.FromBytes(76, 143, 20);
    public static readonly Color time = Color.FromBytes(58, 51, 18);
    public static readonly Color merchant = Color.FromBytes(56, 38, 6);
    public static readonly Color runeBold = Color.FromHex("8BA124");
    public static readonly Color runeInc = Color.FromBytes(157, 191, 94);
    public static readonly Color artifactUpgrade = new(0.95f, 0.95f, 0.33f);
}
