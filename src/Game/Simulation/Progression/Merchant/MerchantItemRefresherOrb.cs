namespace Simulation;

public class MerchantItemRefresherOrb : MerchantItem
{
    public static int BASE_COUNT = 3;
    public static int BASE_COST = 10;
    public const float DUR = 10f;
    public const float REFRESH_MULT = 20f;

    public override string GetId() => MerchantItemIds.REFRESHER_ORB;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_REFRESHERORB");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_REFRESHERORB"),
        (int)MathF.Round(REFRESH_MULT), GameMath.GetTimeLessDetailedString(DUR, true));

    /// <summary>Not where the ring fights alone.</summary>
    public override bool IsOfUse(World world) => world.heroes.Count > 0;

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartRefresherOrb(DUR, REFRESH_MULT);
        PlayUiSound(SoundArchieve.inst.merchantItemRefresherOrb);
    }
}
