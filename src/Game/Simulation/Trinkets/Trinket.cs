namespace Simulation;

/// <summary>A piece of jewellery with up to three effects that a hero wears.</summary>
public partial class Trinket
{
    public List<TrinketEffect> effects;
    public TrinketUpgradeReq req;

    public Trinket(List<TrinketEffect> effects, TrinketUpgradeReq req)
    {
        this.effects = effects;
        this.req = req;
        OnLevelChanged();
    }

    public static Trinket GetRandom() => throw new NotImplementedException();
    public static TrinketEffect? GetEffectWithDebugName(string name) => throw new NotImplementedException();
    public static TrinketUpgradeReq? GetReqWithDebugName(string name) => throw new NotImplementedException();
    public int GetTotalLevel() => throw new NotImplementedException();
    public bool IsCapped() => throw new NotImplementedException();
    public TrinketEffect? GetTrinketEffectToUpgrade() => throw new NotImplementedException();
    public int GetTrinketEffectIndexToUpgrade() => throw new NotImplementedException();
    public void OnLevelChanged() => throw new NotImplementedException();
    public double GetUpgradeCost(int level) => throw new NotImplementedException();
    public double GetDestroyReward() => throw new NotImplementedException();
    public double GetDestroyCostCredits() => throw new NotImplementedException();
    public int GetRarity() => throw new NotImplementedException();
    public string GetDesc() => throw new NotImplementedException();
    public string GetDescFirst() => throw new NotImplementedException();
    public string GetDescFirstWithoutColor() => throw new NotImplementedException();
    public SpriteHandle? GetRenderSprite() => throw new NotImplementedException();
}
