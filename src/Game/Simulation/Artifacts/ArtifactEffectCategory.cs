namespace Simulation;

/// <summary>What an artifact helps; "ring" is the totem.</summary>
public enum ArtifactEffectCategory
{
    HERO = 0,
    RING = 1,
    UTILITY = 2,
    GOLD = 3,
    ENERGY = 4,
    HEALTH = 5,
    MYTH = 6,
}
