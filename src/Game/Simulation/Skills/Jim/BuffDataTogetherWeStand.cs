namespace Simulation;

/// <summary>While nobody of the party is down, everybody takes less damage.</summary>
public class BuffDataTogetherWeStand : BuffData
{
    public double damageTakenFactor;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff)
    {
        IReadOnlyList<UnitHealthy> allies = buff.by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (!allies[i].IsAlive())
                return;
        }
        totEffect.heroDamageTakenFactor *= damageTakenFactor;
    }
}
