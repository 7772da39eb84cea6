namespace Simulation;

/// <summary>Hands a share of some hits to another hero; a shared hit is never shared again.</summary>
public class BuffDataMirrorDamageAlly : BuffData
{
    public float mirrorChance;
    public double mirrorPercentage;

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (!GameMath.Roll(mirrorChance) || damage.isMirrored || damage.amount <= 0)
            return;
        Hero? chosen = buff.world.GetRandomAliveHeroExcluding(buff.by);
        if (chosen == null)
            return;
        Damage share = damage.GetCopy();
        share.isMirrored = true;
        damage.isMirrored = true;
        share.amount *= mirrorPercentage;
        damage.amount *= 1.0 - mirrorPercentage;
        chosen.TakeDamage(share, attacker, 0);
        if (buff.by.GetId() == HeroIds.WARLOCK)
            buff.world.OnWarlockRedirectDamage();
    }
}
