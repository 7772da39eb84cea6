/*
 * Names the pool an effect is drawn from and decides its sprite table.
 */
namespace Simulation;

public enum TrinketEffectGroup
{
    COMMON = 0,
    SPECIAL = 1,
    SECONDARY = 2,
}
