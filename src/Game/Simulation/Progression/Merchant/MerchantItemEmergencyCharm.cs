namespace Simulation;

public class MerchantItemEmergencyCharm : MerchantItem
{
    public static int BASE_COUNT = 5;
    public static int BASE_COST = 50;

    public override string GetId() => MerchantItemIds.EMERGENCY_CHARM;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_EMERGENCY_CHARM");

    public override string GetDescriptionString(Simulator sim) => LM.Get("MERCHANT_ITEM_DESC_EMERGENCY_CHARM");

    public override void Apply(Simulator sim)
    {
        sim.activeWorld.StartEmergencyCharm();
        PlayUiSound(SoundArchieve.inst.merchantItemPowerUp);
    }
}
