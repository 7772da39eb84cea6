namespace Simulation;

// A hero is "bought" while some world fields it; "unlocked" means that the player may buy it.
public partial class Simulator
{
    public void TryBuyNewHero(string heroId) => TryBuyNewHero(GetHeroDataBase(heroId));

    public void TryBuyNewHero(HeroDataBase heroToBuy)
    {
        if (!IsHeroUnlocked(heroToBuy.id) || IsHeroBought(heroToBuy) || !activeWorld.CanAffordNewHero())
            return;
        activeWorld.BuyNewHero(heroToBuy, boughtGears);
        activeWorld.shouldSoftSave = true;
    }

    public void TryEvolveHero(string heroId)
    {
        foreach (World world in allWorlds)
        {
            foreach (Hero hero in world.heroes)
            {
                if (hero.GetId() == heroId)
                {
                    TryEvolveBoughtHero(hero);
                    return;
                }
            }
        }

        HeroDataBase? heroBase = allHeroes.Find(h => h.id == heroId);
        TryEvolveUnboughtHero(heroBase ?? throw new KeyNotFoundException("Hero to evolve not found: " + heroId));
    }

    public void TryEvolveBoughtHero(Hero hero)
    {
        HeroDataBase db = hero.GetData().GetDataBase();
        if (TryPayEvolve(db))
        {
            hero.Evolve();
            OnEvolved(db);
        }
    }

    public void TryEvolveUnboughtHero(HeroDataBase heroBase)
    {
        if (TryPayEvolve(heroBase))
        {
            heroBase.evolveLevel++;
            OnEvolved(heroBase);
        }
    }

    private bool TryPayEvolve(HeroDataBase db)
    {
        if (!GetHeroEvolvability(db))
            return false;
        scraps.Decrement(GetHeroEvolveCost(db));
        return true;
    }

    private void OnEvolved(HeroDataBase db)
    {
        BuyEvolveSkin(db);
        activeWorld.shouldSoftSave = true;
        PlayerStats.OnHeroEvolve(allHeroes);
        PlayfabManager.SendPlayerEvent("hero_evolve", new() { ["id"] = db.id, ["new_level"] = db.evolveLevel }, this, true);
    }

    public void TryUpgradeHeroWithIndex(int index) => activeWorld.TryUpgradeHeroWithIndex(index);
    public void TryUseSkill(int skillIndex) => activeWorld.TryUseSkill(skillIndex);
    public void TryUpgradeSkill(Hero hero, int branchIndex, int skillIndex) => activeWorld.TryUpgradeSkill(hero, branchIndex, skillIndex);
    public bool CanUpgradeSkill(string heroId, int branchIndex, int skillIndex) => activeWorld.CanUpgradeSkill(heroId, branchIndex, skillIndex);

    public bool IsHeroUnlocked(string id) => unlockedHeroIds.Contains(id);

    public bool IsHeroBought(HeroDataBase searchedHeroBase)
    {
        for (int i = 0; i < allWorlds.Count; i++)
        {
            List<Hero> heroes = allWorlds[i].heroes;
            for (int j = 0; j < heroes.Count; j++)
            {
                if (heroes[j].GetData().GetDataBase() == searchedHeroBase)
                    return true;
            }
        }

        return false;
    }

    /// <summary>Every fielded hero with the first mode that fields it.</summary>
    public Dictionary<string, GameMode> GetBoughtHeroIdsWithModes()
    {
        var modes = new Dictionary<string, GameMode>();
        foreach (World world in allWorlds)
        {
            foreach (Hero hero in world.heroes)
                modes.TryAdd(hero.GetId(), world.gameMode);
        }

        return modes;
    }

    public HashSet<string> GetBoughtHeroIds() => [.. GetBoughtHeroIdsWithModes().Keys];

    public bool HasAvailableHero()
    {
        foreach (HeroDataBase hero in allHeroes)
        {
            if (IsHeroUnlocked(hero.id) && !IsHeroBought(hero))
                return true;
        }

        return false;
    }

    public bool CanGetNewHero() => HasAvailableHero() && CanAffordNewHero();

    public List<HeroDataBase> GetAvailableHeroes() => allHeroes.FindAll(hero => !IsHeroBought(hero));

    public HeroDataBase? GetRandomHeroUnlockedAndNotBought()
    {
        List<HeroDataBase> candidates = allHeroes.FindAll(hero => IsHeroUnlocked(hero.id) && !IsHeroBought(hero));
        return candidates.Count == 0 ? null : GameMath.GetRandomListElement(candidates);
    }

    public double GetNewHeroCost() => activeWorld.GetNewHeroCost();
    public bool CanAffordNewHero() => activeWorld.CanAffordNewHero();
    public List<HeroDataBase> GetAllHeroes() => allHeroes;
    public HashSet<string> GetUnlockedHeroIds() => unlockedHeroIds;

    public double GetHeroEvolveCost(HeroDataBase hero) => HeroDataBase.EVOLVE_COSTS[hero.evolveLevel];
    public bool CanAffordHeroEvolve(HeroDataBase hero) => scraps.CanAfford(GetHeroEvolveCost(hero));
    public bool CanHeroEvolve(HeroDataBase hero) => hero.CanEvolve(boughtGears);
    public bool GetHeroEvolvability(HeroDataBase hero) => CanAffordHeroEvolve(hero) && CanHeroEvolve(hero);
    public bool GetHeroEvolveMaxedOut(HeroDataBase hero) => hero.evolveLevel == HeroDataBase.EVOLVE_LEVEL_MAX;
}
