namespace Simulation;

public partial class Simulator
{
    public Unlock GetUnlock(uint id) => throw new NotImplementedException();
    public GearData GetGearData(string id) => throw new NotImplementedException();
    public Rune GetRune(string id) => throw new NotImplementedException();
    public SkinData GetSkinData(int id) => throw new NotImplementedException();
    public TotemDataBase GetTotemDataBase(string id) => throw new NotImplementedException();
    public HeroDataBase GetHeroDataBase(string heroId) => throw new NotImplementedException();
    public SkinData GetHeroEvolveSkin(string heroId, int evolveLevel) => GetSkinData(HeroSkins.GetEvolveSkinKey(heroId, evolveLevel));
}
