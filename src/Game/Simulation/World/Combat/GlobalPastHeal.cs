/*
 * Picks the lifetime and starting scale of a heal number. Only the highlight flag changes the
 * lifetime, and the scale is fixed, so the healed amount affects neither.
 */
namespace Simulation;

/// <summary>A heal number that floats down over a unit.</summary>
public class GlobalPastHeal(UnitHealthy healed, double heal) : FloatingNumber(healed, 0f)
{
    public const float MAX_TIME = 1f;
    public const float HIGHLIGHT_MAX_TIME = 1.35f;
    public const float MIN_SCALE = 0.85f;
    public const float MAX_SCALE = 1.4f;

    public UnitHealthy healed = healed;
    public double heal = heal;
    public bool isPercent;

    protected override float Direction => -1f;

    protected override float FadeOffset => 0.03f;

    public override void Initialize()
    {
        totTime = highlight ? HIGHLIGHT_MAX_TIME : MAX_TIME;
        startScale = MIN_SCALE;
    }
}
