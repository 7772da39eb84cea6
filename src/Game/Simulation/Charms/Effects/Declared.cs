/*
 * Gives charm effects a type name and a common base, CharmEffectData, and nothing more: the
 * classes have empty bodies, so no trigger, number or buff is set here. The order of the
 * declarations has no effect.
 */
namespace Simulation;

// First declarations of the charms; each moves to a file of its own when it is filled.

public class CharmEffectFieryFire : CharmEffectData;

public class CharmEffectBootlegFireworks : CharmEffectData;

public class CharmEffectPowerOverwhelming : CharmEffectData;

public class CharmEffectProfessionalStrike : CharmEffectData;

public class CharmEffectBerserk : CharmEffectData;

public class CharmEffectBribedAccuracy : CharmEffectData;

public class CharmEffectLooseLessons : CharmEffectData;

public class CharmEffectThirstingFiends : CharmEffectData;

public class CharmEffectBouncingBolt : CharmEffectData;

public class CharmEffectExplosiveEnergy : CharmEffectData;

public class CharmEffectCallFromGrave : CharmEffectData;

public class CharmEffectMysticalPoison : CharmEffectData;

public class CharmEffectBodyBlock : CharmEffectData;

public class CharmEffectSweetMoves : CharmEffectData;

public class CharmEffectSpellShield : CharmEffectData;

public class CharmEffectFrostyStorm : CharmEffectData;

public class CharmEffectAngelicWard : CharmEffectData;

public class CharmEffectStaryStaryDay : CharmEffectData;

public class CharmEffectAppleADay : CharmEffectData;

public class CharmEffectQuackatoa : CharmEffectData;

public class CharmEffectGrimRewards : CharmEffectData;

public class CharmEffectEndlessSparks : CharmEffectData;

public class CharmEffectQuickStudy : CharmEffectData;

public class CharmEffectVengefulSparks : CharmEffectData;

public class CharmEffectSpecialDelivery : CharmEffectData;

public class CharmEffectExtremeImpatience : CharmEffectData;

public class CharmEffectWealthFromAbove : CharmEffectData;

public class CharmEffectEmergencyFlute : CharmEffectData;

public class CharmEffectFriendlyFace : CharmEffectData;

public class CharmEffectLucrativeLightning : CharmEffectData;
