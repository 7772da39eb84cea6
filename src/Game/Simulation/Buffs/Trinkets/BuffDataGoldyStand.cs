/*
 * Holds an attack count and extra gold percentage; hitCounter starts at zero.
 */
namespace Simulation;

public class BuffDataGoldyStand(int attackCount, float extraGoldPercentage) : BuffData
{
    public int attackCount = attackCount;
    public float extraGoldPercentage = extraGoldPercentage;
    public int hitCounter;
}
