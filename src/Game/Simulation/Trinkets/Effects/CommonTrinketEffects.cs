namespace Simulation;

// Plain bonuses. From KillsHeal on they are no longer drawn, but old trinkets still have them.

public sealed class TrinketEffectDamageTotemByHero() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Totem By Hero", TrinketEffectGroup.COMMON, LEVEL_EPIC, 10, "DAMAGE_TOTEM_BY_HERO", [0, 0, 0],
        TrinketNumber.Percent(0.02, 0.003));

    protected override BuffData CreateBuff() => new BuffDataDamageTETotemByHero { id = BuffIds.DamageTETotemByHero, heroDamageRatio = Number(0) };
}

public sealed class TrinketEffectDamageTotem() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Totem", TrinketEffectGroup.COMMON, LEVEL_LEGENDARY, 20, "DAMAGE_TOTEM", [1, 0, 0],
        TrinketNumber.Percent(0.05, 0.01));

    protected override BuffData CreateBuff() => new BuffDataDamageTETotem { id = BuffIds.DamageTETotem, damageAdd = Number(0) };
}

public sealed class TrinketEffectHealthAll() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Health All", TrinketEffectGroup.COMMON, LEVEL_EPIC, 20, "HEALTH_ALL", [0, 1, 0],
        TrinketNumber.Percent(0.15, 0.03));

    protected override BuffData CreateBuff() => new BuffDataHealthMaxAllTE { id = BuffIds.HealthMaxAllTE, healthMaxFactorAdd = Number(0) };
}

public sealed class TrinketEffectDamageGlobal() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage All", TrinketEffectGroup.COMMON, LEVEL_EPIC, 20, "DAMAGE_GLOBAL", [0, 0, 1],
        TrinketNumber.Percent(0.1, 0.02));

    protected override BuffData CreateBuff() => new BuffDataDamageGlobalTE { id = BuffIds.DamageGlobal, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageGlobalLow() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage All Low", TrinketEffectGroup.COMMON, LEVEL_RARE, 20, "DAMAGE_GLOBAL", [0, 0, 2],
        TrinketNumber.Percent(0.05, 0.015));

    protected override BuffData CreateBuff() => new BuffDataDamageGlobalTE { id = BuffIds.DamageGlobal, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageGlobalHigh() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage All High", TrinketEffectGroup.COMMON, LEVEL_LEGENDARY, 20, "DAMAGE_GLOBAL", [0, 2, 1],
        TrinketNumber.Percent(0.12, 0.03));

    protected override BuffData CreateBuff() => new BuffDataDamageGlobalTE { id = BuffIds.DamageGlobal, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageHealthGlobal() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Health All", TrinketEffectGroup.COMMON, LEVEL_LEGENDARY, 20, "DAMAGE_HEALTH_GLOBAL", [1, 1, 0],
        TrinketNumber.Percent(0.06, 0.012));

    public override void Apply(Hero hero)
    {
        base.Apply(hero);
        AddPermanentBuff(hero, new BuffDataHealthMaxAllTE { id = BuffIds.HealthMaxAllTE1, healthMaxFactorAdd = Number(0) });
    }

    protected override BuffData CreateBuff() => new BuffDataDamageGlobalTE { id = BuffIds.DamageGlobal1, damageAdd = Number(0) };
}

public sealed class TrinketEffectUpgradeCostAll() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Upgrade Cost All", TrinketEffectGroup.COMMON, LEVEL_MYTHICAL, 10, "UPGRADE_COST_ALL", [1, 0, 1],
        TrinketNumber.Percent(0.02, 0.003));

    protected override BuffData CreateBuff() => new BuffDataUpgradeCostReduceAllTE { id = BuffIds.UpgradeCostReduce1, reductionRatio = Number(0) };
}

public sealed class TrinketEffectHealth() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Health", TrinketEffectGroup.COMMON, LEVEL_COMMON, 20, "HEALTH", [0, 1, 1],
        TrinketNumber.Percent(0.4, 0.08));

    protected override BuffData CreateBuff() => new BuffDataHealthMaxTE { id = BuffIds.HealthMaxTE, healthMaxFactorAdd = Number(0) };
}

public sealed class TrinketEffectDamage() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage", TrinketEffectGroup.COMMON, LEVEL_UNCOMMON, 20, "DAMAGE", [1, 1, 1],
        TrinketNumber.Percent(0.3, 0.06));

    protected override BuffData CreateBuff() => new BuffDataDamageTE { id = BuffIds.DamageTE, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageLow() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Low", TrinketEffectGroup.COMMON, LEVEL_COMMON, 20, "DAMAGE", [1, 1, 2],
        TrinketNumber.Percent(0.2, 0.04));

    protected override BuffData CreateBuff() => new BuffDataDamageTE { id = BuffIds.DamageTE, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageHigh() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage High", TrinketEffectGroup.COMMON, LEVEL_RARE, 20, "DAMAGE", [1, 2, 1],
        TrinketNumber.Percent(0.32, 0.08));

    protected override BuffData CreateBuff() => new BuffDataDamageTE { id = BuffIds.DamageTE, damageAdd = Number(0) };
}

public sealed class TrinketEffectDamageHealth() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Health", TrinketEffectGroup.COMMON, LEVEL_RARE, 20, "DAMAGE_HEALTH", [0, 0],
        TrinketNumber.Percent(0.2, 0.04));

    public override void Apply(Hero hero)
    {
        base.Apply(hero);
        AddPermanentBuff(hero, new BuffDataHealthMaxTE { id = BuffIds.HealthTE1, healthMaxFactorAdd = Number(0) });
    }

    protected override BuffData CreateBuff() => new BuffDataDamageTE { id = BuffIds.DamageTE1, damageAdd = Number(0) };
}

public sealed class TrinketEffectUpgradeCost() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Upgrade Cost", TrinketEffectGroup.COMMON, LEVEL_EPIC, 10, "UPGRADE_COST", [1, 0],
        TrinketNumber.Percent(0.05, 0.01));

    protected override BuffData CreateBuff() => new BuffDataUpgradeCostReduceTE { id = BuffIds.UpgradeCostReduce1, reductionRatio = Number(0) };
}

public sealed class TrinketEffectGold() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Gold", TrinketEffectGroup.COMMON, LEVEL_COMMON, 20, "GOLD", [0, 1],
        TrinketNumber.Percent(0.06, 0.012));

    protected override BuffData CreateBuff() => new BuffDataGoldTE { id = BuffIds.GoldTE, goldAdd = Number(0) };
}

public sealed class TrinketEffectCritChance() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Crit Chance", TrinketEffectGroup.COMMON, LEVEL_COMMON, 10, "CRIT_CHANCE", [1, 1],
        TrinketNumber.Percent(0.1f, 0.025f));

    protected override BuffData CreateBuff() => new BuffDataCritChance { id = BuffIds.CritChanceTE, critChanceAdd = Single(0) };
}

public sealed class TrinketEffectAttackSpeed() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Attack Speed", TrinketEffectGroup.COMMON, LEVEL_RARE, 20, "ATTACK_SPEED", [0],
        TrinketNumber.Percent(0.2f, 0.03f));

    protected override BuffData CreateBuff() => new BuffDataAttackSpeed { id = BuffIds.AttackSpeed8, attackSpeedAdd = Single(0) };
}

public sealed class TrinketEffectDamageConsecutive() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Damage Consec.", TrinketEffectGroup.COMMON, LEVEL_EPIC, 10, "DAMAGE_CONSECUTIVE", [1],
        TrinketNumber.Percent(0.1, 0.02), TrinketNumber.Count(5));

    protected override BuffData CreateBuff() => new BuffDataDamageConsecutive { id = BuffIds.DamageConsecutive, damageAdd = Number(0), maxStack = (int)Number(1) };
}

public sealed class TrinketEffectFountain() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Fountain", TrinketEffectGroup.COMMON, LEVEL_EPIC, 10, "FOUNTAIN", [2, 0, 0],
        TrinketNumber.Percent(0.05f, 0.015f));

    protected override BuffData CreateBuff() => new BuffDataFountain(1f + Single(0)) { id = BuffIds.HealthRegen7 };
}

public sealed class TrinketEffectKillsHeal() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Kills Heal", TrinketEffectGroup.COMMON, LEVEL_LEGENDARY, 10, "KILLS_HEAL", [0, 0, 0],
        TrinketNumber.Percent(0.03, 0.01));

    protected override BuffData CreateBuff() => new BuffDataKillsHeal { id = BuffIds.KillsHeal, healRatio = Number(0) };
}

public sealed class TrinketEffectMissChance() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Miss Chance", TrinketEffectGroup.COMMON, LEVEL_RARE, 10, "MISS_CHANCE", [0, 0, 0],
        TrinketNumber.Percent(0.01f, 0.01f));

    protected override BuffData CreateBuff() => new BuffDataTEMissChance(GetChance(level)) { id = BuffIds.TEMissChance };

    /// <summary>Each level takes a hundredth of what enemies still hit.</summary>
    public static float GetChance(int level)
    {
        float chance = 0.01f;
        for (int i = 0; i < level; i++)
            chance += (1f - chance) * 0.01f;
        return chance;
    }
}

public sealed class TrinketEffectExtraLoot() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Extra Loot", TrinketEffectGroup.COMMON, LEVEL_UNCOMMON, 10, "EXTRA_LOOT", [0, 0, 0],
        TrinketNumber.Percent(0.5, 0.05));

    protected override BuffData CreateBuff() => new BuffDataTEExtraLoot { id = BuffIds.TEExtraLoot, goldFactor = 1 + Number(0) };
}

public sealed class TrinketEffectDamageChest() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Chest Damage", TrinketEffectGroup.COMMON, LEVEL_RARE, 10, "DAMAGE_CHEST", [0, 0, 0],
        TrinketNumber.Percent(1.0, 0.1));

    protected override BuffData CreateBuff() => new BuffDataDamageChest { id = BuffIds.DamageChest, damageAdd = Number(0) };
}

public sealed class TrinketEffectDefense() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Defense", TrinketEffectGroup.COMMON, LEVEL_COMMON, 10, "DEFENSE", [0, 0, 0],
        TrinketNumber.Percent(0.2f, 0.02f));

    protected override BuffData CreateBuff() => new BuffDataDefense { id = BuffIds.Defense9, damageTakenFactor = 1f - Single(0) };
}

public sealed class TrinketEffectSkillReduceUpgradeCost() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Skill Up. Cost", TrinketEffectGroup.COMMON, LEVEL_EPIC, 10, "SKILL_REDUCE_UPGRADE_COST", [0, 0, 0],
        TrinketNumber.Percent(0.03, 0.004), TrinketNumber.Percent(0.5, 0));

    protected override BuffData CreateBuff() => new BuffDataSkillReduceUpgradeCost { id = BuffIds.SkillReduceUpgradeCost, reductionOnSkill = Number(0), reductionMax = Number(1) };
}

public sealed class TrinketEffectUltiCooldown() : TrinketEffect(ROW)
{
    private static readonly TrinketEffectRow ROW = new(
        "Ulti CD", TrinketEffectGroup.COMMON, LEVEL_RARE, 10, "ULTI_COOLDOWN", [0, 0, 0],
        TrinketNumber.Seconds(20f, 2f));

    protected override BuffData CreateBuff() => new BuffDataUltiCooldownTE(Single(0)) { id = BuffIds.UltiCooldown };
}
