/*
 * Distinguishes a buff by its type and relies on inherited members.
 */
namespace Simulation;

public class BuffDataTrinketTakeDamage : BuffData
{
}
