namespace Simulation;

/// <summary>CommonAffinities cools down faster while the player leaves the totem alone.</summary>
public class BuffDataAccelerateCommonAffinities : BuffData
{
    public float idleDur;
    public float speedupPercentage;
    public float lastTime;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is not Hero owner)
            return;
        int index = owner.GetSkillCooldownIndex(typeof(SkillDataBaseCommonAffinities));
        if (index == -1)
            return;
        float cooled = lastTime - owner.skillCooldowns[index];
        if (cooled > 0f && buff.world.noRingTabDur >= idleDur && buff.world.autoTapTimeLeft <= 0f)
            owner.DecreaseSkillCooldown(typeof(SkillDataBaseCommonAffinities), cooled * speedupPercentage);
        lastTime = owner.skillCooldowns[index];
    }
}
