namespace Simulation;

public partial class World
{
    public void UpdateAdDragon(float dt) => throw new NotImplementedException();

    public void ActivateAdDragon() => throw new NotImplementedException();

    public void OnAdCancel() => throw new NotImplementedException();

    public double GetCurrencyDragonReward(CurrencyType rewardType) => throw new NotImplementedException();

    public double GetStageFactorForAdDragonGoldReward(int stageNo) => throw new NotImplementedException();

    public double GetStageFactorForCurrencyDragonReward(int stageNo) => throw new NotImplementedException();

    public void UpdateCurrencyDragons(float dt, Taps? taps) => throw new NotImplementedException();

    public void UpdateSwarmDragons(float dt) => throw new NotImplementedException();
}
