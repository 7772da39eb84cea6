using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>The health bar above a unit.</summary>
public sealed class HealthBar : Behaviour
{
    private static readonly Picture hero = Drawn.BarFill(Palette.HeroBar, BarParts.HEIGHT, full: true);
    private static readonly Picture enemy = Drawn.BarFill(Palette.EnemyBar, BarParts.HEIGHT, full: true);

    /// <summary>Marks a worn trinket that can be upgraded.</summary>
    public Node trinket;
    public float scale;
    public Node scaled;

    /// <summary>Flashes over the whole bar when its unit is hit.</summary>
    public Graphic on;

    private readonly Image fill;

    public HealthBar()
    {
        Node.Add(
            BarParts.Trough(BarParts.HEIGHT),
            scaled = new Node { X = BarParts.LEFT, Children = { (fill = BarParts.Strip(hero)) } },
            on = BarParts.Strip(Drawn.BarFill(Color.White, BarParts.HEIGHT, full: true)),
            trinket = new Sprite("icons/interface#trinketUpgradeSprite") { X = -BarParts.LEFT + 0.02f, Scale = new Vector3(0.3f) });
        on.X = BarParts.LEFT;
    }

    public void SetScale(float v)
    {
        scale = float.IsNaN(v) ? 0f : v;
        scaled.ScaleX = scale;
    }

    public void SetColor(float r, float g, float b, float a) => on.Color = new Color(r, g, b, a);

    public void SetSide(bool isHero) => fill.Picture = isHero ? hero : enemy;
}
