namespace Simulation;

public class BuffDataFrenzy : BuffData
{
    public float attackSpeed;
    public float duration;
}
