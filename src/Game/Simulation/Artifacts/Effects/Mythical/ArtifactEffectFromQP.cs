namespace Simulation;

/// <summary>Turns the quality of all artifacts together into a bonus.</summary>
/// <param name="percentages">By rank: what a hundred points of quality add.</param>
public abstract class ArtifactEffectFromQP(ArtifactEffectType type, string keyWord, double[] percentages)
    : ArtifactEffectMythical(type, keyWord, MAX_RANK, minRequiredMythical: 3)
{
    public const int MAX_RANK = 149;

    // As of the last time the bonuses were summed, for the description.
    private double totalArtifactQuality;

    private double GetPercentage(int rank) => percentages[rank];

    protected sealed override void AddTo(UniversalTotalBonus totBonus)
    {
        totalArtifactQuality = totBonus.totalArtifactQuality;
        AddTo(totBonus, GetPercentage(rank) * totalArtifactQuality * 0.01);
    }

    protected abstract void AddTo(UniversalTotalBonus totBonus, double bonus);

    public override double GetAmount() => GetPercentage(rank) * 0.01;

    protected override object[] GetValueTexts(int rank) =>
        [PercentWithGain(GetPercentage, rank), Percent(GetPercentage(rank) * totalArtifactQuality * 0.01)];
}
