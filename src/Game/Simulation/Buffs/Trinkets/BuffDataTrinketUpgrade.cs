/*
 * Carries no settings of its own; BuffData supplies all its behaviour.
 */
namespace Simulation;

public class BuffDataTrinketUpgrade : BuffData
{
}
