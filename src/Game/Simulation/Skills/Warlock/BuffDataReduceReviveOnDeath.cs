namespace Simulation;

/// <summary>When the owner falls, the allies already down are back sooner.</summary>
public class BuffDataReduceReviveOnDeath : BuffData
{
    public float reduction;

    public override void OnDeathSelf(Buff buff)
    {
        IReadOnlyList<UnitHealthy> allies = buff.by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] == buff.by || allies[i].IsAlive())
                continue;
            allies[i].inStateTimeCounter += reduction;
            allies[i].AddVisualBuff(3f, VISUAL_BIT_OFFSET_REDUCE_REVIVE);
        }
    }
}
