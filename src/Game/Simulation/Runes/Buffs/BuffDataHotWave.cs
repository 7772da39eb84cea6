namespace Simulation;

/// <summary>Hits burn the enemies around.</summary>
public class BuffDataHotWave : BuffData
{
    public double percentage;
    /// <summary>The radius, squared.</summary>
    public float r2;

    public BuffDataHotWave(double percentage, float radius)
    {
        this.percentage = percentage;
        r2 = radius * radius;
        id = BuffIds.DamageArea1;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        IReadOnlyList<UnitHealthy> neighbours = target.GetAllies();
        for (int i = 0; i < neighbours.Count; i++)
        {
            // Each takes a hit of its own: the intake changes it.
            if (neighbours[i] != target && GameMath.AreInsideRangeXY(neighbours[i].pos, target.pos, r2))
                neighbours[i].TakeDamage(new Damage(damage.amount * percentage), null, 0);
        }
    }
}
