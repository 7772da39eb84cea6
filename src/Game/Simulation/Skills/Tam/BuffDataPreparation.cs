namespace Simulation;

/// <summary>The party takes less damage from the arrival of a boss, at most until the next wave.</summary>
public class BuffDataPreparation : BuffData
{
    public double damageTakenFactor;
    public bool addedBuff;
    public BuffDataDefense effect;

    public BuffDataPreparation(float duration, double damageTakenFactor)
    {
        this.damageTakenFactor = damageTakenFactor;
        effect = new BuffDataDefense
        {
            id = BuffIds.Defense7,
            dur = duration,
            lifeCounter = 1,
            damageTakenFactor = damageTakenFactor,
        };
    }

    public override void OnNewEnemies(Buff buff)
    {
        if (buff.world.activeChallenge is not ChallengeStandard challenge)
            return;
        List<Hero> heroes = buff.world.heroes;
        if (ChallengeStandard.IsBossWave(challenge.GetTotWave()))
        {
            for (int i = 0; i < heroes.Count; i++)
                heroes[i].AddBuff(effect, 0, false);
            addedBuff = true;
        }
        else if (addedBuff)
        {
            for (int i = 0; i < heroes.Count; i++)
                EndEffect(heroes[i]);
            addedBuff = false;
        }
    }

    private void EndEffect(Hero hero)
    {
        for (int i = 0; i < hero.buffs.Count; i++)
        {
            if (hero.buffs[i].HasSameId(effect))
            {
                hero.buffs[i].DecreaseLifeCounter();
                return;
            }
        }
    }
}
