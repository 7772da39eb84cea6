using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Ui;

/// <summary>A window into a place with people in it, whose hats may break out of the frame. It goes dark while the mode is locked.</summary>
internal sealed class ModeScene : Node
{
    private const float LIGHT_CHANGES = 1.4f;
    private const float ABOVE = 90f;
    private const float BESIDE = 40f;

    private static readonly Color darkPlace = Color.FromHex("6A5A8C");
    private static readonly Color darkPeople = Color.FromHex("3A2C56");

    private readonly Image place;
    private readonly Node people = new("People") { Anchor = Anchor.TopLeft, Pivot = new(0f, 1f), Clips = true };
    private readonly List<Graphic> figures = [];
    private float light = 1f;

    public ModeScene(string name, SKPoint corner, float scale, float width, float height)
    {
        Size = new Vector2(width, height);
        place = new Image(Landscape.Get("places/" + name).Cut(SKRect.Create(corner.X, corner.Y, width / scale, height / scale), scale)) { HitTarget = false };
        Add(place, people);
        // Room for hats and elbows.
        people.At = new Vector2(-BESIDE, ABOVE);
        people.Size = new Vector2(width + 2f * BESIDE, height + ABOVE);
    }

    /// <summary>Puts somebody's feet on a place, counted from the upper left corner.</summary>
    public ModeScene With(Graphic figure, float x, float y)
    {
        figure.HitTarget = false;
        people.Add(figure.FromTop(x + BESIDE, y + ABOVE));
        figures.Add(figure);
        return this;
    }

    public ModeScene With(string rig, float scale, float x, float y)
    {
        var figure = new Figure(rig) { Scale = new(scale), Shadow = Palette.Ink.WithAlpha(0.3f) };
        figure.Play("idle_1", loop: true);
        return With(figure, x, y);
    }

    /// <summary>Goes over to light or dark, or is so at once.</summary>
    public void SetLight(bool isOn, float dt)
    {
        float wanted = isOn ? 1f : 0f;
        if (light == wanted)
            return;
        light = wanted > light ? MathF.Min(wanted, light + dt * LIGHT_CHANGES) : wanted;
        place.Color = Color.Lerp(darkPlace, Color.White, light);
        foreach (Graphic figure in figures)
            figure.Color = Color.Lerp(darkPeople, Color.White, light);
    }
}
