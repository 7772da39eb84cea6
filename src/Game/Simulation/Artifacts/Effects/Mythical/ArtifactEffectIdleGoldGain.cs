namespace Simulation;

/// <summary>More gold while the ring is left alone.</summary>
public sealed class ArtifactEffectIdleGoldGain() : ArtifactEffectMythical(ArtifactEffectType.IdleGoldGain, "IDLE_GOLD_GAIN", MAX_RANK, minRequiredMythical: 4)
{
    public const int MAX_RANK = 119;

    // One for every five ranks, then none.
    private static readonly float[] DURATIONS = [20f, 18f, 16f, 14f, 12f, 10f, 9f, 8f, 7f, 6f, 5f, 4f, 3f, 2f, 1f, 0.5f, 0.2f, 0.1f];

    private static readonly double[] BONUS_RATIOS = RankTable.From(0.35m).To(23, 1.5m).Then(1.6m).To(36, 2.2m).To(44, 3).To(109, 16).To(119, 19).Doubles();

    /// <summary>How long the ring must rest, in seconds.</summary>
    public static float GetDuration(int rank) => rank / 5 < DURATIONS.Length ? DURATIONS[rank / 5] : 0f;

    public static double GetBonusRatio(int rank) => BONUS_RATIOS[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.goldIdleFactor += GetBonusRatio(rank);
        totBonus.idleBonusAfter += GetDuration(rank);
        totBonus.goldBagAdDragonFactor *= 1 + 0.06 * rank;
    }

    public override double GetAmount() => GetBonusRatio(rank);

    // Without a time to wait, taps don't end it.
    protected override string GetTextKey(int rank) => base.GetTextKey(rank) + (GetDuration(rank) > 0f ? "" : "_ALWAYS");

    protected override object[] GetValueTexts(int rank)
    {
        float fall = -GetGain(GetDuration, rank);
        string fallText = fall > 0f ? " (-" + GameMath.GetTimeInMilliSecondsString(fall) + ")" : "";
        return [GameMath.GetTimeInMilliSecondsString(GetDuration(rank)) + Wuxe.csart(fallText), PercentWithGain(GetBonusRatio, rank)];
    }
}
