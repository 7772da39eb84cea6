namespace Simulation;

public class MerchantItemTimeWarp : MerchantItem
{
    public static int BASE_COUNT = 3;
    public static int BASE_COST = 20;
    public const float TIME_WARP_DUR = 150f;
    public const float TIME_WARP_SPEED = 2.5f;

    public override string GetId() => MerchantItemIds.WARP_TIME;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_TIMEWARP");

    public override string GetDescriptionString(Simulator sim)
    {
        UniversalTotalBonus bonus = sim.activeWorld.universalBonus;
        float speedAdd = (bonus.timeWarpSpeedFactor - 1f) * TIME_WARP_SPEED;
        return string.Format(LM.Get("MERCHANT_ITEM_DESC_TIMEWARP"),
            Wuxe.csm(GameMath.GetPercentString(TIME_WARP_SPEED, false)) + (speedAdd > 0f ? Bonus(GameMath.GetPercentString(speedAdd, true)) : ""),
            Wuxe.csm(GameMath.GetTimeDetailedString(TIME_WARP_DUR, true)) + BonusTime(bonus.timeWarpDurationAdd));
    }

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        UniversalTotalBonus bonus = sim.activeWorld.universalBonus;
        sim.activeWorld.StartTimeWarp(TIME_WARP_DUR + bonus.timeWarpDurationAdd, TIME_WARP_SPEED * bonus.timeWarpSpeedFactor);
        PlayUiSound(SoundArchieve.inst.merchantItemTimeWarp);
    }
}
