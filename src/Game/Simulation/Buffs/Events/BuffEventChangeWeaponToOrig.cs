namespace Simulation;

public class BuffEventChangeWeaponToOrig : BuffEvent
{
    public float durChange;

    public override void Apply(Unit by, World world)
    {
        if (by is Hero hero)
            hero.ChangeWeaponToOrig(durChange);
    }
}
