namespace SaveLoad;

public static partial class SaveLoadManager
{
    // Saves hold the position + 1, so new kinds go to the end.
    private static readonly KindTable<TrinketEffect> trinketEffects = new KindTable<TrinketEffect>()
        .Add<TrinketEffectDamage>()
        .Add<TrinketEffectBandage>()
        .Add<TrinketEffectDamageGlobal>()
        .Add<TrinketEffectDamageTotem>()
        .Add<TrinketEffectKillsHeal>()
        .Add<TrinketEffectUpgradeCost>()
        .Add<TrinketEffectDamageConsecutive>()
        .Add<TrinketEffectLightning>()
        .Add<TrinketEffectMeteor>()
        .Add<TrinketEffectMissChance>()
        .Add<TrinketEffectAttackSpeed>()
        .Add<TrinketEffectExtraLoot>()
        .Add<TrinketEffectRage>()
        .Add<TrinketEffectReviveHalf>()
        .Add<TrinketEffectStun>()
        .Add<TrinketEffectDamageChest>()
        .Add<TrinketEffectDefense>()
        .Add<TrinketEffectGold>()
        .Add<TrinketEffectHealth>()
        .Add<TrinketEffectSkillReduceUpgradeCost>()
        .Add<TrinketEffectUltiCooldown>()
        .Add<TrinketEffectGuidance>()
        .Add<TrinketEffectSkillLifeSteal>()
        .Add<TrinketEffectLightningShield>()
        .Add<TrinketEffectFury>()
        .Add<TrinketEffectSpree>()
        .Add<TrinketEffectAcrobacy>()
        .Add<TrinketEffectAnticipation>()
        .Add<TrinketEffectCheatDeath>()
        .Add<TrinketEffectParley>()
        .Add<TrinketEffectAlacrity>()
        .Add<TrinketEffectRestoration>()
        .Add<TrinketEffectHatred>()
        .Add<TrinketEffectHemorrhage>()
        .Add<TrinketEffectPickPocket>()
        .Add<TrinketEffectDeepPocket>()
        .Add<TrinketEffectProtection>()
        .Add<TrinketEffectBolt>()
        .Add<TrinketEffectUnharmed>()
        .Add<TrinketEffectBackForRevenge>()
        .Add<TrinketEffectHarmfulShield>()
        .Add<TrinketEffectProtectedShield>()
        .Add<TrinketEffectSkillShield>()
        .Add<TrinketEffectRegeneration>()
        .Add<TrinketEffectBlind>()
        .Add<TrinketEffectCurse>()
        .Add<TrinketEffectCritCrit>()
        .Add<TrinketEffectPoweredSkill>()
        .Add<TrinketEffectDirtyFighter>()
        .Add<TrinketEffectProsper>()
        .Add<TrinketEffectBlock>()
        .Add<TrinketEffectDamageTotemByHero>()
        .Add<TrinketEffectHealthAll>()
        .Add<TrinketEffectDamageHealthGlobal>()
        .Add<TrinketEffectUpgradeCostAll>()
        .Add<TrinketEffectDamageHealth>()
        .Add<TrinketEffectCritChance>()
        .Add<TrinketEffectAbilityShield>()
        .Add<TrinketEffectDamageGlobalLow>()
        .Add<TrinketEffectDamageGlobalHigh>()
        .Add<TrinketEffectDamageLow>()
        .Add<TrinketEffectDamageHigh>()
        .Add<TrinketEffectFountain>()
        .Add<TrinketEffectGoldyStand>()
        .Add<TrinketEffectAngerStun>()
        .Add<TrinketEffectShieldOnDeath>()
        .Add<TrinketEffectOffenceDeffence>();

    private static readonly KindTable<TrinketUpgradeReq> trinketRequirements = new KindTable<TrinketUpgradeReq>()
        .Add<TrinketUpgradeReqKill>()
        .Add<TrinketUpgradeReqAttack>()
        .Add<TrinketUpgradeReqCastSpell>()
        .Add<TrinketUpgradeReqTakeDamage>()
        .Add<TrinketUpgradeReqUpgrade>()
        .Add<TrinketUpgradeReqDie>()
        .Add<TrinketUpgradeReqEpicBoss>()
        .Add<TrinketUpgradeReqCritAttack>()
        .Add<TrinketUpgradeReqStage>();

    public static TrinketSerializable ConvertTrinket(Trinket trinket) => new()
    {
        effects = [.. trinket.effects.Select(trinketEffects.GetCode)],
        levels = [.. trinket.effects.Select(effect => effect.level)],
        req = trinketRequirements.GetCode(trinket.req),
        progress = trinket.req.progress,
    };

    public static Trinket ConvertTrinket(TrinketSerializable record)
    {
        var effects = new List<TrinketEffect>();
        for (int i = 0; i < record.effects.Count; i++)
        {
            TrinketEffect effect = trinketEffects.Create(record.effects[i]);
            effect.level = record.levels[i];
            effects.Add(effect);
        }
        var trinket = new Trinket(effects, trinketRequirements.Create(record.req));
        trinket.req.progress = record.progress;
        trinket.OnLevelChanged();
        return trinket;
    }
}
