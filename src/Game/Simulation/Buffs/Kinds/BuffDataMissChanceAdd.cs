namespace Simulation;

/// <summary>Given to enemies: they miss more.</summary>
public class BuffDataMissChanceAdd : BuffData
{
    public float missChanceAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.missChanceAdd += missChanceAdd;
}
