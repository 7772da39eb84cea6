namespace Simulation;

/// <summary>While a hero carries one, its weapon does not heat up.</summary>
public class BuffDataWeaponAntiHeat : BuffData
{
    public BuffDataWeaponAntiHeat() => isStackable = true;
}
