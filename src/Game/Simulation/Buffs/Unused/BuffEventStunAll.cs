/*
 * Passes the caster and one stun definition on to BuffTools.AddToOpponents.
 */
namespace Simulation;

public class BuffEventStunAll : BuffEvent
{
    public BuffDataStun effect;

    public override void Apply(Unit by, World world) => BuffTools.AddToOpponents(by, effect);
}
