namespace Simulation;

public class BuffDataFriendship : BuffData
{
    public double damageAdd;
}
