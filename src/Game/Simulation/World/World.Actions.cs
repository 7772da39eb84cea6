namespace Simulation;

public partial class World
{
    /// <param name="skillIndex">The hero's slot.</param>
    public void TryUseSkill(int skillIndex)
    {
        heroes[skillIndex].TryActivateMainSkill();
        TutorialManager.SkillUsed();
    }

    public void TryUpgradeHeroWithIndex(int index)
    {
        if (index < heroes.Count)
            TryUpgradeHero(heroes[index]);
    }

    public void TryGoToBoss()
    {
        if (activeChallenge.CanGoToBoss())
            activeChallenge.GoToBoss();
    }

    public void TryLeaveBoss()
    {
        if (activeChallenge.CanLeaveBoss())
            activeChallenge.LeaveBoss();
    }

    public bool TryPrestige(bool isMega)
    {
        if (!CanPrestigeNow())
            return false;
        Prestige(isMega);
        return true;
    }

    /// <summary>The caller has made sure that the gold covers the cost.</summary>
    public void BuyNewHero(HeroDataBase newBoughtHero, List<Gear> gears)
    {
        gold.Decrement(GetNewHeroCost());
        LoadNewHero(newBoughtHero, gears);
        Say(newBoughtHero.id, newBoughtHero.soundVoSpawn);
    }

    public void ClearHeroes() => heroes.Clear();

    public void TryUpgradeSkill(Hero hero, int branchIndex, int skillIndex)
    {
        if (branchIndex < 0)
            hero.TryUpgradeSkillUlti();
        else
            hero.TryUpgradeSkill(branchIndex, skillIndex);
    }

    public bool CanUpgradeSkill(string heroId, int branchIndex, int skillIndex)
    {
        Hero hero = GetHero(heroId)!;
        return branchIndex == -1 ? hero.CanUpgradeSkillUlti() : hero.CanUpgradeSkill(branchIndex, skillIndex);
    }

    public void ZeroUltiCooldowns()
    {
        foreach (Hero hero in heroes)
            hero.ZeroUltiCooldown();
    }

    public void ZeroSkillCooldowns()
    {
        foreach (Hero hero in heroes)
            hero.ZeroSkillCooldowns();
    }

    public void RefreshTrinketEffects()
    {
        foreach (Hero hero in heroes)
            hero.RefreshPermanentBuffs();
    }

    /// <summary>Also reaches the copies that a time challenge fields. False when no hero of this world is built from that definition.</summary>
    public bool RefreshTrinketEffects(HeroDataBase heroDataBase)
    {
        bool isFound = false;
        foreach (Hero hero in heroes)
        {
            if (hero.HasDataBase(heroDataBase))
            {
                hero.RefreshPermanentBuffs();
                isFound = true;
            }
        }
        return isFound;
    }

    public void AddRingTap(Vector3 tapPositions) => selfTaps.Add(tapPositions);

    public void OnEnvironmentIsToChange()
    {
        doTransition = true;
        isTransitioning = true;
    }

    public void OnEnvironmentTransitionUiWindowClosed()
    {
        isTransitioning = false;
        Hero? hero = GetRandomAliveHero();
        if (hero != null)
            Say(hero.GetId(), hero.soundVoEnvChange);
    }

    public void DEBUGchangeStage(int numStageChange) => activeChallenge.DEBUGchangeStage(numStageChange);
}
