/*
 * Gives progress to random other charms of a rift in a burst, on a trigger of 63 enemy attacks.
 * The base class spaces the sparks, and Emit picks one charm per spark.
 */
namespace Simulation;

/// <summary>Sparks that charge other charms.</summary>
public sealed class CharmEffectVengefulSparks() : CharmEffectData(
    CharmIds.VengefulSparks, "CHARM_VENGEFUL_SPARKS", numPacksRequired: 20, CharmTrigger.ENEMY_ATTACKS, CharmNumber.Count(63, perStep: -3),
    CharmNumber.Percent(0.3f),
    CharmNumber.Count(3, perMilestone: 1))
{
    protected override CharmBuff CreateBuff() => new CharmBuffVengefulSparks(progressAddAmount: Single(0), totalNumCharms: Count(1));
}

public sealed class CharmBuffVengefulSparks(float progressAddAmount, int totalNumCharms) : CharmBuffBurst(totalNumCharms, TIME_DELAY)
{
    private const float TIME_DELAY = 0.25f;
    /// <summary>
    /// The limit is exclusive: a charm at 1.89 can still be picked, one at 1.9 cannot.
    /// </summary>
    private const float ALMOST_FULL = 1.9f;

    protected override void Emit()
    {
        if (world.activeChallenge is not ChallengeRift rift)
            return;
        // Built again for each spark, so progress gained meanwhile counts. Its own kind is left
        // out, and with no candidate the spark is lost.
        List<CharmBuff> candidates = rift.charmBuffs.FindAll(buff => buff is not CharmBuffVengefulSparks && buff.progress < ALMOST_FULL);
        if (candidates.Count > 0)
            GameMath.GetRandomListElement(candidates).AddProgress(progressAddAmount);
    }
}
