/*
 * Inherits its whole behaviour from BuffData and serves as a distinct type.
 */
namespace Simulation;

public class BuffDataTrinketCastSpell : BuffData
{
}
