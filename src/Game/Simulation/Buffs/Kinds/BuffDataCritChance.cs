namespace Simulation;

public class BuffDataCritChance : BuffData
{
    public float critChanceAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.critChanceAdd += critChanceAdd;
}
