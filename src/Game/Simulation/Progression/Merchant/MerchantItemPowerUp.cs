namespace Simulation;

public class MerchantItemPowerUp : MerchantItem
{
    public static int BASE_COUNT = 2;
    public static int BASE_COST = 10;
    public const float DUR = 60f;
    public const double DAMAGE_FACTOR_ADD = 1.5;

    public override string GetId() => MerchantItemIds.POWER_UP;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_POWERUP");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_POWERUP"),
        GameMath.GetPercentString(DAMAGE_FACTOR_ADD, true), GameMath.GetTimeLessDetailedString(DUR, true));

    /// <summary>Not where the ring fights alone.</summary>
    public override bool IsOfUse(World world) => world.heroes.Count > 0;

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartPowerUp(DUR, DAMAGE_FACTOR_ADD);
        PlayUiSound(SoundArchieve.inst.merchantItemPowerUp);
    }
}
