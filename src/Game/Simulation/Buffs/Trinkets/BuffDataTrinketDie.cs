/*
 * Behaves exactly as BuffData does, under a type of its own.
 */
namespace Simulation;

public class BuffDataTrinketDie : BuffData
{
}
