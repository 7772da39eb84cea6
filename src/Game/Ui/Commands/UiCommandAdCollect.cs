namespace Ui;

/// <summary>Lets the dragon drop the reward of a film.</summary>
public class UiCommandAdCollect : UiCommand
{
    public override void Apply(Simulator sim)
    {
        World world = sim.activeWorld;
        CurrencyType type = world.adRewardCurrencyType;
        double amount = world.adRewardAmount;
        world.adDragonState = World.AdDragonState.ACTIVATE;
        world.adDragonTimeCounter = 0f;
        DragonRain.DropCurrency(world, type, amount, type == CurrencyType.GOLD ? 20 : 10);
        if (world.canDropCandies)
            DragonRain.DropCandies(world);
        world.shouldSoftSave = true;
        PlayfabManager.SendPlayerEvent("ad_watched", new Dictionary<string, object> { ["currency_type"] = type.ToString(), ["amount"] = amount }, sim, true);
    }
}
