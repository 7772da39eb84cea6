namespace Simulation;

public class BuffDataParanoia : BuffData
{
    public float coolDownDecrease;
}
