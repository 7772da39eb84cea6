namespace Simulation;

public class BuffDataAbundance : BuffData
{
    public float cdDur;
    public float twDur;
    public float timer;

    public BuffDataAbundance(float cdDur, float twDur)
    {
        this.cdDur = cdDur;
        this.twDur = twDur;
        id = BuffIds.AddTimeWarp0;
    }
}
