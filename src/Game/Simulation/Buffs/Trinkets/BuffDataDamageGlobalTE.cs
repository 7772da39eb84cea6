/*
 * Holds damageAdd, which stays zero until the creator fills it in.
 */
namespace Simulation;

public class BuffDataDamageGlobalTE : BuffData
{
    public double damageAdd;
}
