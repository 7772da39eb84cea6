/*
 * Holds an attack speed factor, zero until its creator sets it.
 */
namespace Simulation;

public class BuffDataAttackSpeedCounted : BuffData
{
    public float attackSpeedFactor;
}
