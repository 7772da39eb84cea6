namespace Ui;

/// <summary>Collects the gems of a film.</summary>
public class UiCommandFreeCreditsCollect : UiCommand
{
    public bool isHubShop;
    public DropPosition dropPosition;

    public override void Apply(Simulator sim)
    {
        double amount = PlayfabManager.titleData.freeCreditsAmount;
        if (isHubShop)
            sim.activeWorld.RainCurrencyOnUi(UiState.HUB_SHOP, CurrencyType.CREDITS, amount, dropPosition);
        else
            DragonRain.DropCurrency(sim.activeWorld, CurrencyType.CREDITS, amount, 10);
        sim.activeWorld.shouldSoftSave = true;
        PlayfabManager.SendPlayerEvent("free_credits", new Dictionary<string, object> { ["currency_type"] = nameof(CurrencyType.CREDITS), ["amount"] = amount }, sim, true);
    }
}
