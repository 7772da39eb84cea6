namespace Simulation;

/// <summary>What the whole roster is measured by.</summary>
public static class HeroConstants
{
    public const double STARTING_HEALTH = 1000;
    public const double STARTING_DAMAGE = 6;
    public const float CRIT_CHANCE = 0.03f;
    public const float CRIT_FACTOR = 2f;
}
