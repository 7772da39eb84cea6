namespace Simulation;

/// <summary>A currency, as pickups on the battle line or on the screen of the quest that pays it.</summary>
public class UnlockRewardCurrency(CurrencyType currencyType, double amount) : UnlockReward
{
    private const int MAX_DROPS = 30;

    public CurrencyType currencyType = currencyType;
    public double amount = amount;

    /// <summary>Set for rewards collected on a screen.</summary>
    public UiState uiState;

    public DropPosition? dropPosition;

    public override RewardCategory rewardCategory => RewardCategory.CURRENCY;

    public double GetAmount() => amount;

    public override void Give(Simulator sim, World world)
    {
        if (uiState != UiState.NONE)
            world.RainCurrencyOnUi(UiState.HUB_ACHIEVEMENTS, currencyType, amount, dropPosition!);
        else
            RainCurrency(world);
    }

    public void RainCurrency(World world)
    {
        int count = amount < MAX_DROPS ? (int)amount : MAX_DROPS;
        for (int i = 0; i < count; i++)
        {
            float x = GameMath.GetRandomFloat(-0.4f, 0.4f, GameMath.RandType.NoSeed);
            float endY = GameMath.GetRandomFloat(-0.35f, 0.25f, GameMath.RandType.NoSeed);
            float speedX = GameMath.GetRandomFloat(-0.35f, 0.35f, GameMath.RandType.NoSeed);
            var drop = new DropCurrency(currencyType, amount / count);
            drop.InitVel(0f, new Vector3(x, 1.15f + 0.2f * i, 0f), endY, new Vector3(speedX, 0f, 0f));
            world.drops.Add(drop);
        }
    }

    public override string GetRewardString() => Text("UNLOCK_REWARD_");

    public override string GetRewardedString() => Text("UNLOCK_REWARDED_");

    private string Text(string prefix) => string.Format(LM.Get(prefix + currencyType switch
    {
        CurrencyType.GOLD => "GOLD",
        CurrencyType.SCRAPS => "SCRAPS",
        CurrencyType.MYTHSTONES => "MYTHSTONES",
        CurrencyType.CREDITS => "GEMS",
        CurrencyType.TOKENS => "TOKENS",
        CurrencyType.AEONS => "AEONS",
        _ => throw new NotImplementedException(),
    }), GameMath.GetDoubleString(amount));
}
