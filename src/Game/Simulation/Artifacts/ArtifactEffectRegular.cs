using System.Globalization;

namespace Simulation;

/// <summary>An effect whose strength is an amount, drawn from quality points once and kept.</summary>
/// <typeparam name="T">What the amount is stored in: float, double or int. It decides how amounts are rounded and added.</typeparam>
public abstract class ArtifactEffectRegular<T>(ArtifactEffectRow row) : ArtifactEffect where T : struct, INumber<T>
{
    public T amount;

    public override bool IsLimited() => true;
    public override double GetReqMinQuality() => row.MinQuality;
    public override float GetChanceWeight() => row.Weight;
    public override double GetAmountMin() => row.AmountMin;
    public override double GetAmountMax() => row.AmountMax;

    public override double GetAmountAllowed(List<Artifact> otherArtifacts) => row.Cap - double.CreateChecked(GetSum(otherArtifacts));

    protected T GetSum(List<Artifact> artifacts)
    {
        T sum = T.Zero;
        for (int i = 0; i < artifacts.Count; i++)
        {
            List<ArtifactEffect> effects = artifacts[i].effects;
            for (int j = 0; j < effects.Count; j++)
            {
                if (effects[j].GetEffectTypeSelf() == row.Type)
                    sum += ((ArtifactEffectRegular<T>)effects[j]).amount;
            }
        }

        return sum;
    }

    public override void SetQuality(double quality) =>
        amount = row.QualityPerAmount > 0
            ? Round(quality / row.QualityPerAmount)
            : Round(row.AmountMax * (quality / Artifact.OLDER_ARTIFACT_MAX));

    // Whole amounts are cut, all others rounded with halves to even.
    private T Round(double value) =>
        T.CreateTruncating(
            typeof(T) == typeof(int) ? value
            : typeof(T) == typeof(float) || row.RoundsInSinglePrecision ? Wuxe.RoundNumber((float)value, row.Steps)
            : Wuxe.RoundNumber(value, row.Steps));

    public override double GetAmount() => double.CreateChecked(amount);
    public override double GetQuality() => GetQuality(GetAmount());

    public override double GetQuality(double amount) =>
        row.QualityPerAmount > 0 ? row.QualityPerAmount * amount : amount / row.AmountMax * Artifact.OLDER_ARTIFACT_MAX;

    public override string GetAmountString() => GetAmountString(row.IsReduction ? 0 - GetAmount() : GetAmount());

    public override string GetAmountString(double amount)
    {
        string text = typeof(T) == typeof(int) ? ((int)amount).ToString(CultureInfo.InvariantCulture)
            : row.IsTime ? GameMath.GetTimeLessDetailedString(amount, false)
            : typeof(T) == typeof(float) ? GameMath.GetPercentString((float)amount, true)
            : GameMath.GetPercentString(amount, true);
        return row.IsReduction ? text : "+" + text;
    }

    public override string GetStringSelf() => LM.Get("ARTIFACT_EFFECT_" + row.KeyWord);
    public override ArtifactEffectCategory GetCategorySelf() => row.Category;
    public override ArtifactEffectType GetEffectTypeSelf() => row.Type;
    public override int GetLevel() => row.Level;
    public override ArtifactEffect GetCopy() => (ArtifactEffect)MemberwiseClone();
    public override double GetStoredNumber() => GetAmount();
    public override void Restore(double storedNumber) => amount = T.CreateTruncating(storedNumber);
}
