namespace Simulation;

public partial class Simulator
{
    public int GetNumAvailableToWearRunes() => throw new NotImplementedException();
    public List<Rune> GetBoughtRunes() => boughtRunes;
    public Dictionary<string, List<Rune>> GetWornRunes() => wornRunes;
    public Dictionary<string, List<Rune>> GetAllTotemBoughtRunes() => throw new NotImplementedException();
    public bool IsRuneBought(Rune rune) => boughtRunes.Contains(rune);
    public bool IsRuneRewardedFromUnlocks(Rune rune) => rewardedRunes.Contains(rune);
    public bool IsRuneWorn(Rune rune) => wornRunes[rune.belongsTo.id].Contains(rune);
    public bool CanAnyRuneDropFromLootpack() => throw new NotImplementedException();
    public List<Rune> GetAllBuyableRunes() => throw new NotImplementedException();
    public List<Rune> GetRunes(TotemDataBase totem) => throw new NotImplementedException();
    public List<Rune> GetWornRunes(TotemDataBase totem) => wornRunes[totem.id];
    public List<Rune> GetBoughtRunes(TotemDataBase totem) => throw new NotImplementedException();
    public bool CanUseRune(Rune rune) => throw new NotImplementedException();
    public void TryUseRune(Rune rune) => throw new NotImplementedException();
    public bool CanRemoveRune(Rune rune) => throw new NotImplementedException();
    public void TryRemoveRune(Rune rune) => throw new NotImplementedException();
    public void TryUpdateRunes(TotemDataBase totem, List<Rune> runes) => throw new NotImplementedException();
    public void AddRune(Rune rune) => throw new NotImplementedException();
}
