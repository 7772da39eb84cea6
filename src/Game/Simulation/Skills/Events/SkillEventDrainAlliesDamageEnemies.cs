namespace Simulation;

public class SkillEventDrainAlliesDamageEnemies : SkillEvent
{
    public double allyDamage;
    public double damagePerRatio;
    public double regardlessPerDamage;
    public DamageType damageType;
    public int attackIndex;
    public Vector3 projectileStartPointOffset;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
