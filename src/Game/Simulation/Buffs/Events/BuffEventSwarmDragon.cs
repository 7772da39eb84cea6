namespace Simulation;

public class BuffEventSwarmDragon : BuffEvent
{
    public double damageMul;

    public override void Apply(Unit by, World world)
    {
        var damage = new Damage(by.GetDamage() * damageMul) { type = DamageType.SKILL };
        BuffTools.RollCrit(by, damage);
        world.swarmDragons.Add(new SwarmDragon
        {
            rotationSpeed = 4f,
            speed = 1.6f,
            by = by,
            pos = by.pos + new Vector3(-0.04f, 0.22f, 0),
            damage = damage,
        });
    }
}
