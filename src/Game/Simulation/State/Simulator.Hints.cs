namespace Simulation;

public partial class Simulator
{
    public string GetTrinketHintString() => throw new NotImplementedException();
    public string GetMythicalHintString() => throw new NotImplementedException();
    public Dictionary<string, HeroUnlockDescKey> GetHeroUnlockHintStrings() => throw new NotImplementedException();
}
