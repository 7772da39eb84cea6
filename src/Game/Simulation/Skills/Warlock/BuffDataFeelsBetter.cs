namespace Simulation;

public class BuffDataFeelsBetter : BuffData
{
    public double shieldPercentage;
}
