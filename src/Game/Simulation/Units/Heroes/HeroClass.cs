namespace Simulation;

public enum HeroClass
{
    ATTACKER = 0,
    DEFENDER = 1,
    SUPPORTER = 2,
}
