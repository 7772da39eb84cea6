namespace Simulation;

public partial class Simulator
{
    public void TryUpgradeTotem() => activeWorld.TryUpgradeTotem();
    public double GetTotemUpgradeCost() => activeWorld.GetTotemUpgradeCost();
    public bool CanAffordTotemUpgrade() => activeWorld.CanAffordTotemUpgrade();
    public string GetTotemName() => activeWorld.GetTotemName();
    public int GetTotemLevel() => activeWorld.GetTotemLevel();
    public int GetTotemXp() => activeWorld.GetTotemXp();
    public int GetTotemXpNeedForNextLevel() => activeWorld.GetTotemXpNeedForNextLevel();
    public double GetTotemDamageNonBuffed() => activeWorld.GetTotemDamageNonBuffed();
    public double GetTotemDamageAll() => activeWorld.GetTotemDamageAll();
    public double GetTotemDamageDifUpgrade() => activeWorld.GetTotemDamageDifUpgrade();
    public Dictionary<TotemDataBase, GameMode> GetBoughtTotems() => throw new NotImplementedException();
    public bool IsTotemUsed(TotemDataBase totemDataBase) => throw new NotImplementedException();
    public TotemDataBase? GetRandomTotemNotBought() => throw new NotImplementedException();
    public bool IsTotemUnlocked(string totemId) => unlockedTotemIds.Contains(totemId);
    public HashSet<string> GetUnlockedTotemIds() => unlockedTotemIds;
    public void UnlockTotem(string totemId) => unlockedTotemIds.Add(totemId);
    public void UnlockAllTotems() => throw new NotImplementedException();
}
