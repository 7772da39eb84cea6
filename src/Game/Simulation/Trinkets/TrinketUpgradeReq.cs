namespace Simulation;

/// <summary>The deed a trinket asks of its wearer before the next upgrade.</summary>
public abstract class TrinketUpgradeReq
{
    public double progress;
    public double req;
    public BuffData buffData;
    public string descKey;

    public virtual float GetChanceWeight() => 1f;
    public virtual string GetDebugName() => throw new NotImplementedException();
    public virtual int GetLevelReq(int level) => throw new NotImplementedException();
    public virtual int GetBodySpriteIndex() => throw new NotImplementedException();
    public TrinketUpgradeReq GetCopy() => throw new NotImplementedException();
    public bool IsSatisfied() => progress >= req;
    public float GetProgress() => (float)(progress / req);
    public string GetProgressString() => throw new NotImplementedException();
    public void IncreaseProgress(int amount) => progress = Math.Min(progress + amount, req);
    public string GetDesc() => throw new NotImplementedException();
}
