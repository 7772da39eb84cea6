namespace Ui;

/// <summary>Collects a present from the backend, once that has forgotten it.</summary>
public class UiCommandServerRewardCollect : UiCommand
{
    private const int MOST_DROPS = 30;

    /// <summary>Called when the backend did not answer: the present stays, and may be offered again.</summary>
    public Action? onFailed;

    public override void Apply(Simulator sim) => PlayfabManager.EraseReward(isErased =>
    {
        if (!isErased)
        {
            onFailed?.Invoke();
            return;
        }
        if (Main.rewardToClaim is not { } reward)
            return;
        Main.rewardToClaim = null;
        // A cloud save may have replaced the game meanwhile.
        World world = (Main.instance?.sim ?? sim).activeWorld;
        Rain(world, CurrencyType.CREDITS, reward.amountCredits);
        Rain(world, CurrencyType.MYTHSTONES, reward.amountMythstones);
        Rain(world, CurrencyType.SCRAPS, reward.amountScraps);
        Rain(world, CurrencyType.TOKENS, reward.amountToken);
        Rain(world, CurrencyType.AEONS, reward.amountAeons);
        // The backend has forgotten it, so nobody else would.
        Main.instance?.TrySave();
    });

    private static void Rain(World world, CurrencyType type, double amount)
    {
        if (amount <= 0.0)
            return;
        int count = amount < MOST_DROPS ? (int)amount : MOST_DROPS;
        for (int i = 0; i < count; i++)
        {
            var drop = new DropCurrency(type, amount / count);
            float x = GameMath.GetRandomFloat(-0.6f, 0.6f, GameMath.RandType.NoSeed);
            float y = GameMath.GetRandomFloat(-0.25f, 0.15f, GameMath.RandType.NoSeed);
            drop.InitVel(0f, new Vector3(x, y, 0f), y, Vector3.Zero);
            world.drops.Add(drop);
        }
    }
}
