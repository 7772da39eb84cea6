/*
 * Holds a single cooldown decrease, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataUltiCooldownTE(float decreaseCooldown) : BuffData
{
    public float decreaseCooldown = decreaseCooldown;
}
