namespace Simulation;

public class BuffDataWeaponLoad : BuffData
{
    public int weaponLoadAdd;
    public double damageAdd;
}
