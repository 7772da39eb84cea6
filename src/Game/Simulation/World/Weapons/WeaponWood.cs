namespace Simulation;

/// <summary>The plain melee cycle.</summary>
public class WeaponWood : Weapon
{
    protected override void Strike() => StrikeTarget();
}
