using System.Reflection;

namespace Simulation;

/// <summary>
/// The class-level state that belongs to the game being played. Every new, restored or adopted game starts by
/// resetting it. A copy of the game that re-simulates time away writes it too, so it is put back afterwards.
/// </summary>
public static class SharedState
{
    private static readonly Type[] OWNERS =
    [
        typeof(TutorialManager), typeof(UiManager), typeof(PlayerStats), typeof(GameMath), typeof(LM), typeof(Simulator),
        typeof(CharmDataBase), typeof(ArtifactEffectGearMultiplier), typeof(ShopPackStarter), typeof(ShopPackXmas),
        typeof(ShopPackThreePijama), typeof(ShopPackBigGem), typeof(ShopPackBigGemTwo),
        typeof(ShopPackRiftOffer01), typeof(ShopPackRiftOffer02), typeof(ShopPackRiftOffer03),
    ];

    /// <summary>As before the first game of the process. The counters of <see cref="PlayerStats"/> belong to the player and stay.</summary>
    public static void Reset()
    {
        TutorialManager.Reset();
        GameMath.ForgetSeeds();
        GameMath.NOTATION_STYLE = GameMath.NotationStyle.CLASSIC;
        CharmDataBase.NotOpenedCounters = [];
        ArtifactEffectGearMultiplier.totalDamageBonus = 0;
        ArtifactEffectGearMultiplier.totalHealthBonus = 0;
        ArtifactEffectGearMultiplier.totalGoldBonus = 0;
        ShopPackStarter.appeared = false;
        ShopPackStarter.appearedBefore = false;
        ShopPackStarter.purchased = false;
        ShopPackXmas.purchased = false;
        ShopPackThreePijama.appeared = false;
        ShopPackBigGem.appeared = false;
        ShopPackBigGemTwo.appeared = false;
        ShopPackRiftOffer01.appeared = false;
        ShopPackRiftOffer01.purchased = false;
        ShopPackRiftOffer02.appeared = false;
        ShopPackRiftOffer02.purchased = false;
        ShopPackRiftOffer03.appeared = false;
        ShopPackRiftOffer03.purchased = false;
        // What a film still owes went with the game before, and this one may bring its own.
        if (RewardedAdManager.inst is { } ads)
            (ads.shouldGiveReward, ads.shouldGiveRewardCapped, ads.canGiveCrashReward) = (false, false, true);
    }

    /// <summary>Notes everything as it is now; the answer puts it back.</summary>
    public static Action Remember()
    {
        var values = new List<(FieldInfo Field, object? Value)>();
        foreach (Type owner in OWNERS)
        {
            foreach (FieldInfo field in owner.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            {
                if (!field.IsInitOnly && !field.IsLiteral)
                    values.Add((field, field.GetValue(null)));
            }
        }

        RewardedAdManager? ads = RewardedAdManager.inst;
        (bool, bool, bool) owed = ads == null ? default : (ads.shouldGiveReward, ads.shouldGiveRewardCapped, ads.canGiveCrashReward);
        return () =>
        {
            foreach ((FieldInfo field, object? value) in values)
                field.SetValue(null, value);
            if (ads != null)
                (ads.shouldGiveReward, ads.shouldGiveRewardCapped, ads.canGiveCrashReward) = owed;
        };
    }
}
