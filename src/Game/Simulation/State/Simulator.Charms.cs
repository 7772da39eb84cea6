namespace Simulation;

public partial class Simulator
{
    public bool HasCharmCard(int id) => allCharmEffects[id].level >= 0;
    public void AddCharmCard(CharmEffectData charm, int count) => throw new NotImplementedException();
    public void AddCharmCard(CharmDuplicate duplicate) => AddCharmCard(duplicate.charmData, duplicate.count);
    public void AddCharmCard(int id, int count) => AddCharmCard(allCharmEffects[id], count);
    public List<CharmEffectData> GetAvailableCharms() => throw new NotImplementedException();
    public List<CharmEffectData> GetAllCharms() => throw new NotImplementedException();
    public int GetCharmId(CharmEffectData charm) => throw new NotImplementedException();
    public double GetCharmUpgradeCost(CharmEffectData charm) => throw new NotImplementedException();
    public bool CanAffordCharmUpgrade(CharmEffectData charm) => throw new NotImplementedException();
    public void TryUpgradeCharm(CharmEffectData charm) => throw new NotImplementedException();
}
