namespace Simulation;

/// <summary>A hero's skill charges the next shower at once.</summary>
public class BuffDataSpiritual : BuffData
{
    public BuffDataSpiritual()
    {
        id = BuffIds.Spiritual;
    }

    public override void OnCastSpellAlly(Buff buff, Unit ally, Skill skill) => (buff.by as TotemEarth)?.RechargeMeteorShower();
}
