namespace Simulation;

public class MerchantItemAutoTap : MerchantItem
{
    public static int BASE_COUNT = 5;
    public static int BASE_COST = 5;
    public const float DUR = 300f;

    public override string GetId() => MerchantItemIds.AUTO_TAP;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_AUTOTAP");

    public override string GetDescriptionString(Simulator sim)
    {
        string text = string.Format(LM.Get("MERCHANT_ITEM_DESC_AUTOTAP0"), Wuxe.csm(GameMath.GetTimeLessDetailedString(DUR, true)));
        return Wuxe.SizeText(text + " \n" + BonusTime(sim.activeWorld.universalBonus.autoTapDurationAdd), 32);
    }

    public override string GetSecondaryDescriptionString(Simulator sim) => LM.Get("MERCHANT_ITEM_WARNING_TIMEWARP");

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartAutoTap(GetDuration(sim));
        PlayUiSound(SoundArchieve.inst.merchantItemAutoTap);
    }

    public float GetDuration(Simulator sim) => DUR + sim.activeWorld.universalBonus.autoTapDurationAdd;
}
