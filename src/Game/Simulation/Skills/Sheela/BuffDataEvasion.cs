namespace Simulation;

public class BuffDataEvasion : BuffData
{
    public double healthRatioMax;
    public float dodgeChanceAdd;
}
