/*
 * CharmEffectData casts id / 100 - 1 to this, so the values must follow the hundreds in CharmIds.
 */
namespace Simulation;

public enum CharmType
{
    Attack = 0,
    Defense = 1,
    Utility = 2,
}
