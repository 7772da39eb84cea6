namespace Simulation;

public class UnlockRewardAeonDust(double amount) : UnlockReward
{
    public double amount = amount;
    public UiState uiState;
    public DropPosition? dropPosition;

    public override RewardCategory rewardCategory => RewardCategory.CURRENCY;

    public double GetAmount() => amount;

    public override void Give(Simulator sim, World world) => sim.riftQuestDustCollected += amount;

    public override string GetRewardString() => string.Format(LM.Get("RIFT_AEON_DUSTS"), GameMath.GetDoubleString(amount));

    public override string GetRewardedString() => GetRewardString();
}
