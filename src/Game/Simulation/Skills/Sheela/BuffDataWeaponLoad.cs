namespace Simulation;

public class BuffDataWeaponLoad : BuffData
{
    public int weaponLoadAdd;
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.weaponLoadAdd += weaponLoadAdd;
        totEffect.damageFactor += damageAdd;
    }
}
