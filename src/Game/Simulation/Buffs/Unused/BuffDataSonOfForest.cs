/*
 * Raises the damage factor only while the active challenge's environment has the forest
 * background; it is checked on each call.
 */
namespace Simulation;

public class BuffDataSonOfForest : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.world.activeChallenge.activeEnv.bg == Environment.Bg.FOREST)
            totEffect.damageFactor += damageAdd;
    }
}
