namespace Core;

/// <summary>The values are stored in saves, odd spellings included.</summary>
public static class RuneIds
{
    public const string LIGHTNING_CHARGE = "lightningCharge";
    public const string LIGHTNING_BOUNCE = "lightningBounce";
    public const string LIGHTNING_SHOCK = "lightningShock";
    public const string LIGHTNING_ZAP = "lightningZap";
    public const string LIGHTNING_OVERLOAD = "lightningOverload";
    public const string LIGHTNING_THUNDER = "lightningThunder";
    public const string LIGHTNING_ENERGY = "lightningEnergy";
    public const string LIGHTNING_DAZE = "lightningDaze";
    public const string LIGHTNING_RASH = "lightningRash";
    public const string LIGHTNING_DISCHARGE = "lightningDischarge";
    public const string ICE_LUNAR_BLESSING = "iceLunarBlessing";
    public const string ICE_SHARPNESS = "iceSharpness";
    public const string ICE_ICE_BLAST = "iceBlast";
    public const string ICE_COLD_WIND = "iceColdWind";
    public const string ICE_STORMER = "iceStormer";
    public const string ICE_ICE_RAGE = "iceIceRage";
    public const string ICE_NOVA = "iceNova";
    public const string ICE_SHATTER = "iceShatter";
    public const string ICE_BLEAK = "iceBleak";
    public const string ICE_GLACIER = "iceGlacier";
    public const string ICE_STINGER = "iceStinger";
    public const string FIRE_IGNITION = "fireIgnition";
    public const string FIRE_FIRE_RESISTANCE = "fireFireResistance";
    public const string FIRE_COOLER = "fireCooler";
    public const string FIRE_INNER_FIRE = "fireInnerFire";
    public const string FIRE_ENCHANTED_FIRE = "fireEnchantedFire";
    public const string FIRE_MELTDOWN = "fireMeltdown";
    public const string FIRE_MAGMA = "fireMagma";
    public const string FIRE_EXPLOSIVE = "fireExplosive";
    public const string FIRE_BLAZE = "fireBlaze";
    public const string FIRE_LUMINOSITY = "fureLuminosity";
    public const string FIRE_HOTWAVE = "hotWave";
    public const string EARTH_METEORITE = "earthMeteorite";
    public const string EARTH_SPIRITUAL = "earthSpiritual";
    public const string EARTH_STARFALL = "earthStarfall";
    public const string EARTH_ENCHANT = "earthEnchant";
    public const string EARTH_RECYCLE = "earthRecycle";
    public const string EARTH_REMNANTS = "earthRemnants";
    public const string EARTH_SMASH = "earthSmash";
    public const string EARTH_WISHFUL = "earthWishful";
    public const string EARTH_ABUDANCE = "earthAbundance";
    public const string EARTH_9 = "nature9";
    public const string EARTH_10 = "nature10";
}
