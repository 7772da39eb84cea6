namespace Simulation;

public class BuffDataFuelThemUp : BuffData
{
    public float cooldownDecrease;
}
