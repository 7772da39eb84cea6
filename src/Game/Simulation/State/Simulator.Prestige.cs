namespace Simulation;

public partial class Simulator
{
    public void TryPrestige(bool isMega) => throw new NotImplementedException();
    public bool CanPrestigeNow() => activeWorld.CanPrestigeNow();
    public bool IsMegaPrestigeUnlocked() => maxStagePrestigedAt > 200;
    public bool CanAffordMegaPrestige() => credits.CanAfford(PRESTIGE_REWARD_MULT_COST);
    public bool CanMegaPrestige() => IsMegaPrestigeUnlocked() && CanAffordMegaPrestige();
    public double GetNumMythstonesOnPrestige(bool isMega) => activeWorld.GetNumMythstonesOnPrestige(isMega);
    public double GetNumMythstonesOnPrestigePure() => activeWorld.GetNumMythstonesOnPrestigePure();
    public double GetNumMythstonesOnPrestigeArtifactBonus() => activeWorld.GetNumMythstonesOnPrestigeArtifactBonus();
    public void OnPrestige() => throw new NotImplementedException();
}
