namespace Simulation;

/// <summary>With every new wave, OutOfControl may be ready at once.</summary>
public class BuffDataForgetful : BuffData
{
    public float chance;

    public override void OnNewWave(Buff buff)
    {
        if (GameMath.Roll(chance) && buff.by is Hero owner)
            owner.ZeroSkillCooldown(typeof(SkillDataBaseOutOfControl));
    }
}
