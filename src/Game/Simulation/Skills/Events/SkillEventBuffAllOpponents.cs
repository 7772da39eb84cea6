/*
 * Hands its buff to BuffTools.AddToOpponents, with the caster as reference.
 */
namespace Simulation;

public class SkillEventBuffAllOpponents : SkillEvent
{
    public BuffData buff;

    public override void Apply(Unit by) => BuffTools.AddToOpponents(by, buff);
}
