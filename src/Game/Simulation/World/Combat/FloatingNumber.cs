namespace Simulation;

/// <summary>A number that grows over a unit, drifts and fades.</summary>
public abstract class FloatingNumber
{
    // The phases as shares of the lifetime.
    public const float R1 = 0.15f;
    public const float R2 = 0.6f;
    public const float R3 = 1f - R1 - R2;

    public Vector3 pos;
    public Vector3 startPos;
    public float startScale;
    public float scale;
    public float alpha = 1f;
    public float time;
    public float totTime;
    public float upOffsetY = 0.06f;
    public bool highlight;
    /// <summary>Written by the renderer when it first shows the number.</summary>
    public string? text;
    /// <summary>How far the renderer moved it away from those that were there before, in canvas units.</summary>
    public Vector2? shift;
    /// <summary>The renderer found no place for it beside greater ones.</summary>
    public bool isCrowdedOut;

    protected FloatingNumber(UnitHealthy unit, float jitterY)
    {
        startPos = unit.pos;
        startPos.Y += unit.GetHeight() + jitterY;
        startPos.X += GameMath.GetRandomFloat(-0.035f, 0.035f, GameMath.RandType.NoSeed);
        pos = startPos;
    }

    /// <summary>1 up, -1 down.</summary>
    protected abstract float Direction { get; }

    /// <summary>How far it has drifted when it begins to fade.</summary>
    protected abstract float FadeOffset { get; }

    /// <summary>The height at which it stays once it has grown.</summary>
    public float GetRestY() => startPos.Y + Direction * upOffsetY;

    /// <summary>Sets lifetime and size, after <see cref="highlight"/> is decided.</summary>
    public abstract void Initialize();

    public void Update(float dt)
    {
        time += dt;
        float ratio = time / totTime;
        if (ratio < R1)
        {
            float grown = ratio / R1;
            scale = grown * startScale;
            pos.Y = startPos.Y + Direction * grown * upOffsetY;
        }
        else if (ratio < R1 + R2)
        {
            scale = startScale;
            pos.Y = startPos.Y + Direction * (upOffsetY + (ratio - R1) / R2 * 0.03f);
        }
        else
        {
            float faded = (ratio - R1 - R2) / R3;
            pos.Y = startPos.Y + Direction * (upOffsetY + FadeOffset + faded * 0.05f);
            scale = (1f - 0.5f * faded) * startScale;
            alpha = 1f - faded;
        }
    }
}
