namespace Simulation;

/// <summary>Enemies drop power-ups that recharge ultimates faster.</summary>
public sealed class ArtifactEffectPowerupCooldown() : ArtifactEffectPowerup(ArtifactEffectType.PowerupCooldown, "POWERUP_COOLDOWN", minRequiredMythical: 8, bonusFactor: 1)
{
    public const float DURATION = 20f;

    private static readonly float[] ULTI_COOLDOWN_ADD = RankTable.Of(MAX_RANK + 1, rank => 0.25m + 0.05m * (rank / 5)).Floats();

    public static float GetUltiCooldownAdd(int rank) => ULTI_COOLDOWN_ADD[rank];
    public override double GetUpgradeCost(int rank) => UPGRADE_COST[rank] * 3;

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.goldFactor += GetBonus(rank);
        totBonus.powerupCooldownDuration += DURATION;
        totBonus.powerupCooldownDropChance += GetDropChance(rank);
        totBonus.powerupCooldownUltiAdd += GetUltiCooldownAdd(rank);
    }

    protected override object[] GetValueTexts(int rank) =>
    [
        PercentWithGain(GetBonus, rank), PercentWithGain(GetDropChance, rank), PercentWithGain(GetUltiCooldownAdd, rank),
        GameMath.GetTimeInMilliSecondsString(DURATION),
    ];
}
