/*
 * Holds an attack speed addition and two separate periods, ragePeriod and eventPeriod.
 */
namespace Simulation;

public class BuffDataRage(float attackSpeedAdd, float ragePeriod, float eventPeriod) : BuffData
{
    public float attackSpeedAdd = attackSpeedAdd;
    public float ragePeriod = ragePeriod;
    public float eventPeriod = eventPeriod;
}
