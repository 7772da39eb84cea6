/*
 * Holds attack speed, lessDamage and a cooldown, plus a chosen enemy that starts as null.
 */
namespace Simulation;

public class BuffDataHatred(float attackSpeed, double lessDamage, float cooldown) : BuffData
{
    public float attackSpeed = attackSpeed;
    public double lessDamage = lessDamage;
    public float cooldown = cooldown;
    public UnitHealthy? enemyChosen;
}
