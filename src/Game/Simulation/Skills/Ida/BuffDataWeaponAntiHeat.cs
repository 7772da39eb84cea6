namespace Simulation;

public class BuffDataWeaponAntiHeat : BuffData
{
}
