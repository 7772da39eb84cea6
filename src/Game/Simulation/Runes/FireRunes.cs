/*
 * Sets up the fire runes, each as a pair of a buff that acts and a description that explains. The
 * constants feed both, but the order of values may differ between the two calls: the buff's
 * constructor sets one, the text the other. Swapping arguments of the same type still compiles, so
 * check both orders after a change.
 */
namespace Simulation;

// The runes of the fire ring: their numbers, and which of them the description tells.

public class RuneIgnition : Rune
{
    /// <summary>
    /// Reached at full heat only; at half heat the damage factor gains 1.
    /// </summary>
    public const float DAMAGE_INC = 2f;
    /// <summary>
    /// Added in full at any heat, even when the ring is cold.
    /// </summary>
    public const float HEAT_INC = 0.35f;

    public RuneIgnition(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataIgnition(DAMAGE_INC, HEAT_INC), RuneIds.FIRE_IGNITION, "IGNITION");

    public override string GetDesc() => Fill(Percent(DAMAGE_INC), Percent(HEAT_INC));
}

public class RuneFireResistance : Rune
{
    /// <summary>
    /// Heat points, not a share like most numbers here.
    /// </summary>
    public const float HEAT_MAX_ADD = 50f;

    public RuneFireResistance(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataFireResistance(HEAT_MAX_ADD), RuneIds.FIRE_FIRE_RESISTANCE, "FIRE_RESISTANCE");

    /// <summary>
    /// Divides by 50 to get a share: 50 shows as 100%, and 75 would show as 150%. The divisor is
    /// written separately and doesn't follow the constant.
    /// </summary>
    public override string GetDesc() => Fill(Percent(HEAT_MAX_ADD / 50f));
}

public class RuneCooler : Rune
{
    public const float COOL_FACTOR = 0.3f;
    public const float OVER_COOL_FACTOR = 0.75f;

    public RuneCooler(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataCooler(COOL_FACTOR, OVER_COOL_FACTOR), RuneIds.FIRE_COOLER, "COOLER");

    /// <summary>
    /// The text takes the overheat value first, the constructor takes it second.
    /// </summary>
    public override string GetDesc() => Fill(Percent(OVER_COOL_FACTOR), Percent(COOL_FACTOR), SpecialAttack);
}

public class RuneInnerFire : Rune
{
    public const double DAMAGE_ADD = 1;
    public const float DUR = 5f;

    public RuneInnerFire(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataInnerFire(DAMAGE_ADD, DUR), RuneIds.FIRE_INNER_FIRE, "INNER_FIRE");

    public override string GetDesc() => Fill(Percent(DAMAGE_ADD), Seconds(DUR), SpecialAttack);
}

public class RuneEnchantedFire : Rune
{
    /// <summary>
    /// A share of the heat at that moment, so kills in a row take less and less: 100 falls to 75,
    /// then to 56.25.
    /// </summary>
    public const float REDUCTION = 0.25f;

    public RuneEnchantedFire(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataEnchantedFire(REDUCTION), RuneIds.FIRE_ENCHANTED_FIRE, "ENCHANTED_FIRE");

    public override string GetDesc() => Fill(Percent(REDUCTION));
}

public class RuneMeltdown : Rune
{
    public const double DAMAGE_FACTOR = 0.15;
    /// <summary>
    /// A limit on the bonus, not on the hits: 20 hits of 0.15 reach it.
    /// </summary>
    public const double CAP = 3;

    public RuneMeltdown(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataMeltdown(DAMAGE_FACTOR, CAP), RuneIds.FIRE_MELTDOWN, "MELTDOWN");

    public override string GetDesc() => Fill(Percent(DAMAGE_FACTOR), Percent(CAP));
}

public class RuneMagma : Rune
{
    public const double CRIT_FACTOR_ADD = 2;

    public RuneMagma(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataMagma(CRIT_FACTOR_ADD), RuneIds.FIRE_MAGMA, "MAGMA");

    public override string GetDesc() => Fill(Percent(CRIT_FACTOR_ADD));
}

public class RuneExplosive : Rune
{
    public const float DURATION = 10f;
    /// <summary>
    /// Added to the critical chance only while the buff from the last overheat runs.
    /// </summary>
    public const float CHANCE = 0.3f;

    public RuneExplosive(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataExplosive(DURATION, CHANCE), RuneIds.FIRE_EXPLOSIVE, "EXPLOSIVE");

    public override string GetDesc() => Fill(Percent(CHANCE), Time(DURATION), SpecialAttack);
}

public class RuneLuminosity : Rune
{
    public const float REDUCTION = 0.05f;
    /// <summary>
    /// Reached after 15 overheats without an upgrade; the next one then costs a quarter. It must
    /// stay below 1, or the upgrade would be free.
    /// </summary>
    public const float CAP = 0.75f;

    public RuneLuminosity(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataLuminosity(REDUCTION, CAP), RuneIds.FIRE_LUMINOSITY, "LUMINOSITY");

    public override string GetDesc() => Fill(Percent(REDUCTION), Percent(CAP));
}

public class RuneBlaze : Rune
{
    public const double REDUCTION = 0.75;
    public const float DURATION = 3f;

    public RuneBlaze(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataBlaze(REDUCTION, DURATION), RuneIds.FIRE_BLAZE, "BLAZE");

    public override string GetDesc() => Fill(Percent(REDUCTION), Seconds(DURATION));
}

public class RuneHotWave : Rune
{
    /// <summary>
    /// The share of the hit that each neighbour takes; the struck enemy itself is left out.
    /// </summary>
    public const double PERENTAGE = 0.9;
    /// <summary>
    /// The buff squares it, 0.4 to 0.16, to compare squared distances. The text doesn't mention it.
    /// </summary>
    public const float RADIUS = 0.4f;

    public RuneHotWave(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataHotWave(PERENTAGE, RADIUS), RuneIds.FIRE_HOTWAVE, "HOTWAVE");

    public override string GetDesc() => Fill(Percent(PERENTAGE));
}
