/*
 * Adds effect to buff.by when the OnCastSpellSelf hook reports a cast.
 */
namespace Simulation;

public class BuffDataCraziness : BuffData
{
    public BuffDataCritChance effect;

    public override void OnCastSpellSelf(Buff buff, Skill skill) => buff.by.AddBuff(effect, 0, false);
}
