namespace Simulation;

/// <summary>Enemies drop power-ups that make plain hits stronger.</summary>
public sealed class ArtifactEffectPowerupNonCritDamage() : ArtifactEffectPowerup(ArtifactEffectType.PowerupCritChance, "POWERUP_NONCRIT_DAMAGE", minRequiredMythical: 10, bonusFactor: 2)
{
    public const float DURATION = 40f;

    private static readonly float[] NON_CRIT_DAMAGE_ADD =
        RankTable.Of(MAX_RANK + 1, rank => rank < 80 ? 0.25m + 0.05m * (rank / 5) : 1 + 0.1m * (rank / 5 - 15)).Floats();

    public static double GetNonCritDamageAdd(int rank) => NON_CRIT_DAMAGE_ADD[rank];
    public override double GetUpgradeCost(int rank) => UPGRADE_COST[rank] * 2;

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.damageFactor += GetBonus(rank);
        totBonus.powerupNonCritDamageFactorBonus += GetNonCritDamageAdd(rank);
        totBonus.powerupNonCritDamageDuration += DURATION;
        totBonus.powerupNonCritDamageDropChance += GetDropChance(rank);
    }

    protected override object[] GetValueTexts(int rank) =>
    [
        PercentWithGain(GetBonus, rank), PercentWithGain(GetDropChance, rank),
        // Plain hits are doubled before the rank adds its share.
        PercentWithGain(r => 1 + GetNonCritDamageAdd(r), rank),
        GameMath.GetTimeInMilliSecondsString(DURATION),
    ];
}
