namespace Simulation;

public class MerchantItemShield : MerchantItem
{
    public static int BASE_COUNT = 5;
    public static int BASE_COST = 30;
    public const float DURATION = 30f;
    public const float REVIVE_DUR_SPEED_FACTOR = 10f;

    public override string GetId() => MerchantItemIds.SHIELD;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_SHIELD");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_SHIELD"),
        Wuxe.csm(GameMath.GetPercentString(REVIVE_DUR_SPEED_FACTOR, true)),
        Wuxe.csm(GameMath.GetTimeLessDetailedString(DURATION, true)) + BonusTime(sim.activeWorld.universalBonus.shieldDurationAdd));

    public override string GetSecondaryDescriptionString(Simulator sim) => LM.Get("MERCHANT_ITEM_WARNING_TIMEWARP");

    /// <summary>Whoever joins later gets none.</summary>
    public override bool IsOfUse(World world) => world.heroes.Count > 0;

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartShield(DURATION + sim.activeWorld.universalBonus.shieldDurationAdd);
    }
}
