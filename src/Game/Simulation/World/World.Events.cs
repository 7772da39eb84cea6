namespace Simulation;

// In a rift its effects and charms hear what happens on the line; elsewhere nobody does.
public partial class World
{
    public void OnDeathAny(Unit unit)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.riftEffects.Count; i++)
            rift.riftEffects[i].OnDeathAny(unit);
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnDeathAny(unit);
    }

    /// <summary>An enemy has entered its stunned state.</summary>
    public void OnEnemyStunned(Enemy enemy)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnEnemyStunned(enemy);
        for (int i = 0; i < rift.riftEffects.Count; i++)
            rift.riftEffects[i].OnEnemyStunned(enemy, this);
    }

    public void OnSpellCast(Skill skill)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnAbilityCast(skill);
    }

    /// <summary>Told to every charm, the triggered one included.</summary>
    public void OnAnyCharmTriggered(CharmBuff charmBuff)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnAnyCharmTriggered(this, charmBuff);
    }

    public void OnUnitDodged(UnitHealthy dodger, Unit attacker, Damage damage)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnDodgeAny(dodger);
    }

    public void OnHeroRevived(Hero hero)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnHeroRevived(hero);
    }

    public void OnUnitShielded(UnitHealthy unitHealthy)
    {
        if (activeChallenge is not ChallengeRift rift || unitHealthy is not Hero hero)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnHeroShielded(hero);
    }

    public void OnUnitHealed(UnitHealthy unitHealthy, double ratioHealed)
    {
        if (activeChallenge is not ChallengeRift rift || unitHealthy is not Hero hero)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].OnHeroHealed(hero, ratioHealed);
    }

    public bool HasHeroInTeam(string id) => GetHero(id) != null;

    /// <summary>A living hero cheers.</summary>
    public void OnBossKilled()
    {
        Hero? hero = GetRandomAliveHero();
        if (hero != null)
            Say(hero.GetId(), new SoundVariedSimple(hero.soundVoCheer, 1f));
    }

    private void Say(string heroId, Sound voice) =>
        AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, heroId, true, 0f, voice));
}
