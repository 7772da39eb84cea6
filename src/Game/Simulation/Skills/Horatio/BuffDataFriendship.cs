namespace Simulation;

/// <summary>More damage for every other hero on its feet.</summary>
public class BuffDataFriendship : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageFactor += damageAdd * buff.world.GetNumHeroesAliveExcluding(buff.by);
}
