namespace Ui;

// The states of every track, in the order in which a player passes them.
public static partial class TutorialManager
{
    public enum First
    {
        WELCOME = 0,
        RING_OFFER = 1,
        RING_CLAIMED = 2,
        FIGHT_RING = 3,
        HEROES_TAB_UNLOCK = 4,
        RING_UPGRADE = 5,
        RING_UPGRADE_DONE = 6,
        FIGHT_RING_2 = 7,
        HERO_AVAILABLE = 8,
        HERO_BUY_BUTTON = 9,
        FIGHT_HERO = 10,
        FIGHT_HERO_BOSS_WAIT = 11,
        ULTIMATE_SELECT = 12,
        FIGHT_HERO_BOSS_DIE = 13,
        FIGHT_HERO_2 = 14,
        HERO_UPGRADE_AVAILABLE = 15,
        HERO_UPGRADE_TAB = 16,
        HERO_UPGRADE_AFTER = 17,
        FIN = 18,
    }

    public enum HubTab
    {
        BEFORE_BEGIN = 0,
        FIN = 1,
    }

    public enum ModeTab
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        IN_TAB = 2,
        FIN = 3,
    }

    public enum ArtifactsTab
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        IN_TAB = 2,
        CRAFTING_ARTIFACT = 3,
        SELECT_ARTIFACT = 4,
        SELECTED_ARTIFACT = 5,
        FIN = 6,
    }

    public enum ShopTab
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        IN_TAB = 2,
        LOOTPACK_OPENED = 3,
        GO_TO_GEARS = 4,
        FIN = 5,
    }

    public enum Prestige
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        IN_TAB = 2,
        FIN = 3,
    }

    public enum PostPrestige
    {
        BEFORE_BEGIN = 0,
        PRESTIGED = 1,
        IN_TAB = 2,
        FIN = 3,
    }

    public enum SkillScreen
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum FightBossButton
    {
        BEFORE_BEGIN = 0,
        WAIT = 1,
        SHOW_BUTTON = 2,
        FIN = 3,
    }

    public enum GearScreen
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum GearGlobalReminder
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum RuneScreen
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum RingPrestigeReminder
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum HeroPrestigeReminder
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum MythicalArtifactsTab
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum TrinketShop
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum TrinketHeroTab
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        EQUIP = 2,
        EFFECTS = 3,
        QUEST = 4,
        TIMER_WARNING = 5,
        FIN = 6,
    }

    public enum MineUnlock
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum DailyUnlock
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum DailyComplete
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum RiftsUnlock
    {
        BEFORE_BEGIN = 0,
        UNLOCKED = 1,
        FIN = 2,
    }

    public enum RiftEffects
    {
        BEFORE_BEGIN = 0,
        IN_TAB = 1,
        FIN = 2,
    }

    public enum FirstCharm
    {
        BEFORE_BEGIN = 0,
        WARNING = 1,
        WAIT_SELECT = 2,
        SHOW_COLLECTION = 3,
        EXPLAIN_EFFECTS = 4,
        EXPLAIN_TRIGGER = 5,
        FIN = 6,
    }

    public enum CharmHub
    {
        BEFORE_BEGIN = 0,
        OPEN_COLLECTION = 1,
        MESSAGE_1 = 2,
        MESSAGE_2 = 3,
        FIN = 4,
    }

    public enum FirstCharmPack
    {
        BEFORE_BEGIN = 0,
        OPEN_SHOP = 1,
        WAIT_TO_OPEN = 2,
        OPEN_PACK = 3,
        FIN = 4,
    }

    public enum CharmLevelUp
    {
        BEFORE_BEGIN = 0,
        EXIT_SHOP = 1,
        OPEN_COLLECTION = 2,
        SELECT_CHARM = 3,
        EXPLAIN_LEVELUP = 4,
        FIN = 5,
    }

    public enum AeonDust
    {
        BEFORE_BEGIN = 0,
        COLLECT = 1,
        FIN = 2,
    }

    public enum RepeatRifts
    {
        BEFORE_BEGIN = 0,
        UNLOCK = 1,
        SELECT = 2,
        WAIT_CLOSE_SELECT = 3,
        FINAL_TEXT = 4,
        FIN = 5,
    }

    public enum AllRiftsFinished
    {
        BEFORE_BEGIN = 0,
        MESSAGE = 1,
        FIN = 2,
    }
}
