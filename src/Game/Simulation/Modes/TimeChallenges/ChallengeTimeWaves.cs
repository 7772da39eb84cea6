/*
 * Gives each timed challenge a type of its own, with a constructor that takes no arguments and
 * hands one table row to ChallengeTimeWave, where the behaviour lives. The number in the class
 * name equals the row index and also the number in the matching TimeChallengeUpgrades method,
 * where the row has one. Moving a row in the table therefore changes what an existing class plays,
 * so the three must be renumbered together.
 */
namespace Simulation;

// The time challenges in the order in which they are played; each is its row of the table.
public class ChallengeTimeWave00() : ChallengeTimeWave(TimeChallengeTable.ROWS[0]);

public class ChallengeTimeWave01() : ChallengeTimeWave(TimeChallengeTable.ROWS[1]);

public class ChallengeTimeWave02() : ChallengeTimeWave(TimeChallengeTable.ROWS[2]);

public class ChallengeTimeWave03() : ChallengeTimeWave(TimeChallengeTable.ROWS[3]);

public class ChallengeTimeWave04() : ChallengeTimeWave(TimeChallengeTable.ROWS[4]);

public class ChallengeTimeWave05() : ChallengeTimeWave(TimeChallengeTable.ROWS[5]);

public class ChallengeTimeWave06() : ChallengeTimeWave(TimeChallengeTable.ROWS[6]);

public class ChallengeTimeWave07() : ChallengeTimeWave(TimeChallengeTable.ROWS[7]);

public class ChallengeTimeWave08() : ChallengeTimeWave(TimeChallengeTable.ROWS[8]);

public class ChallengeTimeWave09() : ChallengeTimeWave(TimeChallengeTable.ROWS[9]);

/// <summary>
/// The shortest of the set: its row has a target of one wave, so clearing wave 1 lifts the counter
/// to 2 and wins.
/// </summary>
public class ChallengeTimeWave10() : ChallengeTimeWave(TimeChallengeTable.ROWS[10]);

public class ChallengeTimeWave11() : ChallengeTimeWave(TimeChallengeTable.ROWS[11]);

public class ChallengeTimeWave12() : ChallengeTimeWave(TimeChallengeTable.ROWS[12]);

public class ChallengeTimeWave13() : ChallengeTimeWave(TimeChallengeTable.ROWS[13]);

public class ChallengeTimeWave14() : ChallengeTimeWave(TimeChallengeTable.ROWS[14]);

public class ChallengeTimeWave15() : ChallengeTimeWave(TimeChallengeTable.ROWS[15]);

public class ChallengeTimeWave16() : ChallengeTimeWave(TimeChallengeTable.ROWS[16]);

public class ChallengeTimeWave17() : ChallengeTimeWave(TimeChallengeTable.ROWS[17]);

public class ChallengeTimeWave18() : ChallengeTimeWave(TimeChallengeTable.ROWS[18]);

public class ChallengeTimeWave19() : ChallengeTimeWave(TimeChallengeTable.ROWS[19]);

public class ChallengeTimeWave20() : ChallengeTimeWave(TimeChallengeTable.ROWS[20]);

public class ChallengeTimeWave21() : ChallengeTimeWave(TimeChallengeTable.ROWS[21]);

public class ChallengeTimeWave22() : ChallengeTimeWave(TimeChallengeTable.ROWS[22]);

public class ChallengeTimeWave23() : ChallengeTimeWave(TimeChallengeTable.ROWS[23]);

public class ChallengeTimeWave24() : ChallengeTimeWave(TimeChallengeTable.ROWS[24]);

public class ChallengeTimeWave25() : ChallengeTimeWave(TimeChallengeTable.ROWS[25]);

public class ChallengeTimeWave26() : ChallengeTimeWave(TimeChallengeTable.ROWS[26]);

public class ChallengeTimeWave27() : ChallengeTimeWave(TimeChallengeTable.ROWS[27]);

public class ChallengeTimeWave28() : ChallengeTimeWave(TimeChallengeTable.ROWS[28]);

/// <summary>
/// Index 29 is the last row. A further class needs its row added first, or its constructor would
/// throw on the array access.
/// </summary>
public class ChallengeTimeWave29() : ChallengeTimeWave(TimeChallengeTable.ROWS[29]);
