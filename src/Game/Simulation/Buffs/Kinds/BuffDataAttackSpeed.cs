namespace Simulation;

public class BuffDataAttackSpeed : BuffData
{
    public float attackSpeedAdd;
    public float reloadSpeedAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.attackSpeedAdd += attackSpeedAdd;
        totEffect.reloadSpeedAdd += reloadSpeedAdd;
    }
}
