namespace Simulation;

/// <summary>Enemies drop power-ups that heal heroes and get them up again faster.</summary>
public sealed class ArtifactEffectPowerupRevive() : ArtifactEffectPowerup(ArtifactEffectType.PowerupRevive, "POWERUP_REVIVE", minRequiredMythical: 12, bonusFactor: 20)
{
    public const float DURATION = 20f;

    private static readonly double[] HEALTH_REGEN = RankTable.Of(MAX_RANK + 1, rank => 0.02m + 0.01m * (rank / 20)).Doubles();
    private static readonly float[] REV_SPEED_ADD = RankTable.Of(MAX_RANK + 1, rank => 0.25m + 0.05m * (rank / 5)).Floats();

    public static double GetHealthRegen(int rank) => HEALTH_REGEN[rank];
    public static float GetReviveSpeedAdd(int rank) => REV_SPEED_ADD[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.healthHeroFactor += GetBonus(rank);
        totBonus.powerupReviveDuration += DURATION;
        totBonus.powerupReviveHealthRegen += GetHealthRegen(rank);
        totBonus.powerupReviveSpeedAdd += GetReviveSpeedAdd(rank);
        totBonus.powerupReviveDropChance += GetDropChance(rank);
    }

    protected override object[] GetValueTexts(int rank) =>
    [
        PercentWithGain(GetBonus, rank), PercentWithGain(GetDropChance, rank), PercentWithGain(GetHealthRegen, rank),
        PercentWithGain(GetReviveSpeedAdd, rank), GameMath.GetTimeInMilliSecondsString(DURATION),
    ];
}
