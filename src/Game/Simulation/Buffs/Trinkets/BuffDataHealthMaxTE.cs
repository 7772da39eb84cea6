/*
 * Holds healthMaxFactorAdd, which no constructor takes, so initializers must supply it.
 */
namespace Simulation;

public class BuffDataHealthMaxTE : BuffData
{
    public double healthMaxFactorAdd;
}
