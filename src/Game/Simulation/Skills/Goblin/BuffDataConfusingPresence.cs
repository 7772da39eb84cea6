namespace Simulation;

public class BuffDataConfusingPresence : BuffData
{
    public float chance;
    public float slow;
    public float duration;
    public BuffDataAttackSpeed effect;
}
