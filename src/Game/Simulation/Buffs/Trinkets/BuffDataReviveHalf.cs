/*
 * Holds a chance and a tryNow flag that starts out false.
 */
namespace Simulation;

public class BuffDataReviveHalf : BuffData
{
    public float chance;
    public bool tryNow;
}
