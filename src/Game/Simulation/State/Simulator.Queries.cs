namespace Simulation;

// What the screens ask every frame.
public partial class Simulator
{
    public List<World> GetAllWorlds() => allWorlds;
    public World GetActiveWorld() => activeWorld;
    public bool IsActiveWorld(World w) => w == activeWorld;
    public GameMode GetCurrentGameMode() => currentGameMode;
    public bool IsActiveMode(GameMode mode) => mode == currentGameMode;

    public World GetWorld(GameMode mode) => mode switch
    {
        GameMode.STANDARD => worldStandard,
        GameMode.CRUSADE => worldCrusade,
        GameMode.RIFT => worldRift,
        _ => throw new NotImplementedException(mode.ToString()),
    };

    public Currency GetCurrency(CurrencyType type) => type switch
    {
        CurrencyType.GOLD => activeWorld.gold,
        CurrencyType.SCRAPS => scraps,
        CurrencyType.MYTHSTONES => mythstones,
        CurrencyType.CREDITS => credits,
        CurrencyType.TOKENS => tokens,
        CurrencyType.AEONS => aeons,
        _ => throw new NotImplementedException(type.ToString()),
    };

    public Currency GetGold() => activeWorld.gold;
    public Currency GetMythstones() => mythstones;
    public Currency GetScraps() => scraps;
    public Currency GetCredits() => credits;
    public Currency GetTokens() => tokens;
    public Currency GetAeons() => aeons;
    public string GetGameModeGoldString(GameMode mode) => GetWorld(mode).gold.GetString();

    public int GetActiveWorldNumHeroes() => activeWorld.heroes.Count;
    public int GetActiveWorldNumHeroesMax() => activeWorld.activeChallenge.numHeroesMax;
    public double GetTotEnemyHealth() => activeWorld.GetTotEnemyHealth();
    public double GetTotEnemyHealthMax() => activeWorld.GetTotEnemyHealthMax();

    // One entry a hero, in the order of the world's heroes.
    public List<bool> GetMainSkillIsActives() => activeWorld.GetMainSkillIsActives();
    public List<bool> GetMainSkillIsTogglable() => activeWorld.GetMainSkillIsTogglable();
    public List<bool> GetMainSkillIsToggling() => activeWorld.GetMainSkillIsToggling();
    public List<bool> GetMainSkillCanActivates() => activeWorld.GetMainSkillCanActivates();
    public List<float> GetMainSkillCooldownRatios() => activeWorld.GetMainSkillCooldownRatios();
    public List<float> GetMainSkillCooldownMaxes() => activeWorld.GetMainSkillCooldownMaxes();
    public List<float> GetAutoActiveSkillCooldownRatios(int index) => activeWorld.GetAutoSkillCooldownRatios(index);
    public List<HeroDataBase.UltiCatagory> GetUltiCategories() => activeWorld.GetUltiCategories();
    public List<Type> GetSkillTypes() => activeWorld.GetSkillTypes();
    public List<float> GetHeroReviveTimes() => activeWorld.GetHeroReviveTimes();
    public List<float> GetHeroReviveTimeMaxes() => activeWorld.GetHeroReviveTimeMaxes();
    public List<bool> GetHeroRechargeBuffs() => activeWorld.GetHeroRechargeBuffs();

    public int GetNumNotificationsHeroesTab(World world)
    {
        int count = world.GetNumNotificationsHeroesTab() + GetNumHeroesWithNewSkins();
        if (world.heroes.Count < world.activeChallenge.numHeroesMax && CanGetNewHero())
            count++;
        if (GetNumAvailableToWearRunes() > 0)
            count++;
        return count;
    }

    public int GetNumNotificationsShop() =>
        (CanCollectMine(mineToken) ? 1 : 0) + (CanCollectMine(mineScrap) ? 1 : 0) + GetNumFreeLootpacks() + (shopOfferNotification ? 1 : 0);

    public int GetGameModeNumNotifactions(World world) => GetNumNotificationsHeroesTab(world) + GetNumCollectableUnlocks(world);
    public int GetGameModeNumNotifactions(GameMode mode) => 0;
}
