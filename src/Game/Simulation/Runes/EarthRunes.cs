/*
 * Ties each earth rune to the buff that does its work. The constructor hands the ring's data, a
 * new buff, an id and a string key to Initialize, and GetDesc passes numbers to Fill for the text.
 * Where both use the same constant, effect and text change together. Shares are written as
 * fractions, with 1 for 100%.
 */
namespace Simulation;

// The runes of the earth ring: their numbers, and which of them the description tells.

public class RuneMeteorite : Rune
{
    /// <summary>
    /// Not a whole number, so the text uses TenthsOfSeconds where whole durations use Seconds.
    /// </summary>
    public const float METEORITE_PERIOD = 0.7f;
    public const double DMG_METEORITES = 0.9;
    public const float DURATION_ADD = 3f;

    public RuneMeteorite(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataMeteorite(METEORITE_PERIOD, DMG_METEORITES, DURATION_ADD), RuneIds.EARTH_METEORITE, "METEORITE");

    public override string GetDesc() => Fill(TenthsOfSeconds(METEORITE_PERIOD), Percent(DMG_METEORITES), Seconds(DURATION_ADD), SpecialAttack);
}

public class RuneSpiritual : Rune
{
    public RuneSpiritual(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataSpiritual(), RuneIds.EARTH_SPIRITUAL, "SPIRITUAL");

    /// <summary>
    /// The buff recharges without an amount, so there is no number to tell.
    /// </summary>
    public override string GetDesc() => Fill(SpecialAttack);
}

public class RuneStarfall : Rune
{
    /// <summary>
    /// The whole heal over DURATION, not the heal per second.
    /// </summary>
    public const double HEAL_AMOUNT = 0.15;
    public const float DURATION = 3f;

    public RuneStarfall(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataStarfall(HEAL_AMOUNT, DURATION), RuneIds.EARTH_STARFALL, "STARFALL");

    public override string GetDesc() => Fill(Percent(HEAL_AMOUNT), Seconds(DURATION), SpecialAttack);
}

public class RuneEnchant : Rune
{
    /// <summary>
    /// Goes in as durationAdd and so makes the wait longer, unlike the constant of the same name in
    /// RuneRecycle, which shortens it.
    /// </summary>
    public const float DURATION_RECHARGE = 3f;
    /// <summary>
    /// The extra part of the hit: 1 means double damage.
    /// </summary>
    public const double NEXT_ATTACK_MULT = 1;

    public RuneEnchant(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataEnchantEarth(DURATION_RECHARGE, NEXT_ATTACK_MULT), RuneIds.EARTH_ENCHANT, "ENCHANT");

    public override string GetDesc() => Fill(Percent(NEXT_ATTACK_MULT), Seconds(DURATION_RECHARGE));
}

public class RuneRecycle : Rune
{
    public const float DURATION_RECHARGE = 1.5f;

    public RuneRecycle(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataRecycleEarth(DURATION_RECHARGE), RuneIds.EARTH_RECYCLE, "RECYCLE");

    public override string GetDesc() => Fill(TenthsOfSeconds(DURATION_RECHARGE), SpecialAttack);
}

public class RuneSmash : Rune
{
    /// <summary>
    /// Taken from the summed damage of the living heroes, so it grows with their number.
    /// </summary>
    public const double DMG_RATIO = 0.03;
    public const float DURATION_ADD = 3f;

    public RuneSmash(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataSmashEarth(DMG_RATIO, DURATION_ADD), RuneIds.EARTH_SMASH, "SMASH");

    public override string GetDesc() => Fill(Percent(DMG_RATIO), Seconds(DURATION_ADD));
}

public class RuneWishful : Rune
{
    public const float DURATION_RECHARGE = 0.2f;
    /// <summary>
    /// Goes only into the text here; the buff is given DURATION_RECHARGE alone.
    /// </summary>
    public const float MAX_DURATION_RECHARGE_RATIO = 0.5f;

    public RuneWishful(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataWishful(DURATION_RECHARGE), RuneIds.EARTH_WISHFUL, "WISHFUL");

    public override string GetDesc() => Fill(TenthsOfSeconds(DURATION_RECHARGE), Percent(MAX_DURATION_RECHARGE_RATIO));
}

public class RuneRemnants : Rune
{
    /// <summary>
    /// This and DAMAGE_RATIO are not passed to the buff, which gets DURATION_ADD and switches the
    /// meteorites on with a flag.
    /// </summary>
    public const int NUM_METEORITES = 5;
    public const double DAMAGE_RATIO = 0.9;
    public const float DURATION_ADD = 5f;

    public RuneRemnants(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataRemnants(DURATION_ADD), RuneIds.EARTH_REMNANTS, "REMNANTS");

    public override string GetDesc() => Fill(Number(NUM_METEORITES), Percent(DAMAGE_RATIO), Seconds(DURATION_ADD), SpecialAttack);
}

public class RuneAbundance : Rune
{
    public const float DURATION_CD = 120f;
    public const float DURATION_TIMEWARP = 15f;

    /// <summary>
    /// The key is a plain string, so the compiler won't notice if it stops matching.
    /// </summary>
    public RuneAbundance(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataAbundance(DURATION_CD, DURATION_TIMEWARP), RuneIds.EARTH_ABUDANCE, "ABUDANCE");

    public override string GetDesc() => Fill(Seconds(DURATION_CD), Seconds(DURATION_TIMEWARP));
}
