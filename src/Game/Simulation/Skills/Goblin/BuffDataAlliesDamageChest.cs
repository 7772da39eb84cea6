namespace Simulation;

/// <summary>From the owner's first hit on, the whole party is better at opening chests.</summary>
public class BuffDataAlliesDamageChest : BuffData
{
    public BuffDataDamageChest effect;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        List<Hero> heroes = buff.world.heroes;
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].AddBuff(effect, 0, false);
    }
}
