using Engine.Drawing;
using SkiaSharp;

namespace Engine.Rigs;

/// <summary>
/// One figure: a kind in a look, posed at a time. It never plays by itself. Drawn around its feet, x right, y down,
/// in canvas units.
/// </summary>
public sealed class Rig
{
    private readonly Affine[] world;
    private readonly float[] alphas;
    private Skin skin;
    private ulong visible;
    private Animation? animation;
    private float frame;
    private bool hasLostBlade;

    public Rig(RigData data)
    {
        Data = data;
        world = new Affine[data.Joints.Length];
        alphas = new float[data.Joints.Length];
        skin = data.Skins[0];
        SetToSetupPose();
    }

    public RigData Data { get; }
    public Skin Skin => skin;
    public int SkinIndex => Array.IndexOf(Data.Skins, skin);

    /// <summary>Multiplies all colours; its alpha fades the whole figure.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    public bool FlipX { get; set; }

    public void SetSkin(int index) => skin = Data.Skins[index];

    public void SetSkin(string name)
    {
        if (Data.IsMissing)
            return;
        int index = Data.FindSkin(name);
        skin = index >= 0 ? Data.Skins[index] : throw new ArgumentException($"{Data.Name} has no skin \"{name}\".");
    }

    /// <summary>Has the pixels of this look made in the background, for who will soon be seen at that many pixels a canvas unit.</summary>
    public void Prepare(float scale)
    {
        foreach (byte j in skin.Order)
            skin.Pictures[j]?.RasterFor(scale / Data.Units);
    }

    /// <summary>Back to how the figure is drawn, without any animation.</summary>
    public void SetToSetupPose()
    {
        animation = null;
        Pose pose = Pose.Shared;
        pose.Turns.AsSpan(0, world.Length).Fill(Turn.Rest);
        Stand(pose, 0, 0, 0);
    }

    /// <summary>Poses the figure at a time in seconds; beyond the end it holds the last pose, or starts again if looped.</summary>
    public void Apply(Animation animation, float time, bool loop) => Apply(animation, time, loop, new Past());

    /// <summary>The same, with what happened to this figure before and beside the animation.</summary>
    public void Apply(Animation animation, float time, bool loop, in Past past)
    {
        this.animation = animation;
        frame = time * Animation.FRAMES_PER_SECOND;
        if (loop)
        {
            frame -= animation.Length * MathF.Floor(frame / animation.Length);
        }
        else
        {
            // A loop's own end would be its beginning again.
            frame = MathF.Min(frame, animation.Loop ? animation.Length - 0.001f : animation.Length);
        }

        Pose pose = Pose.Shared;
        pose.Set(Data, animation, frame, past, world);
        Stand(pose, pose.Swap, pose.Show, pose.Hide);
    }

    /// <summary>Where a joint's pivot is now, in canvas units from the feet.</summary>
    public SKPoint PointOf(string joint) => PointOf(Data.FindJoint(joint));

    /// <summary>Where a part is now, in canvas units from the feet.</summary>
    public SKPoint PointOf(in Part part) => PointOf(part.Joint);

    /// <summary>How a part is turned now, in degrees.</summary>
    public float DegreesOf(in Part part) => world[part.Joint].Degrees;

    /// <summary>Takes a part out of another figure of the same kind and shows nothing else, at a place in canvas units from the feet. Both last until the next pose.</summary>
    public void Take(in Part part, Rig from, float x, float y, float degrees, float size = 1)
    {
        animation = null;
        visible = from.visible & part.Pictures;
        from.visible &= ~part.Pictures;
        from.hasLostBlade |= part.Joint == Data.Tip?.Joint;
        for (ulong rest = visible; rest != 0; rest &= rest - 1)
        {
            int j = System.Numerics.BitOperations.TrailingZeroCount(rest) + 2;
            world[j] = Affine.Place(x * Data.Units, y * Data.Units, degrees, size, size);
            alphas[j] = from.alphas[j];
        }
    }

    /// <summary>Hides the trail until the next pose.</summary>
    public void DropTrail() => hasLostBlade = true;

    /// <summary>How far the present movement has taken the whole figure, in canvas units.</summary>
    public SKPoint Away => PointOf(Joint.ROOT);

    internal SKPoint PointOf(int joint) =>
        joint < 0 ? default : new SKPoint(world[joint].E / Data.Units * (FlipX ? -1 : 1), world[joint].F / Data.Units);

    /// <summary>The rectangle that the present pose fills, in canvas units from the feet.</summary>
    public SKRect Measure()
    {
        SKRect all = SKRect.Empty;
        var unit = SKMatrix.CreateScale(FlipX ? -1 / Data.Units : 1 / Data.Units, 1 / Data.Units);
        foreach (byte j in skin.Order)
        {
            if (IsVisible(j) && skin.Pictures[j] is { Bounds.IsEmpty: false } picture)
            {
                SKRect part = unit.PreConcat(world[j].ToMatrix()).MapRect(picture.Bounds);
                all = all.IsEmpty ? part : SKRect.Union(all, part);
            }
        }

        return all;
    }

    /// <summary>The contact shadow, in canvas units from the feet: as wide as the stance, smaller while the figure is in the air; empty for what does not stand.</summary>
    public SKRect Shadow
    {
        get
        {
            ref Affine root = ref world[Joint.ROOT];
            float size = MathF.Min(1, MathF.Abs((root.A * root.D) - (root.B * root.C)) * 4);
            float width = Data.Shadow / Data.Units * size / (1 + (MathF.Max(0, -root.F) / 160));
            float x = world[Data.Body].E / Data.Units * (FlipX ? -1 : 1);
            return new SKRect(x - width, width * -0.25f, x + width, width * 0.25f);
        }
    }

    /// <summary>Draws the contact shadow; it belongs below all figures.</summary>
    public void DrawShadow(SKCanvas canvas, SKPaint paint)
    {
        if (Data.Shadow != 0)
            canvas.DrawOval(Shadow, paint);
    }

    public void Draw(SKCanvas canvas)
    {
        if (Tint.Alpha == 0)
            return;
        SKMatrix start = canvas.TotalMatrix;
        int state = canvas.Save();
        SKColor colour = Tint;
        if (colour.Alpha < 255)
        {
            // As one picture, so that no part shows through another.
            using var layer = new SKPaint { Color = SKColors.White.WithAlpha(colour.Alpha) };
            canvas.SaveLayer(layer);
            colour = colour.WithAlpha(255);
        }

        float unit = 1 / Data.Units;
        SKMatrix figure = start.PreConcat(SKMatrix.CreateScale(FlipX ? -unit : unit, unit));
        float scale = Picture.Scale(figure);
        Trail? trail = animation == null || hasLostBlade ? null : Trail.At(Data, animation, frame);
        trail?.Draw(canvas, figure, world[Joint.GROUND], inFront: false);
        Picture?[] pictures = skin.Pictures;
        SKPaint? paint = Drawing.Tint.Paint(colour, 1);
        foreach (byte j in skin.Order)
        {
            if (!IsVisible(j) || pictures[j] is not { } picture || alphas[j] <= 0)
                continue;
            canvas.SetMatrix(figure.PreConcat(world[j].ToMatrix()));
            if (alphas[j] < 1)
            {
                picture.DrawAt(canvas, scale, Drawing.Tint.Paint(colour, alphas[j]));
                paint = Drawing.Tint.Paint(colour, 1);
            }
            else
            {
                picture.DrawAt(canvas, scale, paint);
            }
        }

        trail?.Draw(canvas, figure, world[Joint.GROUND], inFront: true);
        canvas.RestoreToCount(state);
    }

    internal bool IsVisible(int joint) => (visible >> (joint - 2) & 1) != 0;

    private void Stand(Pose pose, ulong swap, ulong show, ulong hide)
    {
        Joint[] joints = Data.Joints;
        pose.Place(Data, Data.All, world);
        hasLostBlade = false;
        ulong gone = 0;
        for (ulong rest = swap; rest != 0; rest &= rest - 1)
            gone |= 1ul << (joints[System.Numerics.BitOperations.TrailingZeroCount(rest) + 2].Slot - 2);
        visible = ((skin.Visible & ~gone) | swap | show) & ~hide;
        for (int j = 2; j < joints.Length; j++)
        {
            ref Turn turn = ref pose.Turns[joints[j].Slot];
            alphas[j] = turn.Alpha;
            Skin.Place place = skin.Places[j];
            if (place.X != joints[j].X || place.Y != joints[j].Y || place.Rest != joints[j].Rest)
            {
                world[j] = world[joints[j].Parent]
                    * Affine.Place(place.X + turn.X, place.Y + turn.Y, place.Rest + turn.Degrees, turn.ScaleX, turn.ScaleY);
            }
        }
    }
}
