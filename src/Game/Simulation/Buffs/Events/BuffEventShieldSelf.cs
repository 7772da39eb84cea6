namespace Simulation;

public class BuffEventShieldSelf : BuffEvent
{
    public double ratio;
    public float dur;

    public override void Apply(Unit by, World world)
    {
        if (by is UnitHealthy caster)
            caster.GainShield(ratio, dur);
    }
}
