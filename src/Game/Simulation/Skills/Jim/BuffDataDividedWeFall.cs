namespace Simulation;

/// <summary>When a hero falls, another one gets a shield.</summary>
public class BuffDataDividedWeFall : BuffData
{
    public double shieldRatio;
    public float shieldDur;

    public override void OnDeathAlly(Buff buff, UnitHealthy dead)
    {
        Hero? chosen = buff.world.GetRandomAliveHeroExcluding(dead);
        if (chosen == null)
            return;
        chosen.GainShield(shieldRatio, shieldDur);
        chosen.AddVisualBuff(3f, VISUAL_BIT_OFFSET_SHIELD);
    }
}
