namespace Simulation;

public class RiftEffectDyingHealsAllies : RiftEffect
{
    public double healRatio = 0.5;
    public float dur = 0.5f;

    public override float difficultyFactor => -0.25f;

    public override string GetDesc() => string.Format(LM.Get("RIFT_EFFECT_DYING_HEALS"), GameMath.GetPercentString(healRatio, false), GameMath.GetTimeInMilliSecondsString(dur));

    public override void OnDeathAny(Unit unit)
    {
        IReadOnlyList<UnitHealthy> allies = unit.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            var regeneration = new BuffDataHealthRegen { id = BuffIds.HealthRegen11, dur = dur, healthRegenAdd = healRatio / dur };
            regeneration.visuals |= BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN;
            allies[i].AddBuff(regeneration, 0, false);
        }
    }
}
