/*
 * Holds a ratio of hero damage, zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataDamageTETotemByHero : BuffData
{
    public double heroDamageRatio;
}
