/*
 * Waits for the end of an overheat, not its start, then gives the ring a separate crit buff that
 * runs on its own duration.
 */
namespace Simulation;

/// <summary>After an overheat hits are critical more often.</summary>
public class BuffDataExplosive : BuffData
{
    public float duration;
    public float chance;

    public BuffDataExplosive(float duration, float chance)
    {
        this.duration = duration;
        this.chance = chance;
        id = BuffIds.Explosive;
    }

    public override void OnOverheatFinished(Buff buff) =>
        buff.by.AddBuff(new BuffDataCritChance { id = BuffIds.CritChance0, dur = duration, critChanceAdd = chance }, 0, false);
}
