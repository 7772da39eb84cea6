namespace Simulation;

// First declarations of the requirement classes; each moves to a file of its own when it is filled.

public class TrinketUpgradeReqAttack : TrinketUpgradeReq;

public class TrinketUpgradeReqCastSpell : TrinketUpgradeReq;

public class TrinketUpgradeReqCritAttack : TrinketUpgradeReq;

public class TrinketUpgradeReqDie : TrinketUpgradeReq;

public class TrinketUpgradeReqEpicBoss : TrinketUpgradeReq;

public class TrinketUpgradeReqKill : TrinketUpgradeReq;

public class TrinketUpgradeReqStage : TrinketUpgradeReq;

public class TrinketUpgradeReqTakeDamage : TrinketUpgradeReq;

public class TrinketUpgradeReqUpgrade : TrinketUpgradeReq;
