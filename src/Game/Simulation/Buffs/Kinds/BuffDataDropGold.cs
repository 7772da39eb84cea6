namespace Simulation;

/// <summary>Given to enemies: they drop more gold.</summary>
public class BuffDataDropGold : BuffData
{
    public double dropGoldFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.dropGoldFactor += dropGoldFactorAdd;
}
