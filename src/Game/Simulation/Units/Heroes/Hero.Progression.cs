namespace Simulation;

/// <summary>Levels, experience, the price of an upgrade, and evolution.</summary>
public partial class Hero
{
    private const double COST_BASE = 10;

    /// <summary>The number that all stats grow with: one more for each upgrade, and a jump at each new level.</summary>
    public int GetProgress(int level, int xp) => xp + levelJumps[Math.Min(level, levelJumps.Length - 1)];

    public int GetNextProgress(int level, int xp) =>
        CompletesLevel(level, xp) ? GetProgress(level + 1, 0) : GetProgress(level, xp + 1);

    private static bool CompletesLevel(int level, int xp) => xp + 1 == HeroDataBase.LEVEL_XPS[level];

    public int GetXpNeedForNextLevel() => world.GetRequiredXpToLevelHero(level);

    public int GetLevel() => level;

    public int GetXp() => xp;

    public void SetLevel(int level) => this.level = level;

    public void SetXp(int xp) => this.xp = xp;

    public void SetLevel(int newLevel, int newXp)
    {
        level = newLevel;
        xp = newXp;
        Refresh();
    }

    public void UpdateData() => data.SetProgress(GetProgress(level, xp), level);

    public void Refresh()
    {
        UpdateData();
        RefreshAllSkills();
    }

    public void RefreshAllSkills()
    {
        UpdateSkillTreeProgress();
        RefreshSkillsAccordingToProgress();
    }

    public void OnGearsChanged() => RefreshAllSkills();

    public double GetUpgradeCost(bool takeFreeUpgradeIntoAccount)
    {
        if (takeFreeUpgradeIntoAccount && nextUpgradeFree)
            return 0;
        if (level < 0 || level >= HeroDataBase.LEVEL_XPS.Length - 3)
            return double.PositiveInfinity;

        bool completes = CompletesLevel(level, xp);
        int nextLevel = completes ? level + 1 : level;
        int nextXp = completes ? 0 : xp + 1;
        bool isRift = world.activeChallenge is ChallengeRift;
        double growth = isRift ? 1.42 : 1.6;
        double levelPart = isRift ? 1.0 : 0.65;
        return COST_BASE * Math.Pow(growth, levelPart * GetProgress(nextLevel, 0) + nextXp) * statCache.upgradeCostFactor * costMultiplier;
    }

    public bool IsUpgradeCostMin() => false;

    public void Upgrade()
    {
        double oldHealthMax = GetHealthMax();
        xp++;
        if (xp == GetXpNeedForNextLevel())
        {
            level++;
            xp = 0;
            numUnspentSkillPoints++;
            if (GameMath.Roll(0.25f))
                world.AddSoundEvent(new SoundEventSound(SoundType.UI, GetId(), true, 0f, soundVoLevelUp));
        }

        Refresh();
        UpdateStats(0);
        if (IsAlive())
        {
            double newHealthMax = GetHealthMax();
            HealWithoutCallback((newHealthMax - oldHealthMax) * (1 - healthRatio) / newHealthMax);
        }

        for (int i = 0; i < buffs.Count; i++)
            buffs[i].OnUpgradedSelf();
        costMultiplier = 1;
        RefreshAllSkills();
    }

    public int GetNumUnspentSkillPoints() => numUnspentSkillPoints;

    public void SetNumUnspentSkillPoints(int amount) => numUnspentSkillPoints = amount;

    public void IncrementNumUnspentSkillPoints(int amount) => numUnspentSkillPoints += amount;

    public bool CanEvolve() => data.dataBase.CanEvolve(gears);

    public void Evolve()
    {
        data.dataBase.evolveLevel++;
        UpdateData();
        // The copies that a time challenge fields evolve with him.
        foreach (Hero copy in world.heroes)
        {
            if (copy != this && copy.HasDataBase(data.dataBase))
                copy.UpdateData();
        }

        world.shouldSave = true;
    }

    public int GetEvolveLevel() => data.dataBase.evolveLevel;

    public double GetHealthMaxNextUpgrade() =>
        world.activeChallenge.totalGainedUpgrades.healthFactor * data.GetHealthMaxFromProgress(GetNextProgress(level, xp));

    public double GetDamageNonBuffedNextUpgrade() =>
        world.activeChallenge.totalGainedUpgrades.heroDamageFactor * data.GetDamageFromProgress(GetNextProgress(level, xp));

    /// <summary>How much the next upgrade adds to the damage as it is now, buffs included.</summary>
    public double GetDamageDifUpgrade() =>
        statCache.damage * (data.GetDamageFromProgress(GetNextProgress(level, xp)) / data.GetDamageFromProgress(GetProgress(level, xp))) - statCache.damage;
}
