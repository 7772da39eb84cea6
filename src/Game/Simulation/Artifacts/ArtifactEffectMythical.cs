namespace Simulation;

/// <summary>The single effect of a mythical artifact; it grows by rank instead of quality.</summary>
public abstract class ArtifactEffectMythical : ArtifactEffect
{
    public int rank;
    public bool forcedDisable;

    public virtual double GetUpgradeCost(int rank) => throw new NotImplementedException();
    public virtual int GetMinRequiredMythical() => throw new NotImplementedException();
    public virtual int GetMaxRank() => throw new NotImplementedException();
    public virtual void SetRank(int rank) => throw new NotImplementedException();
    public virtual string GetName() => throw new NotImplementedException();
    public virtual bool CanBeDisabled() => throw new NotImplementedException();

    public int GetRank() => rank;
    public void IncreaseRank() => SetRank(rank + 1);
    public bool IsMaxRanked() => rank >= GetMaxRank();
}
