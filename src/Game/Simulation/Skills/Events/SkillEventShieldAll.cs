namespace Simulation;

/// <summary>The share of the maximum health that every ally's shield gains.</summary>
public class SkillEventShieldAll : SkillEvent
{
    public double ratio;
    public float dur;

    public override void Apply(Unit by)
    {
        var shown = new BuffData { id = BuffIds.ShieldVis, dur = 3f, visuals = BuffData.VISUAL_BIT_OFFSET_SHIELD };
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            allies[i].GainShield(ratio, dur);
            allies[i].AddBuff(shown, 0, false);
            if (allies[i].IsAlive())
                by.world.OnSamShield();
        }
    }
}
