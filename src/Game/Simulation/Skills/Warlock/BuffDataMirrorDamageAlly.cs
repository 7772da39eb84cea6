namespace Simulation;

public class BuffDataMirrorDamageAlly : BuffData
{
    public float mirrorChance;
    public double mirrorPercentage;
}
