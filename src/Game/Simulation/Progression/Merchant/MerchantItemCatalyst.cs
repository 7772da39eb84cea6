namespace Simulation;

public class MerchantItemCatalyst : MerchantItem
{
    public static int BASE_COUNT = 4;
    public static int BASE_COST = 75;
    public const float PROGRESS_PER_SECOND = 0.5f;
    public const float DURATION = 15f;

    public override string GetId() => MerchantItemIds.CHARM_CATALYST;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_CATALYST");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_CATALYST"),
        Wuxe.csm(GameMath.GetPercentString(PROGRESS_PER_SECOND, false)), Wuxe.csm(GameMath.GetTimeInSecondsString(DURATION)));

    /// <summary>Why it can't be bought yet.</summary>
    public override string? GetSecondaryDescriptionString(Simulator sim) =>
        IsOfUse(sim.activeWorld) ? null : LM.Get("UI_NO_CHARMS_SUMMONED");

    /// <summary>Not before the first charm is chosen.</summary>
    public override bool IsOfUse(World world) => world.activeChallenge is ChallengeRift { charmBuffs.Count: > 0 };

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        sim.activeWorld.StartCatalyst(DURATION, PROGRESS_PER_SECOND);
        PlayUiSound(SoundArchieve.inst.merchantItemPowerUp);
    }
}
