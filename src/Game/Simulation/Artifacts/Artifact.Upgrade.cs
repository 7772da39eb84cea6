namespace Simulation;

public partial class Artifact
{
    public double GetRerollCost() => throw new NotImplementedException();
    public double GetUpgradeCost() => throw new NotImplementedException();
    public bool CanUpgrade() => throw new NotImplementedException();
    public void Upgrade() => throw new NotImplementedException();
    public bool IsLegendaryPlusMaxRanked() => throw new NotImplementedException();
    public bool IsEnabled() => throw new NotImplementedException();
    public bool CanBeDisabled() => throw new NotImplementedException();
    public void TryEnable() => throw new NotImplementedException();
    public void TryDisable() => throw new NotImplementedException();
}
