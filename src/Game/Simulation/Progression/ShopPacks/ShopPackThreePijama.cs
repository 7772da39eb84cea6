namespace Simulation;

/// <summary>Never drawn, but runs on in saves that hold it, until one of its skins is bought.</summary>
public class ShopPackThreePijama : ShopPackTimedOffer
{
    public static bool appeared;

    /// <summary>The evolution that some hero must have.</summary>
    public int appearLevel = 1;

    public ShopPackThreePijama() : base(OfferId.THREE_PIJAMA_PACK)
    {
        name = "SHOP_PACK_THREE_PIJAMAS";
        currency = CurrencyType.CREDITS;
        cost = 1000;
        numSkins = 3;
        totalTime = PIJAMA_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => appeared ? 5f : float.PositiveInfinity;

    public override bool CanAppear(Simulator sim)
    {
        if (!ShopPackStarter.appeared || OwnsAnySkin(sim))
            return false;
        foreach (string id in (string[])[HeroIds.BELLY, HeroIds.VEXX, HeroIds.HILT])
        {
            if (!sim.IsHeroUnlocked(id) || sim.GetHeroDataBase(id).evolveLevel <= 0)
                return false;
        }
        return sim.allHeroes.Exists(hero => hero.evolveLevel >= appearLevel);
    }

    public override void OnAppeared()
    {
        appeared = true;
        base.OnAppeared();
    }

    public override List<int> GetSkins() => [HeroSkins.VEXX_PIJAMA, HeroSkins.HILT_PIJAMA, HeroSkins.BELLY_PIJAMA];

    public override bool ShouldDiscard(Simulator sim) => OwnsAnySkin(sim);

    public override bool ShouldOverrideExisting(Simulator sim) => !appeared;

    private static bool OwnsAnySkin(Simulator sim) =>
        sim.IsSkinBought(HeroSkins.BELLY_PIJAMA) || sim.IsSkinBought(HeroSkins.VEXX_PIJAMA) || sim.IsSkinBought(HeroSkins.HILT_PIJAMA);
}
