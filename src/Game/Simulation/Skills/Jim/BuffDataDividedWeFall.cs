namespace Simulation;

/// <summary>When a hero falls, one that lives gets a shield: maybe the fallen one, if something saved it at once.</summary>
public class BuffDataDividedWeFall : BuffData
{
    public double shieldRatio;
    public float shieldDur;

    public override void OnDeathAlly(Buff buff, UnitHealthy dead)
    {
        Hero? chosen = buff.world.GetRandomAliveHero();
        if (chosen == null)
            return;
        chosen.GainShield(shieldRatio, shieldDur);
        chosen.AddVisualBuff(3f, VISUAL_BIT_OFFSET_SHIELD);
    }
}
