namespace Simulation;

public class BuffDataSkillShield(float skillCdAdd) : BuffData
{
    public float skillCdAdd = skillCdAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (BuffTools.HasShield(buff))
            totEffect.skillCoolFactor += skillCdAdd;
    }
}
