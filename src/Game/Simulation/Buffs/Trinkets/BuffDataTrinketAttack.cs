/*
 * Adds nothing to BuffData, so its type alone tells it apart.
 */
namespace Simulation;

public class BuffDataTrinketAttack : BuffData
{
}
