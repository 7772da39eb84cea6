namespace Simulation;

public class BuffDataSwiftMoves : BuffData
{
    public float dodgeChanceAdd;
    public float critChanceAdd;
}
