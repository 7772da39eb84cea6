namespace Simulation;

public class BuffDataTracker : BuffData
{
    public float chestChanceAdd;
}
