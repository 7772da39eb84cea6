namespace Simulation;

public class BuffDataDoubleMissile : BuffData
{
    public float chance;

    public override void OnPreProjectile(Buff buff, Projectile projectile)
    {
        if (!GameMath.Roll(chance))
            return;
        Projectile copy = projectile.GetCopy();
        copy.InitPath();
        // Straight into the world, past the owner's hooks: a copy is never doubled.
        buff.world.AddProjectile(copy);
    }
}
