/*
 * Sends in one dragon with gold, on a trigger of 24 stunned enemies, which milestones lower by 3.
 */
namespace Simulation;

/// <summary>A dragon that carries gold.</summary>
public sealed class CharmEffectFriendlyFace() : CharmEffectData(
    CharmIds.FriendlyFace, "CHARM_FRIENDLY_FACE", numPacksRequired: NEVER, CharmTrigger.STUN_ENEMIES, CharmNumber.Count(24, perMilestone: -3),
    CharmNumber.Percent(0.35, perStep: 0.05))
{
    protected override CharmBuff CreateBuff() => new CharmBuffFriendlyFace(goldMul: Number(0));
}

public sealed class CharmBuffFriendlyFace(double goldMul) : CharmBuff
{
    protected override bool TryActivating()
    {
        // The gold is worked out when the dragon appears: with 1000 gold in the wave and a factor
        // of 0.35 it carries 350. Time, speed and height are random within narrow bounds, so the
        // dragons differ a little.
        world.AddCurrencyDragon(new CurrencyDragon
        {
            dropCurrency = CurrencyType.GOLD,
            dropAmount = goldMul * world.activeChallenge.GetTotalGoldOfWave(),
            maxTime = GetRandom(8f, 10f),
            direction = 1f,
            speed = GetRandom(0.3f, 0.35f),
            pos = new Vector3(1f, GetRandom(0.5f, 0.6f), 0f),
            visualVariation = 1,
        });
        return true;
    }
}
