namespace Simulation;

public partial class World
{
    // Damage numbers in one burst before a new highest one is emphasised.
    private const int BURST_BEFORE_HIGHLIGHT = 10;

    /// <summary>The one road of a hit: spread, hooks, the target's intake, hooks.</summary>
    public void DamageMain(Unit? damager, UnitHealthy damaged, Damage damage)
    {
        // What was on its way to somebody who has been taken off the line finds nobody.
        if (damaged.IsAlive() && !damaged.IsOnWorld())
            return;
        // Casts and blasts go on behind the result, but must cost nobody's life there.
        if (damaged is Hero && IsDecided())
            return;
        if (!damage.isExact && double.IsFinite(damage.amount))
            damage.amount = GameMath.GetRandomDouble(0.85 * damage.amount, 1.15 * damage.amount, GameMath.RandType.NoSeed);
        // Who returns a blocked hit deals one that nobody has blocked yet.
        damage.blockFactor = 0;

        var rift = activeChallenge as ChallengeRift;
        if (rift != null)
        {
            for (int i = 0; i < rift.riftEffects.Count; i++)
                rift.riftEffects[i].OnPreDamage(this, damager, damaged, damage);
            for (int i = 0; i < rift.charmBuffs.Count; i++)
                rift.charmBuffs[i].OnPreDamage(damager, damaged, damage);
        }
        damager?.OnPreDamage(damaged, damage);
        damaged.TakeDamage(damage, damager, 0);
        if (rift != null)
        {
            for (int i = 0; i < rift.riftEffects.Count; i++)
                rift.riftEffects[i].OnPostDamage(this, damager, damaged, damage);
            for (int i = 0; i < rift.charmBuffs.Count; i++)
                rift.charmBuffs[i].OnPostDamage(damager, damaged, damage);
        }
        damager?.OnPostDamage(damaged, damage);
    }

    public void DamageFuture(Unit? damager, UnitHealthy damaged, Damage damage, float time) =>
        futureDamages.Add(new FutureDamage(damager, damaged, damage, time));

    public void AddPastDamage(GlobalPastDamage pastDamage)
    {
        pastDamageTimer = 1f;
        numPastDamages++;
        double amount = pastDamage.damage.amount;
        if (!double.IsPositiveInfinity(amount) && amount > 10 && amount > highestDamageBefore)
        {
            highestDamageBefore = amount;
            if (numPastDamages > BURST_BEFORE_HIGHLIGHT)
                pastDamage.highlight = true;
        }
        pastDamage.Initialize();
        pastDamages.Enqueue(pastDamage);
    }

    public void AddPastDamage(GlobalPastHeal pastHeal)
    {
        pastHeal.Initialize();
        pastHeals.Enqueue(pastHeal);
    }

    /// <summary>Before every hero attack; in a rift its effects may change it.</summary>
    public void OnPreAttack(Hero by, Damage newDamage, Projectile? projectile)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.riftEffects.Count; i++)
            rift.riftEffects[i].OnPreAttack(by, newDamage, projectile);
    }

    public void OnWeaponUsed(Hero by)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnWeaponUsed(by);
    }
}
