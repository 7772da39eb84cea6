namespace Simulation;

public class MerchantItemGoldBoost : MerchantItem
{
    public static int BASE_COUNT = 3;
    public static int BASE_COST = 30;
    public const float DUR = 300f;
    public const double GOLD_FACTOR_ADD = 2;

    public override string GetId() => MerchantItemIds.GOLD_BOOST;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_GOLD_BOOST");

    public override string GetDescriptionString(Simulator sim)
    {
        UniversalTotalBonus bonus = sim.activeWorld.universalBonus;
        float valueAdd = bonus.horseshoeValueFactor - 1f;
        return string.Format(LM.Get("MERCHANT_ITEM_DESC_GOLD_BOOST"),
            Wuxe.csm(GameMath.GetPercentString(GOLD_FACTOR_ADD, true)) + (valueAdd > 0f ? Bonus(GameMath.GetPercentString(valueAdd, false)) : ""),
            Wuxe.csm(GameMath.GetTimeLessDetailedString(DUR, true)) + BonusTime(bonus.horseshoeDurationAdd));
    }

    public override string GetSecondaryDescriptionString(Simulator sim) => LM.Get("MERCHANT_ITEM_WARNING_TIMEWARP");

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        UniversalTotalBonus bonus = sim.activeWorld.universalBonus;
        sim.activeWorld.StartGoldBoost(DUR + bonus.horseshoeDurationAdd, GOLD_FACTOR_ADD + (bonus.horseshoeValueFactor - 1f));
        PlayUiSound(SoundArchieve.inst.merchantItemPowerUp);
    }
}
