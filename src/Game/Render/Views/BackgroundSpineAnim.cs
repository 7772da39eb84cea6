using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>The place where the battle happens: its layers, and the near leaves over the ground and its shadows.</summary>
public sealed class BackgroundSpineAnim : Node
{
    /// <summary>Between the ground and all figures: leaves must not hide who stands in the corner.</summary>
    private const float FRONT_DEPTH = 1f;
    private const float CANVAS_HEIGHT = 1458f;

    public float animationSpeed = 1f;

    private Landscape? place;
    private double time;

    public BackgroundSpineAnim() => Children.Add(new Front(this));

    public Landscape? Place
    {
        get => place;
        set
        {
            place = value;
            time = 0.0;
        }
    }

    /// <summary>Poses all layers at a time of the game.</summary>
    public void Apply(double time) => this.time = time * animationSpeed;

    protected override bool Draws => place != null;

    protected override void Draw(SKCanvas canvas, float alpha) => DrawLayers(canvas, inFront: false);

    private void DrawLayers(SKCanvas canvas, bool inFront)
    {
        canvas.Scale(1 / Sprite.ART_PER_UNIT);
        canvas.Translate(Engine.Host.Screen.CANVAS_WIDTH / -2, CANVAS_HEIGHT / -2);
        place!.Draw(canvas, time, inFront);
    }

    private sealed class Front : Node
    {
        private readonly BackgroundSpineAnim background;

        public Front(BackgroundSpineAnim background)
        {
            this.background = background;
            LocalPosition = new Vector3(0f, 0f, FRONT_DEPTH - RenderManager.BACKGROUND_DEPTH);
        }

        protected override bool Draws => background.Draws;

        protected override void Draw(SKCanvas canvas, float alpha) => background.DrawLayers(canvas, inFront: true);
    }
}
