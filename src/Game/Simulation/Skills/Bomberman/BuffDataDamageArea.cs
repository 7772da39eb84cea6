namespace Simulation;

public class BuffDataDamageArea : BuffData
{
    public double damageAdd;
}
