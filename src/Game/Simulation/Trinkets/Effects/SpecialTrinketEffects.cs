/*
 * Builds the buffs for trinket effects of the SPECIAL group, most of which pair a strength with
 * one or more times such as a duration or cooldown. Each class passes its static row to
 * TrinketEffect, and CreateBuff picks the row's numbers by position and hands them to a buff
 * constructor or initializer. The order of numbers differs from row to row: some put the time
 * first, and some hold a number that CreateBuff does not pass on. Check the indexes against the
 * row before changing either one.
 */
namespace Simulation;

// Abilities that set themselves off.

public sealed class TrinketEffectGuidance() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Guidance", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 10, "GUIDANCE", [0],
        TrinketNumber.Seconds(70f, -5f), TrinketNumber.Percent(0.1f, 0.05f), TrinketNumber.Seconds(5f));

    /// <summary>
    /// The arguments do not follow the row's order. The row starts with the 70 seconds, which go to
    /// eventPeriod; the converted share is at index 1 and the 5-second period at index 2.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataTrinketGuidance(damageConverted: Single(1), period: Single(2), eventPeriod: Single(0)) { id = BuffIds.TrinketGuidance };
}

public sealed class TrinketEffectRage() : TrinketEffect(ROW)
{
    /// <summary>
    /// The first string reads Windsong while the key, the class and the buff id say Rage, so a
    /// search for one name does not find the other.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Windsong", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 10, "RAGE", [1],
        TrinketNumber.Percent(1f, 0.1f), TrinketNumber.Seconds(8f, 0.5f), TrinketNumber.Seconds(50f));

    protected override BuffData CreateBuff() => new BuffDataRage(attackSpeedAdd: Single(0), ragePeriod: Single(1), eventPeriod: Single(2)) { id = BuffIds.Rage };
}

public sealed class TrinketEffectLightningShield() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Lightning Shield", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 15, "LIGHTNING_SHIELD", [2],
        TrinketNumber.Percent(0.2, 0.02), TrinketNumber.Seconds(10f), TrinketNumber.Seconds(100f, -2f));

    /// <summary>
    /// The ratio is written as a double and read with Number; both times are floats read with
    /// Single. Duration and cooldown are both seconds, so the argument names are what shows a swap.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataLightningShield(damageRatio: Number(0), duration: Single(1), cooldown: Single(2)) { id = BuffIds.LightningShield };
}

public sealed class TrinketEffectFury() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Fury", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 10, "FURY", [3],
        TrinketNumber.Seconds(0.5f, 0.1f), TrinketNumber.Seconds(5f, 0.5f), TrinketNumber.Seconds(60f));

    /// <summary>
    /// The decrease is a time and not a share: the row makes it with Seconds, so 0.5 means half a
    /// second and not 50 percent.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataFury(decrease: Single(0), duration: Single(1), cooldown: Single(2)) { id = BuffIds.Fury };
}

public sealed class TrinketEffectSpree() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Spree", TrinketEffectGroup.SPECIAL, LEVEL_RARE, 20, "SPREE", [4],
        TrinketNumber.Percent(1.0, 0.2), TrinketNumber.Seconds(6f, -0.2f));

    /// <summary>
    /// The bonus is handed over as an addend without a leading 1, so the row's 1.0 means 100
    /// percent added and not a factor that changes nothing.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataSpree(damageAdd: Number(0), cooldown: Single(1)) { id = BuffIds.Spree };
}

public sealed class TrinketEffectAcrobacy() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Acrobacy", TrinketEffectGroup.SPECIAL, LEVEL_RARE, 20, "ACROBACY", [5],
        TrinketNumber.Percent(0.3f, 0.03f), TrinketNumber.Seconds(5f, 0.5f), TrinketNumber.Seconds(45f));

    /// <summary>
    /// Chance, duration and cooldown are all read with Single, so the compiler would not notice two
    /// swapped indexes. Reading 1 for the chance, for example, would pass 5 where 0.3 belongs.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataAcrobacy(chance: Single(0), duration: Single(1), cooldown: Single(2)) { id = BuffIds.Acrobacy };
}

public sealed class TrinketEffectAnticipation() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Anticipation", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 10, "ANTICIPATION", [6],
        TrinketNumber.Percent(2.0, 0.2), TrinketNumber.Seconds(10f), TrinketNumber.Seconds(150f, -10f));

    /// <summary>
    /// Percent numbers are ratios and may exceed 1: 2.0 stands for 200 percent, here added to the
    /// crit factor.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataAnticipation(critFactorAdd: Number(0), duration: Single(1), cooldown: Single(2)) { id = BuffIds.Anticipation };
}

public sealed class TrinketEffectCheatDeath() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Cheat Death", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 20, "CHEAT_DEATH", [7],
        TrinketNumber.Percent(0.2, 0.04), TrinketNumber.Seconds(90f, -2f));

    /// <summary>
    /// The health argument is a ratio and not a number of hit points, since the row makes it with
    /// Percent: 0.2 is 20 percent.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataCheatDeath(health: Number(0), cooldown: Single(1)) { id = BuffIds.CheatDeath };
}

public sealed class TrinketEffectParley() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Parley", TrinketEffectGroup.SPECIAL, LEVEL_COMMON, 10, "PARLEY", [8],
        TrinketNumber.Percent(0.3, 0.05), TrinketNumber.Seconds(15f, -1f));

    /// <summary>
    /// The reduction is passed as the share itself, 0.3 for 30 percent, and not as the 0.7 that
    /// would remain.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataParley(damageReduce: Number(0), cooldown: Single(1)) { id = BuffIds.Parley };
}

public sealed class TrinketEffectAlacrity() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Alacrity", TrinketEffectGroup.SPECIAL, LEVEL_MYTHICAL, 20, "ALACRITY", [9],
        TrinketNumber.Seconds(2f, 0.4f), TrinketNumber.Seconds(20f, -0.5f));

    /// <summary>
    /// Both numbers are seconds: index 0 is the time taken off and index 1 the wait of this effect
    /// itself.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataAlacrity(cdReduce: Single(0), cooldown: Single(1)) { id = BuffIds.Alacrity };
}

public sealed class TrinketEffectRestoration() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Restoration", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 20, "RESTORATION", [10],
        TrinketNumber.Percent(0.3, 0.01), TrinketNumber.Seconds(3f), TrinketNumber.Seconds(90f, -4f));

    /// <summary>
    /// The cooldown is at index 2 because the 3 seconds in the row take index 1. Those 3 seconds
    /// are not passed to the buff here, so editing them does not change what this method builds.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataRestoration(healthRegen: Number(0), cooldown: Single(2)) { id = BuffIds.Restoration };
}

public sealed class TrinketEffectHatred() : TrinketEffect(ROW)
{
    /// <summary>
    /// The attack speed is a float and the damage share a double, matching the Single and Number
    /// reads in CreateBuff. Both are percentages, so swapping them would look plausible and still
    /// be wrong.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Hatred", TrinketEffectGroup.SPECIAL, LEVEL_MYTHICAL, 20, "HATRED", [11],
        TrinketNumber.Percent(0.6f, 0.03f), TrinketNumber.Percent(0.2, -0.01), TrinketNumber.Seconds(30f));

    protected override BuffData CreateBuff() => new BuffDataHatred(attackSpeed: Single(0), lessDamage: Number(1), cooldown: Single(2)) { id = BuffIds.Restoration };
}

public sealed class TrinketEffectHemorrhage() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Hemorrhage", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 20, "HEMORRHAGE", [12],
        TrinketNumber.Percent(0.5, 0.05), TrinketNumber.Seconds(3f), TrinketNumber.Seconds(15f, -0.5f));

    /// <summary>
    /// Index 1, the row's 3 seconds, is not passed on; the cooldown is the third number, 15
    /// seconds. Using Single(1) here would make the wait five times shorter.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataHemorrhage(damageTotal: Number(0), cooldown: Single(2)) { id = BuffIds.Hemorrhage };
}

public sealed class TrinketEffectPickPocket() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Pick Pocket", TrinketEffectGroup.SPECIAL, LEVEL_MYTHICAL, 20, "PICK_POCKET", [13],
        TrinketNumber.Percent(0.4, 0.08), TrinketNumber.Seconds(15f));

    protected override BuffData CreateBuff() => new BuffDataPickPocket(goldFactor: Number(0), cooldown: Single(1)) { id = BuffIds.PickPocket };
}

public sealed class TrinketEffectDeepPocket() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Deep Pocket", TrinketEffectGroup.SPECIAL, LEVEL_MYTHICAL, 20, "DEEP_POCKET", [14],
        TrinketNumber.Percent(0.25, 0.05), TrinketNumber.Seconds(5f, 1f), TrinketNumber.Seconds(40f));

    /// <summary>
    /// The second number is made with Seconds but goes over as the number of drops, so it is read
    /// with Number and cast to int. The 5 gives 5 drops; a fraction would be cut off, 5.5 also
    /// giving 5.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataDeepPocket(goldFactor: Number(0), numDropTimes: (int)Number(1), cooldown: Single(2)) { id = BuffIds.DeepPocket };
}

public sealed class TrinketEffectProtection() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Protection", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 10, "PROTECTION", [15],
        TrinketNumber.Percent(0.25, 0.05), TrinketNumber.Seconds(30f));

    protected override BuffData CreateBuff() => new BuffDataProtection(shieldRatio: Number(0), cooldown: Single(1)) { id = BuffIds.Protection };
}

public sealed class TrinketEffectLightning() : TrinketEffect(ROW)
{
    /// <summary>
    /// Strike is the first string of this row, while the key, the buff and its id use Lightning.
    /// Lightning Shield is a separate effect with its own row.
    /// </summary>
    private static readonly TrinketEffectRow ROW = new(
        "Strike", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 20, "LIGHTNING", [16],
        TrinketNumber.Percent(0.5, 0.1), TrinketNumber.Seconds(5f));

    protected override BuffData CreateBuff() => new BuffDataLightning(damageRatio: Number(0), cooldown: Single(1)) { id = BuffIds.Lightning };
}

public sealed class TrinketEffectBolt() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Bolt", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 20, "BOLT", [17],
        TrinketNumber.Percent(5.0, 0.5), TrinketNumber.Seconds(30f));

    /// <summary>
    /// The ratio 5.0 means 500 percent, ten times the 0.5 in the row of TrinketEffectLightning.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataBolt(damageRatio: Number(0), cooldown: Single(1)) { id = BuffIds.Bolt };
}

public sealed class TrinketEffectUnharmed() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Unharmed", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 10, "UNHARMED", [18],
        TrinketNumber.Seconds(10f, -0.5f), TrinketNumber.Percent(1.0, 0.4));

    /// <summary>
    /// This row puts the time first, so the cooldown is index 0 and the damage ratio index 1, the
    /// reverse of TrinketEffectBolt.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataUnharmed(damageRatio: Number(1), cooldown: Single(0)) { id = BuffIds.Unharmed };
}

public sealed class TrinketEffectBackForRevenge() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "BackForRevenge", TrinketEffectGroup.SPECIAL, LEVEL_RARE, 5, "BACK_FOR_REVENGE", [19],
        TrinketNumber.Seconds(420f, -60f));

    /// <summary>
    /// The single number is a time, and the row's 420 seconds make seven minutes.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataBackForRevenge(Single(0)) { id = BuffIds.BackForRevenge };
}

public sealed class TrinketEffectBandage() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Bandage", TrinketEffectGroup.SPECIAL, LEVEL_COMMON, 15, "BANDAGE", [20],
        TrinketNumber.Seconds(100f, -4f), TrinketNumber.Percent(0.25, 0.05));

    /// <summary>
    /// As in TrinketEffectUnharmed, the time comes first in the row. The id is Bandage1, with a
    /// digit that the class name does not have.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataBandage(healPeriod: Single(0), healRatio: Number(1)) { id = BuffIds.Bandage1 };
}

public sealed class TrinketEffectMeteor() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Meteor", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 20, "METEOR", [21],
        TrinketNumber.Percent(1.0, 0.2), TrinketNumber.Seconds(8f));

    /// <summary>
    /// The time is passed as a delay, where TrinketEffectBolt passes the number in the same place
    /// as a cooldown.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataMeteor(damageRatio: Number(0), delay: Single(1)) { id = BuffIds.Meteor };
}

public sealed class TrinketEffectReviveHalf() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Revive Half", TrinketEffectGroup.SPECIAL, LEVEL_UNCOMMON, 10, "REVIVE_HALF", [22],
        TrinketNumber.Percent(0.2f, 0.06f));

    /// <summary>
    /// Both values are set through the initializer, so the compiler would not object if the chance
    /// were left out.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataReviveHalf { id = BuffIds.ReviveHalf, chance = Single(0) };
}

public sealed class TrinketEffectAngerStun() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "AngerStun", TrinketEffectGroup.SPECIAL, LEVEL_EPIC, 5, "ANGER_STUN", [23],
        TrinketNumber.Seconds(1f, 0.5f), TrinketNumber.Count(15));

    /// <summary>
    /// The trigger number comes from a Count and is cast to int, while the stun time stays a float
    /// so that half seconds survive.
    /// </summary>
    protected override BuffData CreateBuff() => new BuffDataAngerStun(stunDur: Single(0), triggerNum: (int)Number(1)) { id = BuffIds.AngerStun };
}

public sealed class TrinketEffectShieldOnDeath() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "ShieldOnDeath", TrinketEffectGroup.SPECIAL, LEVEL_LEGENDARY, 10, "SHIELD_ON_DEATH", [24],
        TrinketNumber.Percent(0.1f, 0.05f).WithoutPlus(), TrinketNumber.WholeSeconds(120f, -2f));

    /// <summary>
    /// The shield share is first in the row and the cooldown second, but the constructor call names
    /// them the other way round. The buff class is called ShieldOnDeath, without the BuffData
    /// prefix the other buffs here have.
    /// </summary>
    protected override BuffData CreateBuff() => new ShieldOnDeath(cooldown: Single(1), shieldAmount: Single(0)) { id = BuffIds.ShieldOnDeath };
}
