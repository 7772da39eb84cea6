namespace Simulation;

public class BuffDataLetThemCome : BuffData
{
    public float effectDur;
    public double damageAddPerEnemy;
}
