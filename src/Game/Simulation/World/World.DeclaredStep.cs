namespace Simulation;

public partial class World
{
    public void Update(float dt, Taps? taps) => throw new NotImplementedException();

    public void UpdateBuffEffect(float dt, bool hasAnyRingTap) => throw new NotImplementedException();

    public void UpdateRiftEffects(float dt) => throw new NotImplementedException();

    public void UpdateUnitStats(float dt) => throw new NotImplementedException();

    public void UpdateHeroes(float dt, float blackCurtainTimeFactor) => throw new NotImplementedException();

    public void UpdateProjectiles(float dt) => throw new NotImplementedException();

    public void UpdateTreasureDrops(float dt) => throw new NotImplementedException();

    public void UpdateDrops(float dt, Taps? taps) => throw new NotImplementedException();

    public void UpdatePastDamages(float dt) => throw new NotImplementedException();

    public void UpdateFutureDamages(float dt) => throw new NotImplementedException();

    public void UpdateVisualEffects(float dt) => throw new NotImplementedException();

    public void UpdateVisualLineEffects(float dt) => throw new NotImplementedException();

    public void UpdateMaxStageReached() => throw new NotImplementedException();

    public void UpdateCharmBuffs(float dt) => throw new NotImplementedException();

    public void UpdateTotem(float dt, Taps? taps) => throw new NotImplementedException();

    public bool HasActiveDuck() => throw new NotImplementedException();

    public float GetTimeSpeedFactor() => throw new NotImplementedException();

    public void AddSoundEvent(SoundEvent e) => throw new NotImplementedException();

    public void DamageMain(Unit? damager, UnitHealthy damaged, Damage damage) => throw new NotImplementedException();

    public void UpdateAdDragon(float dt) => throw new NotImplementedException();

    public void ActivateAdDragon() => throw new NotImplementedException();

    public void OnAdCancel() => throw new NotImplementedException();

    public double GetCurrencyDragonReward(CurrencyType rewardType) => throw new NotImplementedException();

    public double GetStageFactorForAdDragonGoldReward(int stageNo) => throw new NotImplementedException();

    public double GetStageFactorForCurrencyDragonReward(int stageNo) => throw new NotImplementedException();

    public void UpdateCurrencyDragons(float dt, Taps? taps) => throw new NotImplementedException();

    public void UpdateSwarmDragons(float dt) => throw new NotImplementedException();
}
