namespace Simulation;

/// <summary>Hits every opponent with a copy of one damage: either all hits are critical or none.</summary>
public class BuffEventDamageAll : BuffEvent
{
    public double damageInDps;
    public double damageInTeamDps;
    public DamageType damageType;

    public override void Apply(Unit by, World world)
    {
        var damage = new Damage(BuffTools.GetDamageAmount(by, damageInDps, damageInTeamDps)) { type = damageType };
        BuffTools.RollCrit(by, damage);
        if (by is not Enemy)
            BuffTools.ScaleToSkill(world, damage);
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            world.DamageMain(by, opponents[i], damage.GetCopy());
    }
}
