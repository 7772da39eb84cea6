using System.Numerics;
using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Particles;

/// <summary>Many small pictures that are thrown out, fly and fade. They live in the node's own units, y up.</summary>
public class ParticleSystem : Graphic, IFrameStep
{
    private Particle[] particles = new Particle[100];
    private SKRect[] cuts = [];
    private SKRotationScaleMatrix[] places = [];
    private SKColor[] colors = [];
    private Burst[] bursts = [];
    private float clock;
    private float due;
    private bool emits = true;

    public ParticleSystem(Picture picture) => Picture = picture;

    public ParticleSystem(string name) : this(Pictures.Get(name)) { }

    public Picture Picture { get; set; }

    /// <summary>Whether new particles come; live ones fly on. Switching it on begins the bursts anew.</summary>
    public bool Emits
    {
        get => emits;
        set
        {
            if (emits == value)
                return;
            emits = value;
            clock = due = 0;
        }
    }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    public Burst[] Bursts
    {
        get => bursts;
        set
        {
            bursts = value;
            clock = 0;
        }
    }

    public int MaxCount
    {
        get => particles.Length;
        set
        {
            Array.Resize(ref particles, value);
            Count = Math.Min(Count, value);
        }
    }

    public Between Lifetime { get; set; } = 1;
    public Between Speed { get; set; } = 100;

    /// <summary>Directions in degrees, counter-clockwise from the right.</summary>
    public Between Direction { get; set; } = new(0, 360);

    /// <summary>Shares of the picture's own size.</summary>
    public Between ParticleSize { get; set; } = 1;
    public Between StartRotation { get; set; } = 0;
    public Between Spin { get; set; } = 0;
    public Vector2 Gravity { get; set; }

    /// <summary>What is left of the speed after a second.</summary>
    public float Drag { get; set; } = 1;

    /// <summary>Colours to choose from at random.</summary>
    public Color[] Palette { get; set; } = [Color.White];

    /// <summary>Size and opacity over the life, from 0 to 1.</summary>
    public Curve? SizeOverLife { get; set; }
    public Curve AlphaOverLife { get; set; } = new((0, 1), (0.6f, 1), (1, 0));

    public int Count { get; private set; }

    /// <summary>The live particles; they may be moved and changed.</summary>
    public Span<Particle> Live => particles.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <summary>Throws out particles now. They start within the node's rectangle.</summary>
    public void Emit(int count)
    {
        for (count = Math.Min(count, particles.Length - Count); count > 0; count--)
        {
            (float sin, float cos) = MathF.SinCos(Direction.Pick() * (MathF.PI / 180));
            float life = MathF.Max(0.01f, Lifetime.Pick());
            particles[Count++] = new Particle
            {
                Position = (new Vector2(Random.Shared.NextSingle(), Random.Shared.NextSingle()) - Pivot) * Size,
                Velocity = new Vector2(cos, sin) * Speed.Pick(),
                Rotation = StartRotation.Pick(),
                Spin = Spin.Pick(),
                Size = ParticleSize.Pick(),
                StartLifetime = life,
                RemainingLifetime = life,
                Color = Palette[Random.Shared.Next(Palette.Length)],
            };
        }
    }

    void IFrameStep.Step(float dt)
    {
        if (emits)
            EmitDue(dt);
        float drag = Drag == 1 ? 1 : MathF.Pow(Drag, dt);
        for (int i = Count - 1; i >= 0; i--)
        {
            ref Particle particle = ref particles[i];
            particle.RemainingLifetime -= dt;
            if (particle.RemainingLifetime <= 0)
            {
                particle = particles[--Count];
                continue;
            }
            particle.Velocity = particle.Velocity * drag + Gravity * dt;
            particle.Position += particle.Velocity * dt;
            particle.Rotation += particle.Spin * dt;
        }
    }

    protected override bool Draws => Count > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (Picture.RasterFor(Picture.Scale(canvas.TotalMatrix) * ParticleSize.Max) is not { } raster)
            return;
        if (places.Length != particles.Length)
        {
            cuts = new SKRect[particles.Length];
            places = new SKRotationScaleMatrix[particles.Length];
            colors = new SKColor[particles.Length];
        }
        var whole = SKRect.Create(raster.Image.Width, raster.Image.Height);
        (float pivotX, float pivotY) = (-raster.Place.Left * raster.Scale, -raster.Place.Top * raster.Scale);
        for (int i = 0; i < places.Length; i++)
        {
            if (i >= Count)
            {
                places[i] = default;
                continue;
            }
            ref Particle particle = ref particles[i];
            float age = 1 - particle.RemainingLifetime / particle.StartLifetime;
            float size = particle.Size * (SizeOverLife?.At(age) ?? 1) / raster.Scale;
            Color color = particle.Color * Color;
            cuts[i] = whole;
            places[i] = SKRotationScaleMatrix.CreateDegrees(size, -particle.Rotation, particle.Position.X, -particle.Position.Y, pivotX, pivotY);
            colors[i] = (color with { A = color.A * alpha * AlphaOverLife.At(age) }).ToSkia();
        }
        canvas.DrawAtlas(raster.Image, cuts, places, colors, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), null);
    }

    protected override void OnCopied()
    {
        particles = new Particle[particles.Length];
        places = [];
        Count = 0;
    }

    private void EmitDue(float dt)
    {
        due += Rate * dt;
        if (due >= 1)
        {
            Emit((int)due);
            due -= (int)due;
        }
        float now = clock + dt;
        foreach (Burst burst in bursts)
        {
            // All repeats whose time lies in this frame; the first one may lie at 0.
            int first = clock < burst.Time || clock == 0 ? 0 : (int)MathF.Floor((clock - burst.Time) / burst.Interval) + 1;
            for (int cycle = first; (burst.Cycles == 0 || cycle < burst.Cycles) && burst.Time + cycle * burst.Interval <= now; cycle++)
                Emit(Random.Shared.Next(burst.Min, burst.Max + 1));
        }
        clock = now;
    }
}
