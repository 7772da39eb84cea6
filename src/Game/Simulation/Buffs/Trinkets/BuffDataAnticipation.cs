/*
 * Holds an addition to the critical factor, with its duration and cooldown.
 */
namespace Simulation;

public class BuffDataAnticipation(double critFactorAdd, float duration, float cooldown) : BuffData
{
    public double critFactorAdd = critFactorAdd;
    public float duration = duration;
    public float cooldown = cooldown;
}
