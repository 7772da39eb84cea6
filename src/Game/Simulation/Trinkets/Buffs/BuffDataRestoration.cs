namespace Simulation;

public class BuffDataRestoration(double healthRegen, float cooldown) : BuffData
{
    private const float DURATION = 3f;

    public double healthRegen = healthRegen;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (!genericFlag)
            return;
        genericFlag = false;
        timerVisual = 1f;
        var regeneration = new BuffDataHealthRegen()
        {
            id = BuffIds.HealthRegen7,
            isStackable = true,
            visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN,
            dur = DURATION,
            healthRegenAdd = healthRegen / DURATION,
        };
        IReadOnlyList<UnitHealthy> allies = buff.by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != buff.by && allies[i].IsAlive())
                allies[i].AddBuff(regeneration, 0, true);
        }
    }
}
