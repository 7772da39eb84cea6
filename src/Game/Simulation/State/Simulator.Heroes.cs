namespace Simulation;

public partial class Simulator
{
    public void TryBuyNewHero(string heroId) => TryBuyNewHero(GetHeroDataBase(heroId));
    public void TryBuyNewHero(HeroDataBase heroToBuy) => throw new NotImplementedException();
    public void TryEvolveHero(string heroId) => throw new NotImplementedException();
    public void TryEvolveBoughtHero(Hero hero) => throw new NotImplementedException();
    public void TryEvolveUnboughtHero(HeroDataBase heroBase) => throw new NotImplementedException();
    public void TryUpgradeHeroWithIndex(int index) => activeWorld.TryUpgradeHeroWithIndex(index);
    public void TryUseSkill(int skillIndex) => activeWorld.TryUseSkill(skillIndex);
    public void TryUpgradeSkill(Hero hero, int branchIndex, int skillIndex) => activeWorld.TryUpgradeSkill(hero, branchIndex, skillIndex);
    public bool CanUpgradeSkill(string heroId, int branchIndex, int skillIndex) => activeWorld.CanUpgradeSkill(heroId, branchIndex, skillIndex);
    public void UnlockAllHeroes() => throw new NotImplementedException();
    public bool IsHeroUnlocked(string id) => unlockedHeroIds.Contains(id);
    public bool IsHeroBought(HeroDataBase searchedHeroBase) => throw new NotImplementedException();
    public Dictionary<string, GameMode> GetBoughtHeroIdsWithModes() => throw new NotImplementedException();
    public HashSet<string> GetBoughtHeroIds() => throw new NotImplementedException();
    public bool HasAvailableHero() => throw new NotImplementedException();
    public bool CanGetNewHero() => throw new NotImplementedException();
    public List<HeroDataBase> GetAvailableHeroes() => throw new NotImplementedException();
    public HeroDataBase? GetRandomHeroUnlockedAndNotBought() => throw new NotImplementedException();
    public double GetNewHeroCost() => activeWorld.GetNewHeroCost();
    public bool CanAffordNewHero() => activeWorld.CanAffordNewHero();
    public List<HeroDataBase> GetAllHeroes() => allHeroes;
    public HashSet<string> GetUnlockedHeroIds() => unlockedHeroIds;
    public double GetHeroEvolveCost(HeroDataBase hero) => HeroDataBase.EVOLVE_COSTS[hero.evolveLevel];
    public bool CanAffordHeroEvolve(HeroDataBase hero) => scraps.CanAfford(GetHeroEvolveCost(hero));
    public bool CanHeroEvolve(HeroDataBase hero) => hero.CanEvolve(boughtGears);
    public bool GetHeroEvolvability(HeroDataBase hero) => CanAffordHeroEvolve(hero) && CanHeroEvolve(hero);
    public bool GetHeroEvolveMaxedOut(HeroDataBase hero) => hero.evolveLevel == 6;
}
