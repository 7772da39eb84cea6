namespace Simulation;

public class BuffDataFormerFriends : BuffData
{
    public BuffDataDamage effect;
    public float duration;
    public float reduction;
}
