/*
 * Adds progress to the other charms of a rift, on a trigger of 52 rift seconds. In another kind of
 * challenge it does nothing but still reports true.
 */
namespace Simulation;

/// <summary>Charges all other charms.</summary>
public sealed class CharmEffectEndlessSparks() : CharmEffectData(
    CharmIds.EndlessSparks, "CHARM_ENDLESS_SPARKS", numPacksRequired: 25, CharmTrigger.RIFT_SECONDS, CharmNumber.Count(52, perStep: -2),
    CharmNumber.Percent(0.25f),
    CharmNumber.Percent(0.4f, perMilestone: 0.1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffEndlessSparks(progressMin: Single(0), progressMax: Single(1));
}

public sealed class CharmBuffEndlessSparks(float progressMin, float progressMax) : CharmBuff
{
    protected override bool TryActivating()
    {
        if (world.activeChallenge is ChallengeRift rift)
        {
            for (int i = 0; i < rift.charmBuffs.Count; i++)
            {
                // Its own kind is left out, so these charms cannot charge themselves or one
                // another. The amount is drawn per charm, between 0.25 and 0.4 at base.
                if (rift.charmBuffs[i] is not CharmBuffEndlessSparks)
                    rift.charmBuffs[i].AddProgress(GetRandom(progressMin, progressMax));
            }
        }

        return true;
    }
}
