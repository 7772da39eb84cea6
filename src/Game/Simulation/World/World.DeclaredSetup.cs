namespace Simulation;

public partial class World
{
    public static int GetRequiredXpToLevelHero(int level) => throw new NotImplementedException();

    public static int GetRequiredXpToLevelRing(int level) => throw new NotImplementedException();

    public void Init(UniversalTotalBonus universalBonus, GameMode gameMode, Challenge newActiveChallenge, Unlock? unlockMode) => throw new NotImplementedException();

    public void InitData() => throw new NotImplementedException();

    public void InitMerchantItems() => throw new NotImplementedException();

    public void Setup(TotemDataBase? totem, List<Rune> wornRunes, HeroDataBase[] heroesData, List<Gear> gears) => throw new NotImplementedException();

    public void LoadTotem(TotemDataBase dataBase, List<Rune> wornRunes) => throw new NotImplementedException();

    public void LoadNewHero(HeroDataBase newBoughtHero, List<Gear> gears) => throw new NotImplementedException();

    public void ResetPrestige() => throw new NotImplementedException();

    public void ResetMerchantItems() => throw new NotImplementedException();

    public bool IsModeUnlocked() => throw new NotImplementedException();

    public void SetModeLockedIfPossible() => throw new NotImplementedException();

    public void DEBUGreset() => throw new NotImplementedException();

    public void DEBUGresetUnlocks() => throw new NotImplementedException();
}
