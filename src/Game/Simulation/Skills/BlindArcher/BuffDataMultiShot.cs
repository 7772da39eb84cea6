namespace Simulation;

public class BuffDataMultiShot : BuffData
{
    public float chance;

    public override void OnPreProjectile(Buff buff, Projectile projectile)
    {
        if (!GameMath.Roll(chance))
            return;
        IReadOnlyList<UnitHealthy> opponents = buff.by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
        {
            if (opponents[i] == projectile.target)
                continue;
            Projectile copy = projectile.GetCopy();
            copy.target = opponents[i];
            copy.InitPath();
            // Straight into the world, past the owner's hooks: a copy is never multiplied.
            buff.world.AddProjectile(copy);
        }
    }
}
