namespace Ui;

/// <summary>Buys one of the merchant's items.</summary>
public class UiCommandBuyMerchantItem : UiCommand
{
    public int index;

    public override void Apply(Simulator sim) => sim.TryBuyMerchantItem(index);
}
