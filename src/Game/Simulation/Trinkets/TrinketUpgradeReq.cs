using System.Globalization;

namespace Simulation;

/// <summary>The deeds that a trinket asks of its wearer before the next upgrade.</summary>
public abstract class TrinketUpgradeReq
{
    public double progress;
    public double req;

    /// <summary>Counts the wearer's deeds for the trinket that it wears.</summary>
    public readonly BuffData buffData;

    public readonly string descKey;

    private readonly string debugName;
    private readonly int bodySpriteIndex;

    protected TrinketUpgradeReq(string debugName, string keyWord, int bodySpriteIndex, BuffData buffData)
    {
        this.debugName = debugName;
        descKey = "TRINKET_REQ_" + keyWord;
        this.bodySpriteIndex = bodySpriteIndex;
        this.buffData = buffData;
        buffData.isPermenant = true;
    }

    public float GetChanceWeight() => 1f;
    public string GetDebugName() => debugName;

    /// <summary>How many deeds a trinket of this total level asks for.</summary>
    public abstract int GetLevelReq(int level);

    public int GetBodySpriteIndex() => bodySpriteIndex;

    /// <summary>A new requirement of the same kind, with a counter of its own.</summary>
    public TrinketUpgradeReq GetCopy() => (TrinketUpgradeReq)Activator.CreateInstance(GetType())!;

    public bool IsSatisfied() => progress >= req;
    public float GetProgress() => (float)(progress / req);
    public string GetProgressString() => GameMath.GetDoubleString(progress) + "/" + GameMath.GetDoubleString(req);
    public void IncreaseProgress(int amount) => progress = Math.Min(progress + amount, req);
    public string GetDesc() => string.Format(CultureInfo.InvariantCulture, LM.Get(descKey), req);
}
