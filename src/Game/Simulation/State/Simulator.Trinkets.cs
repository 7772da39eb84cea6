namespace Simulation;

public partial class Simulator
{
    public bool HasEmptyTrinketSlot() => allTrinkets.Count < numTrinketSlots;
    public bool HasAnyTrinket() => allTrinkets.Count > 0;
    public bool HasTrinketTabHint() => worldStandard.maxStageReached > 124;
    public bool IsTrinketCapped(Trinket trinket) => trinket.IsCapped();

    public bool CanUpgradeTrinket(Trinket trinket) =>
        trinket.req.IsSatisfied() && !trinket.IsCapped() && scraps.CanAfford(trinket.GetUpgradeCost(trinket.GetTotalLevel()));

    public void TryUpgradeTrinket(Trinket trinket, int effectIndex)
    {
        if (!CanUpgradeTrinket(trinket))
            return;
        scraps.Decrement(trinket.GetUpgradeCost(trinket.GetTotalLevel()));
        trinket.effects[effectIndex].level++;
        trinket.OnLevelChanged();
        trinket.req.progress = 0;
        RefreshTrinketEffects(GetHeroWithTrinket(trinket));
        activeWorld.shouldSoftSave = true;
    }

    public HeroDataBase? GetHeroWithTrinket(Trinket trinket) => allHeroes.Find(hero => hero.trinket == trinket);

    /// <summary>Builds the permanent buffs of every fielded hero anew.</summary>
    public void RefreshTrinketEffects()
    {
        foreach (World world in allWorlds)
            world.RefreshTrinketEffects();
    }

    public void RefreshTrinketEffects(HeroDataBase? hero)
    {
        if (hero != null)
            allWorlds.Exists(world => world.RefreshTrinketEffects(hero));
    }

    public bool CanDestroyTrinket(Trinket trinket) => credits.CanAfford(trinket.GetDestroyCostCredits());

    public void TryDestroyTrinket(Trinket trinket, DropPosition? dropPosition)
    {
        if (!CanDestroyTrinket(trinket))
            return;
        TakeOff(trinket);
        allTrinkets.Remove(trinket);
        RefreshTrinketEffects();
        credits.Decrement(trinket.GetDestroyCostCredits());
        double reward = trinket.GetDestroyReward();
        if (dropPosition != null)
            activeWorld.RainCurrencyOnUi(UiState.HEROES_TRINKETS, CurrencyType.SCRAPS, reward, dropPosition);
        else
            scraps.Increment(reward);
        activeWorld.shouldSoftSave = true;
    }

    private void TakeOff(Trinket trinket)
    {
        if (GetHeroWithTrinket(trinket) is { } wearer)
            wearer.trinket = null;
    }

    public bool CanEquipUnequipTrinket(Trinket trinket, HeroDataBase hero) => hero.trinket == trinket || hero.trinketEquipTimer <= 0f;

    public void TryEquipUnequipTrinket(Trinket trinket, HeroDataBase hero)
    {
        if (!CanEquipUnequipTrinket(trinket, hero))
            return;
        bool isWorn = hero.trinket == trinket;
        TakeOff(trinket);
        if (!isWorn)
        {
            hero.trinket = trinket;
            hero.trinketEquipTimer = HeroDataBase.TrinketEquipPeriod;
        }

        RefreshTrinketEffects();
        activeWorld.shouldSoftSave = true;
    }

    /// <summary>Builds a trinket from chosen parts; for developers.</summary>
    public void CreateTrinket(TrinketUpgradeReq req, TrinketEffect? common, TrinketEffect? secondary, TrinketEffect? special)
    {
        if (!HasEmptyTrinketSlot())
            return;
        var effects = new List<TrinketEffect>();
        foreach (TrinketEffect? effect in (TrinketEffect?[])[common, secondary, special])
        {
            if (effect != null)
                effects.Add(effect);
        }

        allTrinkets.Add(new Trinket(effects, req));
        hasEverOwnedATrinket = true;
    }
}
