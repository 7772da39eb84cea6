namespace Simulation;

/// <summary>One effect of a trinket; while the trinket is worn it sits on the hero as a permanent buff.</summary>
public abstract class TrinketEffect
{
    public static readonly int LEVEL_COMMON = 0;
    public static readonly int LEVEL_UNCOMMON = 1;
    public static readonly int LEVEL_RARE = 2;
    public static readonly int LEVEL_EPIC = 3;
    public static readonly int LEVEL_LEGENDARY = 4;
    public static readonly int LEVEL_MYTHICAL = 5;

    public int level;

    public virtual string GetDebugName() => throw new NotImplementedException();
    public virtual string GetDesc(bool withUpgrade, int lev) => throw new NotImplementedException();
    public virtual string GetDescFirstWithoutColor() => throw new NotImplementedException();
    public virtual void Apply(Hero hero) => throw new NotImplementedException();
    public virtual float GetChanceWeight() => 1f;
    public virtual TrinketEffectGroup GetGroup() => throw new NotImplementedException();
    public virtual int GetRarity() => throw new NotImplementedException();
    public virtual int GetMaxLevel() => throw new NotImplementedException();
    public virtual SpriteHandle[] GetSprites() => throw new NotImplementedException();
    public TrinketEffect GetCopy() => throw new NotImplementedException();
}
