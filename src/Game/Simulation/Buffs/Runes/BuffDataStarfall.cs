/*
 * Holds a heal amount, a duration and a projectile that stays null until assigned, under the id
 * Starfall.
 */
namespace Simulation;

public class BuffDataStarfall : BuffData
{
    public double healAmount;
    public float duration;
    public Projectile? projectile;

    public BuffDataStarfall(double healAmount, float duration)
    {
        this.healAmount = healAmount;
        this.duration = duration;
        id = BuffIds.Starfall;
    }
}
