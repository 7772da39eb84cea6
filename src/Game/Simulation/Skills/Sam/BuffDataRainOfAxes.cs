namespace Simulation;

/// <summary>Whatever the owner throws turns into an axe with a strength of its own.</summary>
public class BuffDataRainOfAxes : BuffData
{
    public double damageInTeamDps;

    public override void OnPreProjectile(Buff buff, Projectile projectile)
    {
        projectile.type = Projectile.Type.SAM_AXE;
        projectile.InitPath();
        if (projectile.damage != null)
            projectile.damage.amount = damageInTeamDps * buff.by.GetDpsTeam();
    }
}
