/*
 * Heals the owner by healRatio at each new wave, skipping owners that are not UnitHealthy.
 */
namespace Simulation;

public class BuffDataRestlessBody : BuffData
{
    public double healRatio;

    public override void OnNewWave(Buff buff)
    {
        if (buff.by is UnitHealthy owner)
            owner.Heal(healRatio);
    }
}
