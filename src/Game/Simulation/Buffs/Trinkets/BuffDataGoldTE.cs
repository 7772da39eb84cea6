/*
 * Holds goldAdd, which stays zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataGoldTE : BuffData
{
    public double goldAdd;
}
