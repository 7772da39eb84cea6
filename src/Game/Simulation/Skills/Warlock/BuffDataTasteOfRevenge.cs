namespace Simulation;

public class BuffDataTasteOfRevenge : BuffData
{
    public float addTime;
    public float damageIncrease;
    public float timeMax;
}
