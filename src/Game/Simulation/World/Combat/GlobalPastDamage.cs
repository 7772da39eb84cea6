namespace Simulation;

/// <summary>A damage number that floats up over a unit.</summary>
public class GlobalPastDamage
{
    public const float MAX_TIME = 0.6f;
    public const float CRIT_MAX_TIME = 0.9f;
    public const float HIGHLIGHT_MAX_TIME = 1.35f;
    public const float MIN_SCALE = 0.65f;
    public const float MAX_SCALE = 1f;
    public const float R1 = 0.15f;
    public const float R2 = 0.6f;
    public const float R3 = 1f - R1 - R2;

    public UnitHealthy damaged;
    public Damage damage;
    public Vector3 pos;
    public Vector3 startPos;
    public float startScale;
    public float scale;
    public float alpha = 1f;
    public float time;
    public float totTime;
    public float upOffsetY = 0.06f;
    public bool highlight;

    public GlobalPastDamage(UnitHealthy damaged, Damage damage)
    {
        this.damaged = damaged;
        this.damage = damage;
        startPos = damaged.pos;
        startPos.Y += damaged.GetHeight() + GameMath.GetRandomFloat(-0.01f, 0.01f, GameMath.RandType.NoSeed);
        startPos.X += GameMath.GetRandomFloat(-0.035f, 0.035f, GameMath.RandType.NoSeed);
        pos = startPos;
    }

    public void Initialize()
    {
        totTime = highlight ? HIGHLIGHT_MAX_TIME
            : damage.isCrit || damage.isUltraCrit ? CRIT_MAX_TIME
            : MAX_TIME;
        float share = (float)(damage.amount / damaged.GetHealthMax());
        startScale = Math.Min(share * (MAX_SCALE - MIN_SCALE) * 5f + MIN_SCALE, MAX_SCALE);
        totTime *= startScale;
    }

    public void Update(float dt)
    {
        time += dt;
        float ratio = time / totTime;
        if (ratio < R1)
        {
            float grown = ratio / R1;
            scale = grown * startScale;
            pos.Y = startPos.Y + grown * upOffsetY;
        }
        else if (ratio < R1 + R2)
        {
            scale = startScale;
            pos.Y = startPos.Y + upOffsetY + (ratio - R1) / R2 * 0.03f;
        }
        else
        {
            float faded = (ratio - R1 - R2) / R3;
            pos.Y = startPos.Y + upOffsetY + 0.025f + faded * 0.05f;
            scale = (1f - 0.5f * faded) * startScale;
            alpha = 1f - faded;
        }
    }
}
