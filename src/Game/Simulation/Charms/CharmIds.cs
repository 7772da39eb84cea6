/*
 * Numbers the charms so that the hundreds carry the type: CharmEffectData works it out as id / 100
 * - 1, so 207 gives 1, which is Defense. The effect classes pass their constant to its
 * constructor. allIds repeats the numbers as literals, so an added or changed constant does not
 * reach it by itself; it leaves out 102, 104, 202, 207, 303 and 309.
 */
namespace Simulation;

public static class CharmIds
{
    public const int FieryFire = 101;
    public const int BootlegFireworks = 102;
    public const int PowerOverwhelming = 103;
    public const int ProfessionalStrike = 104;
    public const int Berserk = 105;
    public const int BribedAccuracy = 106;
    public const int LooseLessons = 107;
    public const int ThirstingFiends = 108;
    public const int BouncingBolt = 109;
    public const int ExplosiveEnergy = 110;
    public const int CallFromGrave = 201;
    public const int MysticalPoison = 202;
    public const int BodyBlock = 203;
    public const int SweetMoves = 204;
    public const int SpellShield = 205;
    public const int FrostyStorm = 206;
    public const int AngelicWard = 207;
    public const int StaryStaryDay = 208;
    public const int AppleADay = 209;
    public const int Quackatoa = 210;
    /// <summary>
    /// The 300s give 2, Utility; an id from 400 up would give a value that CharmType does not name.
    /// </summary>
    public const int GrimRewards = 301;
    public const int EndlessSparks = 302;
    public const int QuickStudy = 303;
    public const int VengefulSparks = 304;
    public const int SpecialDelivery = 305;
    public const int ExtremeImpatience = 306;
    public const int WealthFromAbove = 307;
    public const int EmergencyFlute = 308;
    public const int FriendlyFace = 309;
    public const int LucrativeLightning = 310;

    /// <summary>The charms that players can get; the first one stands in where an offer finds none.</summary>
    public static readonly int[] allIds =
    [
        101, 103, 105, 106, 107, 108, 109, 110,
        201, 203, 204, 205, 206, 208, 209, 210,
        301, 302, 304, 305, 306, 307, 308, 310,
    ];
}
