using System.Globalization;

namespace Simulation;

/// <summary>The single effect of a mythical artifact; the player raises its rank instead of drawing a quality.</summary>
public abstract class ArtifactEffectMythical : ArtifactEffect
{
    private const double QUALITY_PER_RANK = 5000;

    /// <summary>The price of the step from each rank to the next, unless a kind has prices of its own.</summary>
    public static readonly double[] UPGRADE_COST = RankTable.From(100000).To(9, 1e6m).To(27, 1e7m).To(39, 2.2e7m).To(60, 6.4e7m)
        .To(84, 1.6e8m).To(98, 3e8m).To(149, 1.32e9m).To(175, 2.1e9m).To(199, 3.3e9m).Doubles();

    public int rank;

    /// <summary>Switched off by the player: adds nothing, but keeps its rank and quality.</summary>
    public bool forcedDisable;

    private readonly ArtifactEffectType type;
    private readonly string keyWord;
    private readonly int maxRank;
    private readonly int minRequiredMythical;
    private readonly bool canBeDisabled;

    /// <param name="minRequiredMythical">How many mythical artifacts the player must own before this one is offered.</param>
    protected ArtifactEffectMythical(ArtifactEffectType type, string keyWord, int maxRank, int minRequiredMythical, bool canBeDisabled = false)
    {
        this.type = type;
        this.keyWord = keyWord;
        this.maxRank = maxRank;
        this.minRequiredMythical = minRequiredMythical;
        this.canBeDisabled = canBeDisabled;
    }

    public virtual double GetUpgradeCost(int rank) => UPGRADE_COST[rank];
    public int GetMinRequiredMythical() => minRequiredMythical;
    public int GetMaxRank() => maxRank;
    public string GetName() => LM.Get("ARTIFACT_NAME_" + keyWord);
    public bool CanBeDisabled() => canBeDisabled;
    public int GetRank() => rank;

    /// <summary>A rank beyond the tables becomes the nearest one in them.</summary>
    public void SetRank(int rank) => this.rank = Math.Clamp(rank, 0, maxRank);

    public void IncreaseRank() => SetRank(rank + 1);
    public bool IsMaxRanked() => rank >= maxRank;

    public sealed override void Apply(UniversalTotalBonus totBonus)
    {
        if (!forcedDisable)
            AddTo(totBonus);
    }

    /// <summary>What the rank adds to the bonuses.</summary>
    protected abstract void AddTo(UniversalTotalBonus totBonus);

    public override double GetQuality() => QUALITY_PER_RANK * rank + QUALITY_PER_RANK;
    public sealed override double GetQuality(double amount) => GetQuality();
    public override string GetAmountString() => GetAmountString(GetAmount());
    public override string GetAmountString(double amount) => "+" + GameMath.GetPercentString(amount, false);
    public override string GetStringSelf() => GetString(rank);

    /// <summary>What the effect does at a rank, with what the next rank adds.</summary>
    public string GetString(int rank) =>
        string.Format(CultureInfo.InvariantCulture, LM.Get(GetTextKey(rank)), GetValueTexts(rank));

    protected virtual string GetTextKey(int rank) => "ARTIFACT_EFFECT_" + keyWord;

    protected abstract object[] GetValueTexts(int rank);

    public override ArtifactEffectCategory GetCategorySelf() => ArtifactEffectCategory.MYTH;
    public override ArtifactEffectType GetEffectTypeSelf() => type;
    public override int GetLevel() => LEVEL_MYTHICAL;
    public override float GetChanceWeight() => 30f;

    public override ArtifactEffect GetCopy()
    {
        var copy = (ArtifactEffectMythical)MemberwiseClone();
        copy.forcedDisable = false;
        return copy;
    }

    public override double GetStoredNumber() => rank;
    public override void Restore(double storedNumber) => SetRank((int)storedNumber);

    // Mythical effects are neither drawn by quality nor capped.
    public override bool IsLimited() => throw new NotImplementedException();
    public override double GetReqMinQuality() => throw new NotImplementedException();
    public override double GetAmountMin() => throw new NotImplementedException();
    public override double GetAmountMax() => throw new NotImplementedException();
    public override double GetAmountAllowed(List<Artifact> otherArtifacts) => throw new NotImplementedException();
    public override void SetQuality(double quality) => throw new NotImplementedException();

    protected static string Percent(float value) => GameMath.GetPercentString(value, false);
    protected static string Percent(double value) => GameMath.GetPercentString(value, false);
    protected static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);

    protected string PercentWithGain(Func<int, float> value, int rank) => WithGain(Percent(value(rank)), GetGain(value, rank), Percent);
    protected string PercentWithGain(Func<int, double> value, int rank) => WithGain(value, rank, Percent);

    protected string WithGain(Func<int, double> value, int rank, Func<double, string> text) =>
        WithGain(text(value(rank)), GetGain(value, rank), text);

    protected static string WithGain<T>(string value, T gain, Func<T, string> text) where T : struct, INumber<T> =>
        value + Wuxe.csart(gain > T.Zero ? " (+" + text(gain) + ")" : "");

    protected T GetGain<T>(Func<int, T> value, int rank) where T : struct, INumber<T> =>
        rank < maxRank ? value(rank + 1) - value(rank) : T.Zero;
}
