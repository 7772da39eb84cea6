/*
 * Holds a chance, a duration and a cooldown, copied from the constructor.
 */
namespace Simulation;

public class BuffDataAcrobacy(float chance, float duration, float cooldown) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public float cooldown = cooldown;
}
