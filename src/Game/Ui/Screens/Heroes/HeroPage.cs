using Engine.Scene;

namespace Ui;

/// <summary>The place below a hero's tabs, 820 x 909, in the middle of what tall screens leave free.</summary>
internal static class HeroPage
{
    private const float TOP = 291f, BOTTOM = 145f, HEIGHT = 909f;

    public static Node Make() => new("Page") { Anchor = Anchor.Center, At = new(0f, (BOTTOM - TOP) / 2f), Size = new(820f, HEIGHT) };
}
