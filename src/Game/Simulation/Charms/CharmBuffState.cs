/*
 * CharmBuff.Update leads a charm round these: INACTIVE charges, READY tries to fire, ACTIVE lasts
 * durActive.
 */
namespace Simulation;

public enum CharmBuffState
{
    INACTIVE = 0,
    READY = 1,
    ACTIVE = 2,
}
