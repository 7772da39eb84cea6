/*
 * Carries a health threshold and a damage bonus as plain data.
 */
namespace Simulation;

public class BuffDataFullStomach : BuffData
{
    public double minHealthRatio;
    public double damageAdd;
}
