/*
 * Turns the numbers of a trinket effect into the buff that carries it out, for the effects of the
 * SECONDARY group. Each class hands a static row to the TrinketEffect constructor, and its
 * CreateBuff reads the numbers back through Number and Single and builds one buff with its id. The
 * index passed to those two methods is the position, from zero, of a TrinketNumber in the row. Row
 * and CreateBuff must therefore change together: reordering the numbers without changing the
 * indexes still compiles but feeds the buff the wrong values.
 */
namespace Simulation;

// Bonuses under a condition. SkillLifeSteal is no longer drawn, but old trinkets still have it.

public sealed class TrinketEffectHarmfulShield() : TrinketEffect(ROW)
{
    /// <summary>
    /// Static because a base constructor argument cannot read an instance field. All instances of
    /// the class share this one row, so nothing that belongs to a single trinket may be kept in it.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Harmful Shield", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 15, "HARMFUL_SHIELD", [0],
        TrinketNumber.Percent(0.25, 0.05));

    /// <summary>
    /// A new buff is built on each call, so state kept in one does not leak into the next. The id
    /// is assigned by the object initializer, after the buff's constructor has run, so that
    /// constructor cannot see it.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataHarmfulShield(Number(0)) { id = BuffIds.HarmfulShield };
}

public sealed class TrinketEffectProtectedShield() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Protected Shield", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 10, "PROTECTED_SHIELD", [1],
        TrinketNumber.Percent(0.1, 0.03));

    protected override BuffData CreateBuff() => new BuffDataProtectedShield(Number(0)) { id = BuffIds.ProtectedShield };
}

public sealed class TrinketEffectSkillShield() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Skill Shield", TrinketEffectGroup.SECONDARY, LEVEL_EPIC, 10, "SKILL_SHIELD", [2],
        TrinketNumber.Percent(0.2f, 0.04f));

    /// <summary>
    /// Single goes with the numbers written as floats in the row, and Number with those written as
    /// doubles. Changing a literal's type means checking the read here too.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataSkillShield(Single(0)) { id = BuffIds.SkillShield };
}

public sealed class TrinketEffectRegeneration() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Regeneration", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 10, "REGENERATION", [3],
        TrinketNumber.Percent(0.005, 0.001));

    /// <summary>
    /// The amount is set by name and not through a constructor, so dropping the assignment would
    /// still compile and leave the buff at its default.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataHealthRegen { id = BuffIds.Regeneration, healthRegenAdd = Number(0) };
}

public sealed class TrinketEffectStun() : TrinketEffect(ROW)
{
    /// <summary>
    /// Three numbers with fixed places: index 0 is the chance, 1 the stun time and 2 the added
    /// damage.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Stun", TrinketEffectGroup.SECONDARY, LEVEL_EPIC, 10, "STUN", [4],
        TrinketNumber.Percent(0.05f), TrinketNumber.Seconds(2f, 0.2f), TrinketNumber.Percent(0.5, 0.05));

    protected override BuffData CreateBuff() => new BuffDataTEStun(chance: Single(0), stunDur: Single(1), damageAdd: Number(2)) { id = BuffIds.TEStun };
}

public sealed class TrinketEffectBlind() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Blind", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 5, "BLIND", [5],
        TrinketNumber.Percent(0.05f), TrinketNumber.Seconds(3f, 0.4f), TrinketNumber.Percent(0.5f, 0.05f));

    protected override BuffData CreateBuff() => new BuffDataBlind(chance: Single(0), duration: Single(1), missChance: Single(2)) { id = BuffIds.Blind };
}

public sealed class TrinketEffectCurse() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Curse", TrinketEffectGroup.SECONDARY, LEVEL_EPIC, 10, "CURSE", [6],
        TrinketNumber.Percent(0.05f), TrinketNumber.Seconds(8f), TrinketNumber.Percent(0.2, 0.02));

    /// <summary>
    /// Number(2) is passed as an addend, with no 1 put in front: 0.2 arrives as 0.2 and not as 1.2.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataCurse(chance: Single(0), duration: Single(1), damageTakeFactorAdd: Number(2)) { id = BuffIds.Curse };
}

public sealed class TrinketEffectCritCrit() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Crit Crit", TrinketEffectGroup.SECONDARY, LEVEL_RARE, 10, "CRITCRIT", [7],
        TrinketNumber.Percent(0.25f, 0.05f));

    protected override BuffData CreateBuff() => new BuffDataCritCrit(Single(0)) { id = BuffIds.CritCrit };
}

public sealed class TrinketEffectPoweredSkill() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Powered Skill", TrinketEffectGroup.SECONDARY, LEVEL_RARE, 20, "POWERED_SKILL", [8],
        TrinketNumber.Percent(0.15, 0.03));

    /// <summary>
    /// The buff takes a whole multiplier while the row holds only the bonus, hence the 1. A bonus
    /// of 0.15 becomes a factor of 1.15; without the 1 it would be 0.15.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataPoweredSkill(1 + Number(0)) { id = BuffIds.PoweredSkill };
}

public sealed class TrinketEffectDirtyFighter() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Dirty Fighter", TrinketEffectGroup.SECONDARY, LEVEL_COMMON, 15, "DIRTY_FIGHTER", [9],
        TrinketNumber.Percent(0.5, 0.1));

    protected override BuffData CreateBuff() => new BuffDataDirtyFighter(Number(0)) { id = BuffIds.DirtyFighter };
}

public sealed class TrinketEffectProsper() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Prosper", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 5, "PROSPER", [10],
        TrinketNumber.Percent(0.1f, 0.05f));

    /// <summary>
    /// The row holds the share taken off and the buff wants the factor that remains. With 0.1 the
    /// factor is 1 - 0.1 = 0.9, so a larger number gives a smaller factor; above 1 it would turn
    /// negative.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataReviveDur { id = BuffIds.Prosper, reviveDurFactorFactor = 1f - Single(0) };
}

public sealed class TrinketEffectBlock() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Block", TrinketEffectGroup.SECONDARY, LEVEL_LEGENDARY, 10, "BLOCK", [11],
        TrinketNumber.Percent(0.3f, 0.03f).WithoutPlus(), TrinketNumber.Percent(0.2, 0.02));

    /// <summary>
    /// The blocked share goes over as it stands, 0.2 as 0.2, unlike the inverted factor in
    /// TrinketEffectProsper.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataBlock { id = BuffIds.Block2, chance = Single(0), damageBlockFactor = Number(1) };
}

public sealed class TrinketEffectAbilityShield() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "AbilityShield", TrinketEffectGroup.SECONDARY, LEVEL_RARE, 15, "ABILITYSHIELD", [12],
        TrinketNumber.Percent(0.05f, 0.05f), TrinketNumber.Seconds(10f));

    /// <summary>
    /// The argument called reduction is what is left after the cut: 0.05 in the row gives 0.95
    /// here, and a bigger number in the row gives a smaller argument.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataAbilityShield(reduction: 1f - Single(0), duration: Single(1)) { id = BuffIds.AbilityShield };
}

public sealed class TrinketEffectGoldyStand() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "GoldyStand", TrinketEffectGroup.SECONDARY, LEVEL_MYTHICAL, 15, "GOLDYSTAND", [13],
        TrinketNumber.Count(10), TrinketNumber.Percent(0.1f, 0.06f).WithoutPlus());

    /// <summary>
    /// The count comes back through Number and needs the cast to int, which cuts off any fraction
    /// instead of rounding: 10 stays 10, but 10.9 would also give 10.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataGoldyStand(attackCount: (int)Number(0), extraGoldPercentage: Single(1)) { id = BuffIds.GoldyStand };
}

public sealed class TrinketEffectOffenceDeffence() : TrinketEffect(ROW)
{
    /// <summary>
    /// The spelling of the class name is repeated in the row's strings, the buff class and the buff
    /// id, so a rename has to cover them all.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "OffenceDeffence", TrinketEffectGroup.SECONDARY, LEVEL_UNCOMMON, 15, "OFFENCE_DEFFENCE", [14],
        TrinketNumber.Count(20), TrinketNumber.Percent(0.05f, 0.02f));

    protected override BuffData CreateBuff() => new BuffDataOffenceDeffence(triggerCount: (int)Number(0), shieldAmount: Single(1)) { id = BuffIds.OffenceDeffence };
}

public sealed class TrinketEffectSkillLifeSteal() : TrinketEffect(ROW)
{
    /// <summary>
    /// The [2] is the same as in the row of TrinketEffectSkillShield; the other rows of this group
    /// run from 0 to 14 without a repeat.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Skill Life Steal", TrinketEffectGroup.SECONDARY, LEVEL_COMMON, 10, "SKILL_LIFESTEAL", [2],
        TrinketNumber.Percent(0.03f, 0.01f));

    protected override BuffData CreateBuff() => new BuffDataSkillLifeSteal { id = BuffIds.SkillLifeSteal, healRatio = Single(0) };
}
