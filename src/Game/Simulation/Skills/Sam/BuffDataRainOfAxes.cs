namespace Simulation;

public class BuffDataRainOfAxes : BuffData
{
    public double damageInTeamDps;
}
