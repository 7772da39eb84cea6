/*
 * Gives trinket effects their type names: each class derives straight from TrinketEffect and has
 * no body, so it adds no state and overrides nothing. What an instance does is therefore what
 * TrinketEffect does, and the runtime type is what tells two effects apart. The bare semicolon
 * leaves the compiler to supply a public parameterless constructor, which calls the parameterless
 * one of TrinketEffect.
 */
namespace Simulation;

// First declarations of the effect classes; each moves to a file of its own when it is filled.

public class TrinketEffectAbilityShield : TrinketEffect;

public class TrinketEffectAcrobacy : TrinketEffect;

public class TrinketEffectAlacrity : TrinketEffect;

public class TrinketEffectAngerStun : TrinketEffect;

public class TrinketEffectAnticipation : TrinketEffect;

public class TrinketEffectAttackSpeed : TrinketEffect;

public class TrinketEffectBackForRevenge : TrinketEffect;

public class TrinketEffectBandage : TrinketEffect;

public class TrinketEffectBlind : TrinketEffect;

public class TrinketEffectBlock : TrinketEffect;

public class TrinketEffectBolt : TrinketEffect;

public class TrinketEffectCheatDeath : TrinketEffect;

public class TrinketEffectCritChance : TrinketEffect;

public class TrinketEffectCritCrit : TrinketEffect;

public class TrinketEffectCurse : TrinketEffect;

/// <summary>
/// TrinketEffectDamageHigh and TrinketEffectDamageLow are siblings of this class, not subclasses,
/// so a type test for TrinketEffectDamage matches neither of them.
/// </summary>
public class TrinketEffectDamage : TrinketEffect;

public class TrinketEffectDamageChest : TrinketEffect;

public class TrinketEffectDamageConsecutive : TrinketEffect;

/// <summary>
/// A member added here does not reach TrinketEffectDamageGlobalHigh or
/// TrinketEffectDamageGlobalLow, because both inherit from TrinketEffect directly. Behaviour common
/// to the three has to sit in TrinketEffect or in a base class put between them.
/// </summary>
public class TrinketEffectDamageGlobal : TrinketEffect;

public class TrinketEffectDamageGlobalHigh : TrinketEffect;

public class TrinketEffectDamageGlobalLow : TrinketEffect;

public class TrinketEffectDamageHealth : TrinketEffect;

public class TrinketEffectDamageHealthGlobal : TrinketEffect;

public class TrinketEffectDamageHigh : TrinketEffect;

public class TrinketEffectDamageLow : TrinketEffect;

public class TrinketEffectDamageTotem : TrinketEffect;

/// <summary>
/// Not derived from TrinketEffectDamageTotem despite the longer name, so a switch over effect types
/// needs a separate case for it.
/// </summary>
public class TrinketEffectDamageTotemByHero : TrinketEffect;

public class TrinketEffectDeepPocket : TrinketEffect;

public class TrinketEffectDefense : TrinketEffect;

public class TrinketEffectDirtyFighter : TrinketEffect;

public class TrinketEffectExtraLoot : TrinketEffect;

public class TrinketEffectFountain : TrinketEffect;

public class TrinketEffectFury : TrinketEffect;

public class TrinketEffectGold : TrinketEffect;

public class TrinketEffectGoldyStand : TrinketEffect;

public class TrinketEffectGuidance : TrinketEffect;

public class TrinketEffectHarmfulShield : TrinketEffect;

public class TrinketEffectHatred : TrinketEffect;

public class TrinketEffectHealth : TrinketEffect;

/// <summary>
/// Unrelated by inheritance to TrinketEffectHealth; code that looks effects up by type has to ask
/// for both.
/// </summary>
public class TrinketEffectHealthAll : TrinketEffect;

public class TrinketEffectHemorrhage : TrinketEffect;

public class TrinketEffectKillsHeal : TrinketEffect;

public class TrinketEffectLightning : TrinketEffect;

public class TrinketEffectLightningShield : TrinketEffect;

public class TrinketEffectMeteor : TrinketEffect;

public class TrinketEffectMissChance : TrinketEffect;

public class TrinketEffectOffenceDeffence : TrinketEffect;

public class TrinketEffectParley : TrinketEffect;

public class TrinketEffectPickPocket : TrinketEffect;

public class TrinketEffectPoweredSkill : TrinketEffect;

public class TrinketEffectProsper : TrinketEffect;

public class TrinketEffectProtectedShield : TrinketEffect;

public class TrinketEffectProtection : TrinketEffect;

public class TrinketEffectRage : TrinketEffect;

public class TrinketEffectRegeneration : TrinketEffect;

public class TrinketEffectRestoration : TrinketEffect;

public class TrinketEffectReviveHalf : TrinketEffect;

public class TrinketEffectShieldOnDeath : TrinketEffect;

public class TrinketEffectSkillLifeSteal : TrinketEffect;

public class TrinketEffectSkillReduceUpgradeCost : TrinketEffect;

public class TrinketEffectSkillShield : TrinketEffect;

public class TrinketEffectSpree : TrinketEffect;

public class TrinketEffectStun : TrinketEffect;

public class TrinketEffectUltiCooldown : TrinketEffect;

public class TrinketEffectUnharmed : TrinketEffect;

public class TrinketEffectUpgradeCost : TrinketEffect;

/// <summary>
/// Stands beside TrinketEffectUpgradeCost rather than under it, so an override written in one
/// leaves the other unchanged.
/// </summary>
public class TrinketEffectUpgradeCostAll : TrinketEffect;
