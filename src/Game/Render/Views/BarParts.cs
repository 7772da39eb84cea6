using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>What the small bars above units are made of, in units of the battle.</summary>
public static class BarParts
{
    /// <summary>Canvas units.</summary>
    public const float HEIGHT = 12f;

    /// <summary>Where the fill starts, from the middle.</summary>
    public const float LEFT = -0.07375f;

    private const float WIDTH = LEFT * -2f * Sprite.ART_PER_UNIT;
    private const float PLATE_HEIGHT = 14f;

    private static readonly Vector3 small = new(1f / Sprite.ART_PER_UNIT);

    public static Node Trough(float height) => new Bar(Palette.HeroBar) { Size = new Vector2(WIDTH, height), Scale = small };

    public static Image Strip(Picture picture) =>
        new(picture) { Pivot = new Vector2(0f, 0.5f), Size = new Vector2(WIDTH, picture.Height), Scale = small, HitTarget = false };

    /// <summary>Shield and weapon bars: plates that lie behind the health bar and show a part above or below it.</summary>
    public static Node Plate()
    {
        var plate = new Node("TimeBar");
        Image strip = Strip(Drawn.BarFill(Color.White, PLATE_HEIGHT, full: true));
        var scaled = new Node() { Children = { strip } };
        plate.Add(Trough(PLATE_HEIGHT), scaled);
        plate.Behaviours.Add(new Scaler { scaled = scaled, coloredBar = strip });
        return plate;
    }
}
