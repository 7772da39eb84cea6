namespace Simulation;

public partial class Simulator
{
    public bool HasEmptyTrinketSlot() => allTrinkets.Count < numTrinketSlots;
    public bool HasAnyTrinket() => allTrinkets.Count > 0;
    public bool HasTrinketTabHint() => worldStandard.maxStageReached > 124;
    public bool IsTrinketCapped(Trinket trinket) => trinket.IsCapped();
    public bool CanUpgradeTrinket(Trinket trinket) => throw new NotImplementedException();
    public void TryUpgradeTrinket(Trinket trinket, int effectIndex) => throw new NotImplementedException();
    public HeroDataBase? GetHeroWithTrinket(Trinket trinket) => throw new NotImplementedException();
    public void RefreshTrinketEffects(HeroDataBase hero) => throw new NotImplementedException();
    public bool CanDestroyTrinket(Trinket trinket) => throw new NotImplementedException();
    public void TryDestroyTrinket(Trinket trinket, DropPosition? dropPosition) => throw new NotImplementedException();
    public bool CanEquipUnequipTrinket(Trinket trinket, HeroDataBase hero) => throw new NotImplementedException();
    public void TryEquipUnequipTrinket(Trinket trinket, HeroDataBase hero) => throw new NotImplementedException();
    public void CreateTrinket(TrinketUpgradeReq req, TrinketEffect? common, TrinketEffect? secondary, TrinketEffect? special) => throw new NotImplementedException();
}
