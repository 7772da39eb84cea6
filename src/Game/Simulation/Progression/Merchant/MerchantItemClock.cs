namespace Simulation;

public class MerchantItemClock : MerchantItem
{
    public static int BASE_COUNT = 1;
    public static int BASE_COST = 25;
    public const float TIME_ADD_RATIO = 0.25f;

    public override string GetId() => MerchantItemIds.CLOCK;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_CLOCK");

    public override string GetDescriptionString(Simulator sim) =>
        string.Format(LM.Get("MERCHANT_ITEM_DESC_CLOCK"), GameMath.GetPercentString(TIME_ADD_RATIO, false));

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        ((ChallengeTime)sim.activeWorld.activeChallenge).AddTimeShield(TIME_ADD_RATIO);
    }
}
