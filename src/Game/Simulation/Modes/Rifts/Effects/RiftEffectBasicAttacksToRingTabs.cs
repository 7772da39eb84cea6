namespace Simulation;

/// <summary>Heroes do not strike; they tap the ring.</summary>
public class RiftEffectBasicAttacksToRingTabs : RiftEffect
{
    public override float difficultyFactor => -1f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_BASIC_ATTACKS_TO_RING_ATTACK");

    public override void OnPreAttack(Hero by, Damage newDamage, Projectile? projectile)
    {
        if (projectile != null)
        {
            projectile.discarded = true;
        }
        else
        {
            newDamage.amount = 0;
            newDamage.dontShow = true;
        }

        by.world.AddRingTap(by.GetMiddle());
    }
}
