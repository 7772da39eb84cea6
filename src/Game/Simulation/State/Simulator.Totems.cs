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

    public Dictionary<TotemDataBase, GameMode> GetBoughtTotems()
    {
        var totems = new Dictionary<TotemDataBase, GameMode>();
        foreach (World world in allWorlds)
        {
            if (world.totem != null)
                totems[world.totem.GetData().GetDataBase()] = world.gameMode;
        }

        return totems;
    }

    public bool IsTotemUsed(TotemDataBase totemDataBase) =>
        allWorlds.Exists(world => world.totem != null && world.totem.GetData().GetDataBase() == totemDataBase);

    public TotemDataBase? GetRandomTotemNotBought()
    {
        List<TotemDataBase> candidates = allTotems.FindAll(totem => !IsTotemUsed(totem));
        return candidates.Count == 0 ? null : GameMath.GetRandomListElement(candidates);
    }

    public bool IsTotemUnlocked(string totemId) => unlockedTotemIds.Contains(totemId);
    public HashSet<string> GetUnlockedTotemIds() => unlockedTotemIds;
    public void UnlockTotem(string totemId) => unlockedTotemIds.Add(totemId);
}
