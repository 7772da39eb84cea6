namespace Simulation;

/// <summary>Every few hits in a row heal the owner.</summary>
public class BuffDataHealOnConsHit : BuffData
{
    public int consCount;
    public double healRatio;
    public int counter;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        counter++;
        if (counter < consCount)
            return;
        counter = 0;
        if (buff.by is not UnitHealthy owner || !owner.IsAlive())
            return;
        // It heals nothing itself: it shows that a heal takes place.
        owner.AddBuff(new BuffDataHealthRegen { dur = 0.8f, visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN }, 0, false);
        owner.Heal(healRatio);
        buff.world.OnLiaStealHealth();
    }

    /// <summary>The missed shot still arrives and then counts once.</summary>
    public override void OnMissed(Buff buff, UnitHealthy? target, Damage damage) => counter = -1;
}
