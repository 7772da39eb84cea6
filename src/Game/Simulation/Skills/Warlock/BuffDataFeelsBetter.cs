namespace Simulation;

/// <summary>The owner gains a shield whenever another hero gets up again.</summary>
public class BuffDataFeelsBetter : BuffData
{
    public double shieldPercentage;

    public override void OnReviveAlly(Buff buff, UnitHealthy revived)
    {
        if (buff.by is not UnitHealthy owner)
            return;
        owner.GainShield(shieldPercentage, 1000f);
        owner.AddVisualBuff(3f, VISUAL_BIT_OFFSET_SHIELD);
    }
}
