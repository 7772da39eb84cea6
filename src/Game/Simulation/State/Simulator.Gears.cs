namespace Simulation;

public partial class Simulator
{
    public Gear AddRandomGear(int minLevel, bool isForFirstBoughtHero, List<GearData>? toExclude) => throw new NotImplementedException();
    public int RandomGearLevel(int minLevel) => throw new NotImplementedException();
    public void TryUpgradeGear(Gear gear) => throw new NotImplementedException();
    public void UnlockAllGears() => throw new NotImplementedException();
    public bool CanUpgradeGear(Gear gear) => throw new NotImplementedException();
    public double GetGearPrice(Gear gear) => GEAR_LEVEL_UP_COSTS[gear.level];
    public List<Gear> GetBoughtGears() => boughtGears;
    public List<Gear> GetHeroBoughtGears(Hero hero) => throw new NotImplementedException();
    public List<Gear> GetHeroBoughtGears(HeroDataBase heroDataBase) => throw new NotImplementedException();
    public List<GearData> GetHeroGears(HeroDataBase heroDataBase) => throw new NotImplementedException();
    public Dictionary<string, int> GetHeroNumBoughtGears() => throw new NotImplementedException();
    public int GetSkillEnhancerGearLevel(SkillTreeNode skill) => throw new NotImplementedException();
    public Dictionary<string, List<Gear>> GetAllHeroesBoughtGearsCopy() => throw new NotImplementedException();
}
