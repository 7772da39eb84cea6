namespace Simulation;

public class BuffDataBash : BuffData
{
    public float chance;
    public BuffDataStun effect;
    public double damageFactor;
    public bool bashJustHappened;
}
