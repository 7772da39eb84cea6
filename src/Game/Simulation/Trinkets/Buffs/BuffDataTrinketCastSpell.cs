namespace Simulation;

public class BuffDataTrinketCastSpell : BuffData
{
    public override void OnCastSpellSelf(Buff buff, Skill skill) => TrinketProgress.Count(buff);
}
