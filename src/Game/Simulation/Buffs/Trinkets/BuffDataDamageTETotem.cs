/*
 * Holds damageAdd as a plain field, zero unless assigned after construction.
 */
namespace Simulation;

public class BuffDataDamageTETotem : BuffData
{
    public double damageAdd;
}
