namespace Simulation;

/// <summary>A damage number that floats up over a unit.</summary>
public class GlobalPastDamage(UnitHealthy damaged, Damage damage)
    : FloatingNumber(damaged, GameMath.GetRandomFloat(-0.01f, 0.01f, GameMath.RandType.NoSeed))
{
    public const float MAX_TIME = 0.6f;
    public const float CRIT_MAX_TIME = 0.9f;
    public const float HIGHLIGHT_MAX_TIME = 1.35f;
    public const float MIN_SCALE = 0.65f;
    public const float MAX_SCALE = 1f;

    public UnitHealthy damaged = damaged;
    public Damage damage = damage;

    protected override float Direction => 1f;

    protected override float FadeOffset => 0.025f;

    public override void Initialize()
    {
        totTime = highlight ? HIGHLIGHT_MAX_TIME
            : damage.isCrit || damage.isUltraCrit ? CRIT_MAX_TIME
            : MAX_TIME;
        // A fifth of the health is shown at full size; smaller hits are gone sooner.
        float share = (float)(damage.amount / damaged.GetHealthMax());
        startScale = Math.Min(share * (MAX_SCALE - MIN_SCALE) * 5f + MIN_SCALE, MAX_SCALE);
        totTime *= startScale;
    }
}
