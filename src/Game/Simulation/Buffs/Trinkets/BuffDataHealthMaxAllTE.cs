/*
 * Holds an addition to the maximum health factor, zero until set.
 */
namespace Simulation;

public class BuffDataHealthMaxAllTE : BuffData
{
    public double healthMaxFactorAdd;
}
