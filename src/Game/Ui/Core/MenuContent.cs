namespace Ui;

/// <summary>The long pages in the sheet, one at a time.</summary>
public enum MenuContent
{
    NONE = -1,
    MODE = 1,
    HEROES = 2,
    ARTIFACTS = 3,
    SHOP = 4,
    HERO_SUB_SCREENS = 5,
    UNLOCKS = 6,
    RUNES = 7,
    RIFT_CHARMS = 8,
}
