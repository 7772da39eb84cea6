/*
 * Fires a projectile when the owner overheats, with damage scaled from the owner's DPS at that
 * moment.
 */
namespace Simulation;

public class BuffDataEnragedSpirit : BuffData
{
    public Projectile projectile;
    public double damageInDps;

    public override void OnOverheated(Buff buff)
    {
        // Working on a copy keeps this shot's owner and damage off the configured template.
        Projectile shot = projectile.GetCopy();
        shot.by = buff.by;
        shot.damage = new Damage(damageInDps * buff.by.GetDps());
        shot.InitPath();
        buff.by.AddProjectile(shot);
    }
}
