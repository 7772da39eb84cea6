namespace SaveLoad;

public static partial class SaveLoadManager
{
    private sealed record ArtifactEffectKind(
        Func<ArtifactEffect> Create,
        Func<ArtifactEffect, double> GetStrength,
        Action<ArtifactEffect, double> SetStrength);

    // By effect type; the stored code is the position + 1. Strengths keep the width that their class has.
    private static readonly ArtifactEffectKind[] artifactEffectKinds =
    [
        Regular<ArtifactEffectBossTime>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectChestChance>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectCostHeroUpgrade>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectCostTotemUpgrade>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectCritChanceHero>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectCritChanceTotem>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectCritFactorHero>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectCritFactorTotem>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamage>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamageHero>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamageHeroSkill>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamageTotem>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDroneSpawnRate>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectEpicBossDropMythstone>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectFreePackCooldown>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectGold>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectGoldBoss>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectGoldChest>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectGoldMultTenChance>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectGoldOffline>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectHealthBoss>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectHealthHero>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectHeroLevelReqForSkill>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectReviveTime>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectUltiCooldown>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectWaveSkipChance>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectPrestigeMyth>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectAutoTapTime>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectAutoTapCount>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectGoldBagCount>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectTimeWarpCount>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectGoldBagValue>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectTimeWarpSpeed>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectTimeWarpDuration>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectQuickWaveAfterBoss>(e => e.amount, (e, x) => e.amount = (float)x),
        Mythical<ArtifactEffectTotemUltraCrit>(),
        Mythical<ArtifactEffectSkipStageChance>(),
        Mythical<ArtifactEffectHeroHealthFromQP>(),
        Regular<ArtifactEffectFastSpawn>(e => e.amount, (e, x) => e.amount = (int)x),
        Mythical<ArtifactEffectTreasureRaid>(),
        Mythical<ArtifactEffectIncreasedQPCap>(),
        Regular<ArtifactEffectHealthEnemy>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamageEnemy>(e => e.amount, (e, x) => e.amount = x),
        Regular<ArtifactEffectDamageBoss>(e => e.amount, (e, x) => e.amount = x),
        Mythical<ArtifactEffectGearMultiplier>(),
        Mythical<ArtifactEffectAllDamageFromQP>(),
        Mythical<ArtifactEffectFreeUpgrade>(),
        Mythical<ArtifactEffectArtifactEfficiency>(),
        Mythical<ArtifactEffectIdleGoldGain>(),
        Mythical<ArtifactEffectAutoUpgrade>(),
        Mythical<ArtifactEffectQualityPoint>(),
        Mythical<ArtifactEffectPowerupNonCritDamage>(),
        Mythical<ArtifactEffectPowerupCooldown>(),
        Mythical<ArtifactEffectPowerupRevive>(),
        Regular<ArtifactEffectDamageHeroNonSkill>(e => e.amount, (e, x) => e.amount = x),
        Mythical<ArtifactEffectBodilyHarm>(),
        Mythical<ArtifactEffectChapmionsBounty>(),
        Mythical<ArtifactEffectCorpusImperium>(),
        Regular<ArtifactEffectShieldCount>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectShieldDuration>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectHorseshoeCount>(e => e.amount, (e, x) => e.amount = (int)x),
        Regular<ArtifactEffectHorseshoeDuration>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectHorseshoeValue>(e => e.amount, (e, x) => e.amount = (float)x),
        Regular<ArtifactEffectDestructionCount>(e => e.amount, (e, x) => e.amount = (int)x),
    ];

    public static ArtifactSerializable ConvertArtifact(Artifact artifact)
    {
        var record = new ArtifactSerializable { effectTypes = [], amounts = [] };
        foreach (var effect in artifact.effects)
        {
            var type = (int)effect.GetEffectTypeSelf();
            if (type < 0 || type >= artifactEffectKinds.Length)
                throw new NotImplementedException(effect.GetType().Name);
            record.effectTypes.Add(type + 1);
            record.amounts.Add(artifactEffectKinds[type].GetStrength(effect));
        }
        return record;
    }

    public static Artifact ConvertArtifact(ArtifactSerializable record)
    {
        var artifact = new Artifact();
        for (var i = 0; i < record.effectTypes.Count; i++)
        {
            var code = record.effectTypes[i];
            if (code < 1 || code > artifactEffectKinds.Length)
                throw new NotImplementedException($"Artifact effect {code}");
            if (!double.IsFinite(record.amounts[i]))
                throw new InvalidDataException($"Artifact strength {record.amounts[i]}");
            var kind = artifactEffectKinds[code - 1];
            var effect = kind.Create();
            kind.SetStrength(effect, record.amounts[i]);
            artifact.effects.Add(effect);
        }
        return artifact;
    }

    public static double GetTotalArtifactQP(List<ArtifactSerializable> records) =>
        records.Sum(record => ConvertArtifact(record).GetQuality());

    private static ArtifactEffectKind Regular<T>(Func<T, double> get, Action<T, double> set) where T : ArtifactEffect, new() =>
        new(() => new T(), effect => get((T)effect), (effect, x) => set((T)effect, x));

    private static ArtifactEffectKind Mythical<T>() where T : ArtifactEffectMythical, new() =>
        new(() => new T(), effect => ((T)effect).rank, (effect, x) =>
        {
            var mythical = (T)effect;
            // A rank outside the tables would cost the player the whole save.
            mythical.SetRank(Math.Clamp((int)x, 0, mythical.GetMaxRank()));
        });
}
