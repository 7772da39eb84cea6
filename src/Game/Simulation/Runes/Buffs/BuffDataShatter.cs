/*
 * Trades damage for number: both values are given as positive shares and subtracted from their
 * factors, so a larger manaReq means cheaper shards.
 */
namespace Simulation;

/// <summary>More and weaker shards.</summary>
public class BuffDataShatter : BuffData
{
    public float damageDec;
    public float manaReq;

    public BuffDataShatter(float damageDec, float manaReq)
    {
        this.damageDec = damageDec;
        this.manaReq = manaReq;
        id = BuffIds.Shatter;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.totemIceShardReqManaFactor -= manaReq;
        totEffect.damageFactor -= damageDec;
    }
}
