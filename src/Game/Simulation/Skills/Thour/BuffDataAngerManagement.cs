namespace Simulation;

/// <summary>Every kill lengthens the rage; Anger forgets the count when it starts.</summary>
public class BuffDataAngerManagement : BuffData
{
    public float durInc;
    public float durMax;

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (durMax <= durInc * buff.genericCounter)
            return;
        buff.IncreaseGenericCounter();
        buff.by.IncrementDurationOfBuff(typeof(BuffDataAnger), durInc);
    }
}
