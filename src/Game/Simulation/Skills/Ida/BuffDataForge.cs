/*
 * Gives the buff's owner the buff held in effect whenever a new stage starts.
 */
namespace Simulation;

public class BuffDataForge : BuffData
{
    public BuffDataDamage effect;

    public override void OnNewStage(Buff buff) => buff.by.AddBuff(effect, 0, false);
}
