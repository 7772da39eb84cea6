/*
 * Puts its buff on the caster when the event applies.
 */
namespace Simulation;

public class SkillEventBuffSelf : SkillEvent
{
    public BuffData buff;

    public override void Apply(Unit by) => by.AddBuff(buff, 0, false);
}
