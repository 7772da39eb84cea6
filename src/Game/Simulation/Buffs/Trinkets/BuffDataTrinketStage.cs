/*
 * Gives BuffData a separate type without changing what it does.
 */
namespace Simulation;

public class BuffDataTrinketStage : BuffData
{
}
