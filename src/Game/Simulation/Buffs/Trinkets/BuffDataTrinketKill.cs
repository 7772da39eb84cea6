/*
 * Marks a buff by type only, with no data added here.
 */
namespace Simulation;

public class BuffDataTrinketKill : BuffData
{
}
