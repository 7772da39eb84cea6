using Engine.Host;

namespace Simulation;

public class MerchantItemGoldBag : MerchantItem
{
    public static int BASE_COUNT = 5;
    public static int BASE_COST = 10;
    public static double AMOUNT = 6000;

    public override string GetId() => MerchantItemIds.GOLD_PACK;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_GOLDBAG");

    public override string GetDescriptionString(Simulator sim)
    {
        float factor = sim.activeWorld.universalBonus.goldBagValueFactor;
        double amount = GetAmountOfGold(sim) / factor;
        double added = amount * (factor - 1f);
        return string.Format(LM.Get("MERCHANT_ITEM_DESC_GOLDBAG"),
            Wuxe.csm(GameMath.GetDoubleString(amount)) + (added > 0 ? Bonus(GameMath.GetDoubleString(added)) : ""));
    }

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        double amount = GetAmountOfGold(sim);
        Log.Message(GameMath.GetDoubleString(amount));
        sim.activeWorld.RainGold(amount);
        PlayUiSound(SoundArchieve.inst.merchantItemGoldBag);
    }

    public double GetAmountOfGold(Simulator sim)
    {
        World world = sim.activeWorld;
        int stage = world.GetStageNumber();
        if (world.activeChallenge is ChallengeStandard standard && ChallengeStandard.IsBossWave(standard.totWave))
            stage--;
        UniversalTotalBonus bonus = world.universalBonus;
        double amount = GetStageFactor(stage) * AMOUNT * UnitMath.GetGoldToDropForPower(stage)
            * bonus.goldFactor * bonus.mineGoldFactor * bonus.goldBagValueFactor;
        return bonus.goldBagAdDragonFactor * amount * world.activeChallenge.totalGainedUpgrades.goldFactor
            * (bonus.bountyIncreasePerDamageTakenFromHero * 50 + 1);
    }

    public static double GetStageFactor(int stage) => Math.Max(1, (stage - 200) * 0.04 + 1);
}
