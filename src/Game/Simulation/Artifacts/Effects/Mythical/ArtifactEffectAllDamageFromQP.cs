namespace Simulation;

/// <summary>Damage for the quality of all artifacts together.</summary>
public sealed class ArtifactEffectAllDamageFromQP() : ArtifactEffectFromQP(ArtifactEffectType.DamageFromQP, "ALL_DAMAGE_FROM_QP", DAMAGE_BONUS)
{
    private static readonly double[] DAMAGE_BONUS = RankTable.From(0.01m).To(4, 0.05m).Then(0.12m).To(9, 0.2m).To(14, 0.4m).To(19, 0.7m)
        .To(24, 1.1m).To(29, 1.6m).To(34, 2.2m).To(39, 2.9m).To(44, 3.7m).To(49, 4.7m).To(54, 5.9m).To(58, 7.5m).To(95, 26).To(109, 40)
        .To(129, 80).To(149, 140).Doubles();

    protected override void AddTo(UniversalTotalBonus totBonus, double bonus) => totBonus.damageFactor += bonus;
}
