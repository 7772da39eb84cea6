/*
 * Declares no state or overrides; only the type separates it from BuffData.
 */
namespace Simulation;

public class BuffDataTrinketCritAttack : BuffData
{
}
