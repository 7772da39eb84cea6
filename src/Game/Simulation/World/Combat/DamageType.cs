namespace Simulation;

public enum DamageType
{
    NONE = 0,
    SKILL = 1,
}
