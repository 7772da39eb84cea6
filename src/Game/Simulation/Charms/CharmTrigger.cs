namespace Simulation;

/// <summary>What charges a charm; the names are part of the text keys.</summary>
public enum CharmTrigger
{
    PASS_WAVES,
    RIFT_SECONDS,
    HERO_ATTACKS,
    ENEMY_ATTACKS,
    SHIELD_HEROES,
    COLLECT_GOLD_PIECES,
    HERO_HEALTH_RESTORED,
    ACTIVATE_OTHER_CHARMS,
    ABILITIES_CAST,
    HERO_DEATHS,
    HERO_REVIVES,
    HERO_CRIT_HITS,
    KILL_ENEMIES,
    DODGE_ATTACKS,
    STUN_ENEMIES,
}
