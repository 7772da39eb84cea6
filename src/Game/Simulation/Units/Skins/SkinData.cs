namespace Simulation;

/// <summary>A look of a hero, granted by evolution or bought.</summary>
public class SkinData : IComparable<SkinData>
{
    public enum UnlockType
    {
        HERO_EVOLVE_LEVEL = 0,
        CURRENCY = 1,
    }

    private const int NUM_EVOLVE_SKINS = 7;

    public HeroDataBase belongsTo;
    public int id;
    public string nameKey = "NAME";
    public bool isNew = true;
    public bool isRevealed;
    /// <summary>Position in the hero's art: 1 to 7 evolve skins, 8 pajama, 9 rare, 10 epic.</summary>
    public int index;
    public SkinUnlockReq? unlockRequirement;
    public UnlockType unlockType;
    public CurrencyType currency;
    /// <summary>The price; for an evolve skin the evolve level that grants it.</summary>
    public double cost;

    public string GetName() => index > NUM_EVOLVE_SKINS
        ? LM.Get(nameKey)
        : string.Format(LM.Get("HERO_EVOLVE_SKIN_COMBINER"), LM.Get(nameKey), LM.Get(belongsTo.nameKey));

    public string GetKey() => index > NUM_EVOLVE_SKINS ? nameKey : belongsTo.nameKey + "_" + nameKey;

    public string GetUnlockHint() => unlockRequirement!.GetReqString(unlockType != UnlockType.HERO_EVOLVE_LEVEL);

    public bool CanAfford(double bid) => bid >= cost;

    public bool IsUnlockRequirementSatisfied(Simulator sim) => unlockRequirement == null || unlockRequirement.IsSatisfied(sim, this);

    public bool WillSkinUnlockOnHeroLevel(int level) =>
        unlockRequirement is SkinUnlockReqHeroLevel requirement && level >= requirement.targetEvolveLevel;

    /// <summary>A granted evolve skin waits for its reveal; a bought one has been seen in the shop.</summary>
    public bool IsRevealed(bool isBought)
    {
        if (!isBought || isRevealed)
            return isRevealed;
        return unlockType switch
        {
            UnlockType.CURRENCY => true,
            UnlockType.HERO_EVOLVE_LEVEL => false,
            _ => throw new NotImplementedException(unlockType.ToString()),
        };
    }

    /// <summary>Sorts by falling evolve level.</summary>
    public int CompareTo(SkinData? other)
    {
        if (other == null)
            return -1;
        return unlockRequirement is SkinUnlockReqHeroLevel mine && other.unlockRequirement is SkinUnlockReqHeroLevel theirs
            ? theirs.targetEvolveLevel - mine.targetEvolveLevel
            : other.index - index;
    }
}
