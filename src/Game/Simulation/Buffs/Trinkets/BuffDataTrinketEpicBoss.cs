/*
 * Acts as a marker type with no members beyond those inherited.
 */
namespace Simulation;

public class BuffDataTrinketEpicBoss : BuffData
{
}
