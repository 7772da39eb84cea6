/*
 * Sets, for each kind of deed, the buff that counts it and how many deeds a trinket asks for at
 * its total level. Trinket.OnLevelChanged stores the result of GetLevelReq as the goal, and the
 * base class compares progress with it. Each class needs its constructor without parameters,
 * because GetCopy creates the copy by reflection; running it again also gives the copy its own
 * buff.
 */
namespace Simulation;

// The deeds that trinkets ask for. Attack, Upgrade and Die are no longer drawn, but old trinkets still have them.

public sealed class TrinketUpgradeReqKill() : TrinketUpgradeReq("Kill", "KILL", 0, new BuffDataTrinketKill { id = BuffIds.TrinketKill })
{
    // A trinket of total level 10 asks for 60 kills.
    public override int GetLevelReq(int level) => 30 + 3 * level;
}

public sealed class TrinketUpgradeReqAttack() : TrinketUpgradeReq("Attack", "ATTACK", 0, new BuffDataTrinketAttack { id = BuffIds.TrinketAttack })
{
    public override int GetLevelReq(int level) => 100 + 10 * level;
}

public sealed class TrinketUpgradeReqCastSpell() : TrinketUpgradeReq("Cast Spell", "CAST_SPELL", 1, new BuffDataTrinketCastSpell { id = BuffIds.TrinketCastSpell })
{
    public override int GetLevelReq(int level) => 20 + 2 * level;
}

public sealed class TrinketUpgradeReqTakeDamage() : TrinketUpgradeReq("Take Damage", "TAKE_DAMAGE", 2, new BuffDataTrinketTakeDamage { id = BuffIds.TrinketTakeDamage })
{
    public override int GetLevelReq(int level) => 60 + 6 * level;
}

public sealed class TrinketUpgradeReqUpgrade() : TrinketUpgradeReq("Upgrade", "UPGRADE", 2, new BuffDataTrinketUpgrade { id = BuffIds.TrinketUpgrade })
{
    public override int GetLevelReq(int level) => 100 + 10 * level;
}

public sealed class TrinketUpgradeReqDie() : TrinketUpgradeReq("Die", "DIE", 2, new BuffDataTrinketDie { id = BuffIds.TrinketDie })
{
    // Integer division raises the goal at every second level: levels 0 and 1 ask for 5, level 2
    // for 6.
    public override int GetLevelReq(int level) => level / 2 + 5;
}

public sealed class TrinketUpgradeReqEpicBoss() : TrinketUpgradeReq("Kill Boss", "EPIC_BOSS", 3, new BuffDataTrinketEpicBoss { id = BuffIds.TrinketEpicBoss })
{
    // Levels 0 to 2 ask for 3 bosses, level 3 for 4.
    public override int GetLevelReq(int level) => level / 3 + 3;
}

public sealed class TrinketUpgradeReqCritAttack() : TrinketUpgradeReq("CritAttack", "CRIT_ATTACK", 5, new BuffDataTrinketCritAttack { id = BuffIds.TrinketCritAttack })
{
    public override int GetLevelReq(int level) => 40 + 4 * level;
}

public sealed class TrinketUpgradeReqStage() : TrinketUpgradeReq("Stage", "STAGE", 4, new BuffDataTrinketStage { id = BuffIds.TrinketStage })
{
    public override int GetLevelReq(int level) => 20 + 2 * level;
}
