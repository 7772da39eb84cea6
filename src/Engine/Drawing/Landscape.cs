using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A place in layers, far to near, some of which drift. Posed by a clock from outside; it keeps no state.
/// Drawn in its own units: 0,0 is the upper left corner of the 820 x 1458 canvas, with a tenth to spare on every side.
/// </summary>
public sealed class Landscape
{
    public const float SHADOW_ALPHA = 0.45f;

    private const float GROUND_DEPTH = 0.6f;
    private static readonly Dictionary<string, Landscape> known = [];

    private readonly Layer[] layers;
    private readonly Layer[] merged;

    private Landscape(string name, Layer[] layers)
    {
        Name = name;
        this.layers = layers;
        merged = Merge(name, layers);
        Shadow = layers[0].Picture.Notes.TryGetValue("shadow", out string? hex) ? SKColor.Parse(hex) : SKColors.Black;
    }

    public string Name { get; }

    /// <summary>The ground's own hue, darker: what shadows on it look like at <see cref="SHADOW_ALPHA"/>.</summary>
    public SKColor Shadow { get; }

    /// <summary>The place of that art file, such as "places/forest". Made for set-up.</summary>
    public static Landscape Get(string name)
    {
        if (!known.TryGetValue(name, out Landscape? place))
        {
            string[] parts = [.. Pictures.Names.Where(n => n.StartsWith(name + "#", StringComparison.Ordinal))];
            Layer[] layers = [.. (parts.Length > 0 ? parts : [name]).Select(p => new Layer(Pictures.Get(p)))];
            known[name] = place = new Landscape(name, layers);
        }

        return place;
    }

    /// <summary>Makes the pixels for a scale in the background, or keeps them, so that the place can appear without a delay.</summary>
    public void Prepare(float scale)
    {
        foreach (Layer layer in merged)
            layer.Picture.RasterFor(scale);
    }

    /// <summary>A part of the place as one still picture: a window into it, with 0,0 in its upper left corner.</summary>
    public Picture Cut(SKRect part, float scale = 1)
    {
        var box = SKRect.Create(part.Width * scale, part.Height * scale);
        return new Picture($"{Name} {part}", box, box, SKRect.Empty, isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            SKCanvas canvas = recorder.BeginRecording(box);
            // Until its pixels are made it is drawn as it was recorded.
            canvas.ClipRect(box);
            canvas.Scale(scale);
            canvas.Translate(-part.Left, -part.Top);
            foreach (Layer layer in layers)
                canvas.DrawPicture(layer.Picture.Vectors);
            return recorder.EndRecording();
        });
    }

    /// <summary>Lets the pixels go: a place fills the view several times over, and nobody is in two of them.</summary>
    public void Release()
    {
        foreach (Layer layer in merged.Concat(layers))
            layer.Picture.Release();
    }

    /// <summary>
    /// Draws what lies behind the figures, or in front of them. A swing (-40 to 40) moves near layers more than far ones
    /// and leaves the ground under the feet where it is; without one, still layers are drawn as one picture.
    /// </summary>
    public void Draw(SKCanvas canvas, double seconds, bool inFront = false, float swing = 0)
    {
        foreach (Layer layer in swing == 0 ? merged : layers)
        {
            if (layer.InFront == inFront)
                layer.Draw(canvas, seconds, (layer.Depth - GROUND_DEPTH) * swing);
        }
    }

    /// <summary>Still layers that follow each other become one picture.</summary>
    private static Layer[] Merge(string name, Layer[] layers)
    {
        var merged = new List<Layer>();
        for (int i = 0, next; i < layers.Length; i = next)
        {
            next = i + 1;
            while (layers[i].IsStill && next < layers.Length && layers[next].IsStill && layers[next].InFront == layers[i].InFront)
                next++;
            Picture[] run = [.. layers[i..next].Select(l => l.Picture)];
            merged.Add(run.Length == 1 ? layers[i] : new Layer(Together($"{name}:{i}", run), layers[i]));
        }

        return [.. merged];
    }

    private static Picture Together(string name, Picture[] run)
    {
        SKRect bounds = run.Select(p => p.Bounds).Aggregate(SKRect.Union);
        return new Picture(name, bounds, bounds, SKRect.Empty, isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            SKCanvas canvas = recorder.BeginRecording(bounds);
            foreach (Picture picture in run)
                canvas.DrawPicture(picture.Vectors);
            return recorder.EndRecording();
        });
    }

    private enum Drift
    {
        None,
        Slide,
        Bob,
        Sway,
        Turn,
        Rise,
        Glow,
        Breathe,
    }

    private sealed class Layer
    {
        private readonly Drift drift;
        private readonly float amount;
        private readonly float period = 1;
        private readonly float phase;
        private readonly SKPoint pivot;

        public Layer(Picture picture)
        {
            Picture = picture;
            Depth = picture.Numbers("depth") is [float depth, ..] ? depth : GROUND_DEPTH;
            InFront = picture.Notes.ContainsKey("front");
            if (picture.Notes.TryGetValue("drift", out string? text))
            {
                string[] words = text.Split(' ');
                float Number(int i) => i < words.Length ? float.Parse(words[i], System.Globalization.CultureInfo.InvariantCulture) : 0;
                drift = Enum.Parse<Drift>(words[0], ignoreCase: true);
                (amount, period, phase) = (Number(1), Number(2), Number(3));
                pivot = picture.Numbers("at") is [float x, float y] ? new SKPoint(x, y) : default;
            }
        }

        public Layer(Picture picture, Layer like)
        {
            Picture = picture;
            Depth = like.Depth;
            InFront = like.InFront;
        }

        public Picture Picture { get; }
        public float Depth { get; }
        public bool InFront { get; }
        public bool IsStill => drift == Drift.None;

        public void Draw(SKCanvas canvas, double seconds, float sideways)
        {
            // After days a float would move in jerks; a share of a turn does not.
            double turns = (seconds / period) + phase;
            float u = (float)(turns - Math.Floor(turns));
            float s = MathF.Sin(2 * MathF.PI * u);
            float alpha = 1;
            int state = canvas.Save();
            canvas.Translate(sideways, 0);
            switch (drift)
            {
                case Drift.Slide:
                    canvas.Translate(amount * s, 0);
                    break;
                case Drift.Bob:
                    canvas.Translate(0, amount * s);
                    break;
                case Drift.Sway:
                    canvas.RotateDegrees(amount * s, pivot.X, pivot.Y);
                    break;
                case Drift.Turn:
                    canvas.RotateDegrees(amount * u, pivot.X, pivot.Y);
                    break;
                case Drift.Rise:
                    canvas.Translate(0, -amount * u);
                    alpha = MathF.Min(1, MathF.Min(5 * u, 2 - (2 * u)));
                    break;
                case Drift.Glow:
                    alpha = 1 - (amount * (0.5f - (0.5f * s)));
                    break;
                case Drift.Breathe:
                    canvas.Scale(1 + (amount * s), 1 + (amount * s), pivot.X, pivot.Y);
                    break;
            }

            Picture.Draw(canvas, SKColors.White, alpha);
            canvas.RestoreToCount(state);
        }
    }
}
