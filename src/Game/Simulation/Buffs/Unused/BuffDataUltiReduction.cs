/*
 * Shortens a Hero's ulti cooldown on each stats pass by a share of skill 0's maximum: 0.1 of 60
 * takes off 6.
 */
namespace Simulation;

public class BuffDataUltiReduction : BuffData
{
    public float reduction;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is Hero hero)
            hero.DecreaseUltiCooldown(reduction * hero.GetSkillCoolDownMax(0));
    }
}
