/*
 * Describes the ice runes by their constants and gives each a buff built from them. Initialize
 * receives the buff once, in the constructor, while GetDesc builds its text from the constants
 * when asked and never reads the buff. Some numbers are therefore turned into another form for the
 * text, and some are left out of it.
 */
namespace Simulation;

// The runes of the ice ring: their numbers, and which of them the description tells.

public class RuneBlessing : Rune
{
    /// <summary>
    /// Adds 1 to the factor of the mana maximum.
    /// </summary>
    public const float MAX_INC = 1f;

    public RuneBlessing(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataLunarBlessing(MAX_INC), RuneIds.ICE_LUNAR_BLESSING, "BLESSING");

    public override string GetDesc() => Fill(Percent(MAX_INC));
}

public class RuneSharpness : Rune
{
    public const double DAMAGE_BONUS = 0.2;
    /// <summary>
    /// The most that the area damage factor can gain, reached at 30 hits in one rain.
    /// </summary>
    public const double CAP = 6;

    public RuneSharpness(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataSharpness(DAMAGE_BONUS, CAP), RuneIds.ICE_SHARPNESS, "SHARPNESS");

    public override string GetDesc() => Fill(SpecialAttack, Percent(DAMAGE_BONUS), Percent(CAP));
}

public class RuneColdWind : Rune
{
    public const float DURATION = 3f;
    public const float ATTACK_SPEED = 0.5f;

    public RuneColdWind(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataColdWind(DURATION, ATTACK_SPEED), RuneIds.ICE_COLD_WIND, "COLD_WIND");

    /// <summary>
    /// The speed comes first in the text, though the buff takes the duration first.
    /// </summary>
    public override string GetDesc() => Fill(Percent(ATTACK_SPEED), Time(DURATION));
}

public class RuneIceBlast : Rune
{
    /// <summary>
    /// Serves both directions: mana gathers faster and is also spent faster.
    /// </summary>
    public const float SPEED_FACTOR = 0.5f;

    public RuneIceBlast(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataIceBlast(SPEED_FACTOR), RuneIds.ICE_ICE_BLAST, "ICE_BLAST");

    public override string GetDesc() => Fill(SpecialAttack, Percent(SPEED_FACTOR));
}

public class RuneStormer : Rune
{
    public const float CRIT_CHANCE = 0.12f;

    public RuneStormer(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataStormer(CRIT_CHANCE), RuneIds.ICE_STORMER, "STORMER");

    public override string GetDesc() => Fill(Percent(CRIT_CHANCE));
}

public class RuneIceRage : Rune
{
    /// <summary>
    /// A share of the default maximum, so RuneBlessing doesn't make a kill worth more.
    /// </summary>
    public const float MANA_INC = 0.2f;

    public RuneIceRage(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataIceRage(MANA_INC), RuneIds.ICE_ICE_RAGE, "ICE_RAGE");

    public override string GetDesc() => Fill(Percent(MANA_INC));
}

public class RuneNova : Rune
{
    /// <summary>
    /// Positive, because the buff does the subtracting; a negative value would speed up the use of
    /// mana.
    /// </summary>
    public const float SLOW_DOWN_FACTOR = 0.25f;
    /// <summary>
    /// Widens the damage radius; the text leaves it out.
    /// </summary>
    public const float AREA = 0.5f;

    public RuneNova(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataNova(SLOW_DOWN_FACTOR, AREA), RuneIds.ICE_NOVA, "NOVA");

    public override string GetDesc() => Fill(SpecialAttack, Percent(SLOW_DOWN_FACTOR));
}

public class RuneShatter : Rune
{
    public const float DAMAGE_DEC = 0.25f;
    /// <summary>
    /// Taken off the factor of mana needed per shard. From a factor of 1 it leaves half, so the
    /// same mana makes twice the shards.
    /// </summary>
    public const float MANA_REQ = 0.5f;

    public RuneShatter(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataShatter(DAMAGE_DEC, MANA_REQ), RuneIds.ICE_SHATTER, "SHATTER");

    public override string GetDesc() => Fill(Percent(MANA_REQ), Percent(DAMAGE_DEC));
}

public class RuneBleak : Rune
{
    public const float SPEED_FACTOR = 0.6666667f;
    /// <summary>
    /// Turns a cut in time into a gain in speed: with two thirds gone, a third is left, 1 / (1/3)
    /// is 3, and minus 1 that makes about 2, or 200%. SPEED_FACTOR must stay below 1, where the
    /// divisor becomes zero.
    /// </summary>
    public const float PERCENTAGE = 1f / (1f - SPEED_FACTOR) - 1f;

    public RuneBleak(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataBleak(SPEED_FACTOR), RuneIds.ICE_BLEAK, "BLEAK");

    public override string GetDesc() => Fill(SpecialAttack, Percent(PERCENTAGE));
}

public class RuneGlacier : Rune
{
    /// <summary>
    /// On top of the normal damage, so a stunned enemy takes five times as much.
    /// </summary>
    public const double STUN_DAMAGE_FACTOR = 4;
    /// <summary>
    /// Negative for a loss: the others take half. At -1 they would take nothing.
    /// </summary>
    public const double NORMAL_DAMAGE_FACTOR = -0.5;

    public RuneGlacier(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataGlacier(STUN_DAMAGE_FACTOR, NORMAL_DAMAGE_FACTOR), RuneIds.ICE_GLACIER, "GLACIER");

    public override string GetDesc() => Fill(Percent(STUN_DAMAGE_FACTOR), Percent(NORMAL_DAMAGE_FACTOR));
}

public class RuneStinger : Rune
{
    /// <summary>
    /// Allows at most five automatic shots a second, as the buff's timer starts over after each.
    /// </summary>
    public const float DELAY = 0.2f;

    public RuneStinger(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataStinger(DELAY), RuneIds.ICE_STINGER, "STINGER");

    public override string GetDesc() => Fill(TenthsOfSeconds(DELAY));
}
