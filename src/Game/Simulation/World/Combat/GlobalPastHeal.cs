namespace Simulation;

/// <summary>A heal number that floats down over a unit.</summary>
public class GlobalPastHeal
{
    public const float MAX_TIME = 1f;
    public const float HIGHLIGHT_MAX_TIME = 1.35f;
    public const float MIN_SCALE = 0.85f;
    public const float MAX_SCALE = 1.4f;
    public const float R1 = 0.15f;
    public const float R2 = 0.6f;
    public const float R3 = 1f - R1 - R2;

    public UnitHealthy healed;
    public double heal;
    public bool isPercent;
    public Vector3 pos;
    public Vector3 startPos;
    public float startScale;
    public float scale;
    public float alpha = 1f;
    public float time;
    public float totTime;
    public float upOffsetY = 0.06f;
    public bool highlight;

    public GlobalPastHeal(UnitHealthy healed, double heal)
    {
        this.healed = healed;
        this.heal = heal;
        startPos = healed.pos;
        startPos.Y += healed.GetHeight();
        startPos.X += GameMath.GetRandomFloat(-0.035f, 0.035f, GameMath.RandType.NoSeed);
        pos = startPos;
    }

    public void Initialize()
    {
        totTime = highlight ? HIGHLIGHT_MAX_TIME : MAX_TIME;
        startScale = MIN_SCALE;
    }

    public void Update(float dt)
    {
        time += dt;
        float ratio = time / totTime;
        if (ratio < R1)
        {
            float grown = ratio / R1;
            scale = grown * startScale;
            pos.Y = startPos.Y - grown * upOffsetY;
        }
        else if (ratio < R1 + R2)
        {
            scale = startScale;
            pos.Y = startPos.Y - upOffsetY - (ratio - R1) / R2 * 0.03f;
        }
        else
        {
            float faded = (ratio - R1 - R2) / R3;
            pos.Y = startPos.Y - upOffsetY - 0.03f - faded * 0.05f;
            scale = (1f - 0.5f * faded) * startScale;
            alpha = 1f - faded;
        }
    }
}
