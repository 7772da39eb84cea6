/*
 * Sets out the signatures through which currencies, drops, power-ups and their timers are reached
 * on World. Each body throws NotImplementedException, so a call compiles but ends in that
 * exception before any field of the world changes.
 */
namespace Simulation;

public partial class World
{
    /// <summary>
    /// A throw expression fits any return type, which is why void methods and those with a result
    /// share the same form here.
    /// </summary>
    public void AddGold(double amount) => throw new NotImplementedException();

    public void AddMythstone(double amount) => throw new NotImplementedException();

    public void AddCredit(double amount) => throw new NotImplementedException();

    public void AddToken(double amount) => throw new NotImplementedException();

    public void AddScrap(double amount) => throw new NotImplementedException();

    public void AddAeon(double amount) => throw new NotImplementedException();

    public void AddCandy(double amount) => throw new NotImplementedException();

    /// <summary>
    /// Takes a whole number, unlike the double used for the currencies above, so a caller with a
    /// fractional amount has to decide how to round.
    /// </summary>
    public void AddTrinketBox(int amount) => throw new NotImplementedException();

    /// <summary>
    /// The exception takes the place of a result here: a caller gets no zero that it could read as
    /// nothing earned.
    /// </summary>
    public double GetAndZeroEarnedMythstone() => throw new NotImplementedException();

    public double GetAndZeroEarnedCredit() => throw new NotImplementedException();

    public double GetAndZeroEarnedToken() => throw new NotImplementedException();

    public double GetAndZeroEarnedScrap() => throw new NotImplementedException();

    public double GetAndZeroEarnedAeon() => throw new NotImplementedException();

    public double GetAndZeroEarnedCandy() => throw new NotImplementedException();

    public double GetAndZeroEarnedRiftPoints() => throw new NotImplementedException();

    public int GetAndZeroEarnedTrinketBox() => throw new NotImplementedException();

    /// <summary>
    /// The signature allows null, so the compiler makes callers handle it, but a call ends in the
    /// exception and returns neither null nor an Unlock.
    /// </summary>
    public Unlock? GetAndNullEarnedUnlock() => throw new NotImplementedException();

    public void OnDropCollected(Drop drop) => throw new NotImplementedException();

    public void RainGold(double amount) => throw new NotImplementedException();

    public void RainTokens(double amount) => throw new NotImplementedException();

    public void RainScraps(double amount) => throw new NotImplementedException();

    public void RainCredits(double amount) => throw new NotImplementedException();

    public void RainTrinketPacks(int amount) => throw new NotImplementedException();

    public void RainCurrencyOnUi(UiState state, CurrencyType currencyType, double amount, DropPosition dropPos) => throw new NotImplementedException();

    /// <summary>
    /// The spelling is part of the public name, so a rename has to reach the callers too.
    /// </summary>
    public void CollectDropsImmidiately() => throw new NotImplementedException();

    public void TryCollectOfflineEarnings() => throw new NotImplementedException();

    /// <summary>
    /// Not the same as the field isIdleGainActive, which differs only in its first letter and is
    /// set by UpdateIdleGain on each pass. Leaving out or adding the parentheses picks the other
    /// kind of member.
    /// </summary>
    public bool IsIdleGainActive() => throw new NotImplementedException();

    public float GetGoldMultTenChance() => throw new NotImplementedException();

    public double GetEpicBossMythstoneDrop(int stage) => throw new NotImplementedException();

    public void StartAutoTap(float dur) => throw new NotImplementedException();

    public void StartTimeWarp(float dur, float speed) => throw new NotImplementedException();

    /// <summary>
    /// UpdateTimedBonuses works from powerUpTimeLeft and powerUpDamageFactorAdd, and this call
    /// leaves both as they were.
    /// </summary>
    public void StartPowerUp(float dur, double damageFactorAdd) => throw new NotImplementedException();

    public void StartGoldBoost(float dur, double goldFactorAdd) => throw new NotImplementedException();

    public void StartRefresherOrb(float dur, float skillCoolFactor) => throw new NotImplementedException();

    public void StartCatalyst(float dur, float progressPercentage) => throw new NotImplementedException();

    public void StartVariety() => throw new NotImplementedException();

    public void StartEmergencyCharm() => throw new NotImplementedException();

    public void StartShield(float dur) => throw new NotImplementedException();

    public void AddPowerupNonCritDamage() => throw new NotImplementedException();

    public void AddPowerupCooldown() => throw new NotImplementedException();

    public void AddPowerupRevive() => throw new NotImplementedException();

    /// <summary>
    /// The timer getters throw instead of returning zero, so they cannot be used to ask whether a
    /// bonus is running.
    /// </summary>
    public float GetTimeWarpTimeLeft() => throw new NotImplementedException();

    public float GetTimeWarpTimeMax() => throw new NotImplementedException();

    public float GetAutoTapTimeLeft() => throw new NotImplementedException();

    public float GetAutoTapTimeMax() => throw new NotImplementedException();

    public float GetPowerUpTimeLeft() => throw new NotImplementedException();

    public float GetPowerUpTimeMax() => throw new NotImplementedException();

    public float GetGoldBoostTimeLeft() => throw new NotImplementedException();

    public float GetGoldBoostTimeMax() => throw new NotImplementedException();

    public float GetRefresherOrbTimeLeft() => throw new NotImplementedException();

    public float GetRefresherOrbTimeMax() => throw new NotImplementedException();

    public float GetCatalystTimeLeft() => throw new NotImplementedException();

    public float GetCatalystTimeMax() => throw new NotImplementedException();

    public float GetShieldTimeLeft() => throw new NotImplementedException();

    public float GetTimeHolderTimeLeft() => throw new NotImplementedException();

    public float GetTimeHolderTimeMax() => throw new NotImplementedException();
}
