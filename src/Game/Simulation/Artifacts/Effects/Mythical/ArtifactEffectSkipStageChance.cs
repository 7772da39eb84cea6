namespace Simulation;

/// <summary>Skips whole stages, up to a stage.</summary>
public sealed class ArtifactEffectSkipStageChance() : ArtifactEffectMythical(ArtifactEffectType.StageSkipChance, "STAGE_SKIP_CHANCE", MAX_RANK, minRequiredMythical: 4, canBeDisabled: true)
{
    public const int MAX_RANK = 129;

    private static readonly float[] SKIP_CHANCES = RankTable.From(0.26m).To(64, 0.9m).To(129, 0.9m).Floats();
    private static readonly int[] BELOW_STAGES = RankTable.From(155).To(120, 755).Then(780).To(129, 820).Integers();

    public static float GetSkipStageChance(int rank) => SKIP_CHANCES[rank];
    public static int GetBelowStage(int rank) => BELOW_STAGES[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.stageSkipChanceAdd += GetSkipStageChance(rank);
        totBonus.skipStageBelow += GetBelowStage(rank);
    }

    public override double GetAmount() => GetSkipStageChance(rank);

    protected override object[] GetValueTexts(int rank) =>
        [PercentWithGain(GetSkipStageChance, rank), WithGain(Number(GetBelowStage(rank)), GetGain(GetBelowStage, rank), Number)];
}
