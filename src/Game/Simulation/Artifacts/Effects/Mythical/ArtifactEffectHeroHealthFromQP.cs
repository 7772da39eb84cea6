namespace Simulation;

/// <summary>Hero health for the quality of all artifacts together.</summary>
public sealed class ArtifactEffectHeroHealthFromQP() : ArtifactEffectFromQP(ArtifactEffectType.HealthHeroFromQP, "HERO_HEALTH_FROM_QP", HEALTH_BONUS)
{
    private static readonly double[] HEALTH_BONUS = RankTable.From(0.1m).To(4, 0.5m).Then(1.2m).To(9, 2).To(14, 4).To(19, 7)
        .To(24, 11).To(29, 16).To(34, 22).To(39, 29).To(44, 37).To(49, 47).To(54, 59).To(58, 75).To(85, 210).To(94, 300)
        .To(121, 840).To(127, 1080).Then(1100).To(134, 1340).To(140, 1700).To(149, 2600).Doubles();

    protected override void AddTo(UniversalTotalBonus totBonus, double bonus) => totBonus.healthHeroFactor += bonus;
}
