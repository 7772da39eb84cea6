/*
 * Carries no values of its own, only the id Spiritual.
 */
namespace Simulation;

public class BuffDataSpiritual : BuffData
{
    public BuffDataSpiritual()
    {
        id = BuffIds.Spiritual;
    }
}
