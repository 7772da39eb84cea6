namespace Simulation;

/// <summary>A thunderbolt needs less charge.</summary>
public class BuffDataCharge : BuffData
{
    public int chargeRed;

    public BuffDataCharge(int chargeRed)
    {
        this.chargeRed = chargeRed;
        id = BuffIds.Charge;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemChargeReqAdd -= chargeRed;
}
