namespace Simulation;

// A world keeps its own gold. Everything else it earns waits here until the model step takes it to the account.
public partial class World
{
    public void AddGold(double amount)
    {
        if (!isCollectingDropsInImmediateMode && activeChallenge is ChallengeRift rift)
        {
            for (int i = 0; i < rift.charmBuffs.Count; i++)
                rift.charmBuffs[i].OnCollectGold();
        }
        gold.Increment(amount);
    }

    public void AddMythstone(double amount) => earnedMythstone += amount;

    public void AddCredit(double amount) => earnedCredit += amount;

    public void AddToken(double amount) => earnedToken += amount;

    public void AddScrap(double amount) => earnedScrap += amount;

    public void AddAeon(double amount) => earnedAeon += amount;

    public void AddCandy(double amount) => earnedCandy += amount;

    public void AddTrinketBox(int amount) => earnedTrinketBoxes += amount;

    public double GetAndZeroEarnedMythstone() => Take(ref earnedMythstone);

    public double GetAndZeroEarnedCredit() => Take(ref earnedCredit);

    public double GetAndZeroEarnedToken() => Take(ref earnedToken);

    public double GetAndZeroEarnedScrap() => Take(ref earnedScrap);

    public double GetAndZeroEarnedAeon() => Take(ref earnedAeon);

    public double GetAndZeroEarnedCandy() => Take(ref earnedCandy);

    public double GetAndZeroEarnedRiftPoints() => Take(ref earnedRiftPoints);

    public int GetAndZeroEarnedTrinketBox() => Take(ref earnedTrinketBoxes);

    public Unlock? GetAndNullEarnedUnlock() => Take(ref earnedUnlock);

    private static T? Take<T>(ref T? earned)
    {
        T? taken = earned;
        earned = default;
        return taken;
    }

    public bool IsIdleGainActive() => isIdleGainActive;

    public float GetGoldMultTenChance() => universalBonus.goldMultTenChanceAdd;

    public double GetEpicBossMythstoneDrop(int stage) =>
        (int)GameMath.PowDouble((stage - 25) / 5, 1.22) + universalBonus.epicBossDropMythstonesAdd + 1;
}
