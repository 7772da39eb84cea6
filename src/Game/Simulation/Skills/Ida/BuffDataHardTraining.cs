namespace Simulation;

public class BuffDataHardTraining : BuffData
{
    public float cooldownDecrease;
}
