namespace Simulation;

public partial class Simulator
{
    public bool CanAffordCharmPack() => throw new NotImplementedException();
    public void OpenCharmPack() => throw new NotImplementedException();
    public CharmDuplicate GetRandomCharmPackPreview() => throw new NotImplementedException();
    public CharmDuplicate GetRandomCharmPack() => throw new NotImplementedException();
    public CharmEffectData GetRandomCharmData() => throw new NotImplementedException();
    public static int GetDupplicateCount() => throw new NotImplementedException();
    public void UpdateCharmPackCounter(int count, int rarityIndex) => throw new NotImplementedException();
    public List<CharmDuplicate> GetCardPack(int count) => throw new NotImplementedException();
}
