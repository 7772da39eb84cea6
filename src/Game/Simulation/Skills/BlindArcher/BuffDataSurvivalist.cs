namespace Simulation;

public class BuffDataSurvivalist : BuffData
{
    public float missChanceDecrement;
}
