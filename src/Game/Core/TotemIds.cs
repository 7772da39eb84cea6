/*
 * Holds the constant string ids of four totems: earth, fire, ice and lightning.
 */
namespace Core;

public static class TotemIds
{
    public const string EARTH = "totemEarth";
    public const string FIRE = "totemFire";
    public const string ICE = "totemIce";
    public const string LIGHTNING = "totemLightning";
}
