namespace Simulation;

/// <summary>The rows of loot a pack's selection screen can list.</summary>
public enum LootType
{
    TOKENS = 0,
    GEAR = 1,
    SCRAPS = 2,
    RUNE = 3,
    CREDITS = 4,
    TRINKET = 5,
    TRINKET_BOX = 6,
    SKINS = 7,
}
