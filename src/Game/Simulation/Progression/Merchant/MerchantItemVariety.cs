namespace Simulation;

public class MerchantItemVariety : MerchantItem
{
    public static int BASE_COUNT = 1;
    public static int BASE_COST = 100;

    public override string GetId() => MerchantItemIds.CHARM_VARIETY;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_VARIETY");

    public override string GetDescriptionString(Simulator sim) =>
        string.Format(LM.Get("MERCHANT_ITEM_DESC_VARIETY"), Wuxe.csm("4"), Wuxe.csm("3"));

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartVariety();
        PlayUiSound(SoundArchieve.inst.merchantItemPowerUp);
    }
}
