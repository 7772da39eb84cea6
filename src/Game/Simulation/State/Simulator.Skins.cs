namespace Simulation;

public partial class Simulator
{
    public void BuyEvolveSkin(HeroDataBase db) => throw new NotImplementedException();
    public void TryBuySkin(int id) => throw new NotImplementedException();
    public void UnlockSkin(int id) => throw new NotImplementedException();
    public List<SkinData> GetSkinDataToBeUnlocked(HeroDataBase db, int currentLevel, int nextLevel) => throw new NotImplementedException();
    public bool EvolveSkinPredicate(SkinData d, HeroDataBase db) => throw new NotImplementedException();
    public List<SkinData> GetHeroSkins(string id) => throw new NotImplementedException();
    public int GetHerosNewSkinCount(string id) => throw new NotImplementedException();
    public bool HasHeroNewSkin(string id) => throw new NotImplementedException();
    public int GetNumHeroesWithNewSkins() => throw new NotImplementedException();
    public bool IsSkinBought(SkinData skin) => throw new NotImplementedException();
    public bool IsSkinBought(int skinId) => throw new NotImplementedException();
    public bool IsThereAnySkinBought() => throw new NotImplementedException();
    public List<SkinData> GetAllSkins() => allSkins;
    public List<SkinData> GetBoughtSkins() => boughtSkins;
}
