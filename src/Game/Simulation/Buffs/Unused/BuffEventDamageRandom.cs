/*
 * Hits one random unit of the opposing side for damage worked out from the caster's own DPS and
 * its team's DPS.
 */
namespace Simulation;

public class BuffEventDamageRandom : BuffEvent
{
    public double damageInDps;
    public double damageInTeamDps;

    public override void Apply(Unit by, World world)
    {
        var damage = new Damage(BuffTools.GetDamageAmount(by, damageInDps, damageInTeamDps));
        UnitHealthy? target;
        if (by is Enemy)
        {
            target = world.GetRandomHero();
        }
        else
        {
            // Skill scaling is for casters that are not enemies, and it must change the damage
            // object before DamageMain uses it.
            BuffTools.ScaleToSkill(world, damage);
            target = world.GetRandomEnemy();
        }

        // With nobody to pick, the event ends without dealing damage.
        if (target != null)
            world.DamageMain(by, target, damage);
    }
}
