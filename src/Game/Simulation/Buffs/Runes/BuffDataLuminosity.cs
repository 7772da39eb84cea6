/*
 * Pairs a reduction with a cap, both set at construction, under the id Luminosity.
 */
namespace Simulation;

public class BuffDataLuminosity : BuffData
{
    public double reduction;
    public double cap;

    public BuffDataLuminosity(double reduction, double cap)
    {
        this.reduction = reduction;
        this.cap = cap;
        id = BuffIds.Luminosity;
    }
}
