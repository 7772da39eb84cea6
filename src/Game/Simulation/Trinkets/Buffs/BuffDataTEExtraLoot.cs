namespace Simulation;

/// <summary>The loot drops right after the hit that killed, so the live value is enough.</summary>
public class BuffDataTEExtraLoot : BuffData
{
    public double goldFactor;

    public override void OnKilled(Buff buff, UnitHealthy killed) => killed.statCache.goldToDrop *= goldFactor;
}
