/*
 * Names the rune types and holds the few constants that belong to them. Each class derives
 * directly from Rune and has a constructor that takes the TotemDataBase it belongs to and throws
 * NotImplementedException, so the types and constants can be referred to but no instance can be
 * obtained. The fields of Rune, such as id, buff and lootpackChance, are filled by
 * Rune.Initialize, which none of these constructors reaches. Initialize also marks the buff as
 * permanent and needs a buff that is not null.
 */
namespace Simulation;

// First declarations of the runes; each moves to a file of its own when it is filled.

public class RuneCharge : Rune
{
    /// <summary>
    /// The whole body is a throw expression, so belongsTo is not read: a null and a real totem end
    /// in the same exception. The field initialisation and constructor of Rune run before it, but
    /// the caller gets no object back.
    /// </summary>
    public RuneCharge(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneBounce : Rune
{
    public RuneBounce(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneShock : Rune
{
    public RuneShock(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneZap : Rune
{
    public RuneZap(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneOverload : Rune
{
    public RuneOverload(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneThunder : Rune
{
    public RuneThunder(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneEnergy : Rune
{
    public RuneEnergy(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneDaze : Rune
{
    public RuneDaze(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneRash : Rune
{
    public RuneRash(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneDischarge : Rune
{
    public RuneDischarge(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneBlessing : Rune
{
    public RuneBlessing(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneSharpness : Rune
{
    public RuneSharpness(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneColdWind : Rune
{
    public RuneColdWind(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneIceBlast : Rune
{
    public RuneIceBlast(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneStormer : Rune
{
    public RuneStormer(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneIceRage : Rune
{
    public RuneIceRage(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneNova : Rune
{
    public RuneNova(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneShatter : Rune
{
    public RuneShatter(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneBleak : Rune
{
    public RuneBleak(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneGlacier : Rune
{
    public RuneGlacier(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneStinger : Rune
{
    public RuneStinger(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneIgnition : Rune
{
    public RuneIgnition(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneFireResistance : Rune
{
    public RuneFireResistance(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneCooler : Rune
{
    public RuneCooler(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneInnerFire : Rune
{
    public RuneInnerFire(TotemDataBase belongsTo) => throw new NotImplementedException();
}

/// <summary>
/// Separate from RuneEnchant further down; neither inherits from the other, so a type test for one
/// does not match the other.
/// </summary>
public class RuneEnchantedFire : Rune
{
    public RuneEnchantedFire(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneMeltdown : Rune
{
    public RuneMeltdown(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneMagma : Rune
{
    public RuneMagma(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneExplosive : Rune
{
    public RuneExplosive(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneLuminosity : Rune
{
    public RuneLuminosity(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneBlaze : Rune
{
    public RuneBlaze(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneHotWave : Rune
{
    public RuneHotWave(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneMeteorite : Rune
{
    /// <summary>
    /// A const is read through the type, so it can be used although the constructor throws. It is a
    /// double, so assigning it to a float needs a cast.
    /// </summary>
    public const double DMG_METEORITES = 0.9;

    public RuneMeteorite(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneSpiritual : Rune
{
    public RuneSpiritual(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneStarfall : Rune
{
    public RuneStarfall(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneEnchant : Rune
{
    public RuneEnchant(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneRecycle : Rune
{
    public RuneRecycle(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneSmash : Rune
{
    public RuneSmash(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneWishful : Rune
{
    /// <summary>
    /// A float, unlike the damage constants, which are doubles. One half is exact in binary, so
    /// widening it to double changes nothing.
    /// </summary>
    public const float MAX_DURATION_RECHARGE_RATIO = 0.5f;

    public RuneWishful(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneRemnants : Rune
{
    /// <summary>
    /// Compiled into the code that uses it, as with any const: an assembly built against the old
    /// value keeps it until it is rebuilt.
    /// </summary>
    public const int NUM_METEORITES = 5;
    /// <summary>
    /// Equal to RuneMeteorite.DMG_METEORITES at 0.9 but not tied to it, so changing one leaves the
    /// other as it was.
    /// </summary>
    public const double DAMAGE_RATIO = 0.9;

    public RuneRemnants(TotemDataBase belongsTo) => throw new NotImplementedException();
}

public class RuneAbundance : Rune
{
    /// <summary>
    /// GetDesc is not overridden here or in the other runes above, so the version in Rune applies,
    /// and that one throws as well.
    /// </summary>
    public RuneAbundance(TotemDataBase belongsTo) => throw new NotImplementedException();
}
