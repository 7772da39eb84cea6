namespace Simulation;

public class BuffEventChangeWeaponToTemp : BuffEvent
{
    public float durChange;
    public Weapon weapon;

    public override void Apply(Unit by, World world)
    {
        if (by is Hero hero)
            hero.ChangeWeaponToTemp(durChange, weapon);
    }
}
