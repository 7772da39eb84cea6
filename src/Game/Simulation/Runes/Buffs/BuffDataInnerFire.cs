/*
 * Answers the start of an overheat with a timed damage buff for the heroes of the world.
 */
namespace Simulation;

/// <summary>An overheat fires the heroes up.</summary>
public class BuffDataInnerFire : BuffData
{
    public double damageAdd;
    public float duration;

    public BuffDataInnerFire(double damageAdd, float duration)
    {
        this.damageAdd = damageAdd;
        this.duration = duration;
        id = BuffIds.InnerFire;
    }

    public override void OnOverheated(Buff buff)
    {
        // The heroes all receive this same object, so nothing that belongs to one hero may be kept
        // in it.
        var effect = new BuffDataDamage() { id = BuffIds.Damage8, dur = duration, visuals = VISUAL_BIT_OFFSET_DAMAGE_ADD, damageAdd = damageAdd };
        List<Hero> heroes = buff.world.heroes;
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].AddBuff(effect, 0, false);
    }
}
