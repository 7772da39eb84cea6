namespace Simulation;

/// <summary>The player's own weapon on the battle line. It has buffs, its runes among them, but no health.</summary>
public abstract class Totem(int[] levelJumps, int level, int xp, World world) : Unit(world)
{
    public const int LEVEL_CAP = 80;

    /// <summary>Upgrades bought within the current level.</summary>
    public int xp = xp;
    public int level = level;
    /// <summary>The progress at which each level begins; shared with the world.</summary>
    public int[] levelJumps = levelJumps;
    public UnitHealthy? oldAttackTarget;
    public UnitHealthy? attackTarget;
    public bool nextUpgradeFree;

    public string id => GetData().id;

    public string name => GetData().name;

    public static Totem CreateTotem(TotemDataBase database, int[] levelJumps, int level, int xp, World world) => database switch
    {
        TotemDataBaseEarth earth => new TotemEarth(earth, levelJumps, level, xp, world),
        TotemDataBaseFire fire => new TotemFire(fire, levelJumps, level, xp, world),
        TotemDataBaseLightning lightning => new TotemLightning(lightning, levelJumps, level, xp, world),
        TotemDataBaseIce ice => new TotemIce(ice, levelJumps, level, xp, world),
        _ => throw new NotImplementedException(),
    };

    /// <summary>Brings the data to the current progress.</summary>
    public void UpdateData() => GetData().SetProgress(GetProgress());

    public abstract TotemData GetData();

    /// <summary>One step; <paramref name="taps"/> is null when they belong to someone else.</summary>
    public virtual void UpdateTotem(float dt, Taps? taps, bool autoTap) => base.Update(dt);

    public override void Update(float dt) =>
        throw new InvalidOperationException("Don`t call me!!! Call UpdateTotem instead..");

    public override string GetId() => GetData().GetDataBase().id;

    public override float GetHeight() => -1f;

    public override float GetScaleHealthBar() => -1f;

    public override float GetScaleBuffVisual() => -1f;

    /// <summary>A player taps about ten times a second.</summary>
    public override double GetDps() => GetDamage() * 10;

    public override double GetDpsTeam() => world.GetHeroTeamDps();

    public override IReadOnlyList<UnitHealthy> GetAllies() => world.heroes;

    public override IReadOnlyList<UnitHealthy> GetOpponents() => world.activeChallenge.enemies;

    public override void DamageAll(Damage damage)
    {
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            world.DamageMain(this, enemies[i], damage.GetCopy());
    }

    public void Refresh()
    {
        UpdateData();
        UpdateStats(0f);
    }

    /// <summary>Builds the rune buffs anew; what a rune had counted goes on.</summary>
    public void RefreshRunes(List<Rune> wornRunes)
    {
        ClearPermenantBuffs(out Dictionary<int, int> counters, out Dictionary<int, float> timers, out Dictionary<int, bool> flags);
        foreach (Rune rune in wornRunes)
        {
            BuffData buff = rune.buff;
            buff.genericTimer = timers.GetValueOrDefault(buff.id);
            buff.genericFlag = flags.GetValueOrDefault(buff.id);
            AddBuff(buff, counters.GetValueOrDefault(buff.id), false);
        }
    }

    public void SetLevel(int level, int xp)
    {
        this.level = level;
        this.xp = xp;
        UpdateData();
    }

    public void SetLevel(int newLevel) => level = newLevel;

    public void SetXp(int newXp) => xp = newXp;

    public int GetLevel() => level;

    public int GetXp() => xp;

    public void Upgrade()
    {
        xp++;
        if (xp == GetXpNeedForNextLevel())
        {
            xp = 0;
            level++;
        }
        for (int i = 0; i < buffs.Count; i++)
            buffs[i].OnUpgradedSelf();
        UpdateData();
    }

    public int GetXpNeedForNextLevel() => world.GetRequiredXpToLevelRing(level);

    public double GetUpgradeCost(bool takeFreeUpgradeIntoAccount)
    {
        if (takeFreeUpgradeIntoAccount && nextUpgradeFree)
            return 0;
        if (level < 0 || level >= LEVEL_CAP)
            return double.PositiveInfinity;
        return 10 * GameMath.PowDouble(1.6, 0.7 * GetNextProgress()) * statCache.upgradeCostFactor;
    }

    public int GetProgress() => GetProgress(level, xp);

    public int GetNextProgress() =>
        xp + 1 == GetXpNeedForNextLevel() ? GetProgress(level + 1, 0) : GetProgress(level, xp + 1);

    public double GetDamageAll() => statCache.damage;

    /// <summary>What the next upgrade adds.</summary>
    public double GetDamageDifUpgrade()
    {
        TotemData data = GetData();
        double growth = data.GetDamageFromProgress(GetNextProgress()) / data.GetDamageFromProgress(GetProgress());
        return statCache.damageNonAdded * growth - statCache.damageNonAdded;
    }

    /// <summary>Upgrades bought so far plus what finished levels add.</summary>
    private int GetProgress(int level, int xp) => xp + levelJumps[Math.Min(level, levelJumps.Length - 1)];

    /// <summary>One hit: crit and ultra crit are rolled anew.</summary>
    protected Damage RollHit(double factor = 1)
    {
        double amount = GetDamage() * factor;
        bool isCrit = GameMath.Roll(GetCritChance());
        if (isCrit)
            amount *= GetCritFactor();
        UniversalTotalBonus bonus = world.universalBonus;
        bool isUltraCrit = GameMath.Roll(bonus.totemUltraCritChance);
        if (isUltraCrit)
            amount *= bonus.totemUltraCritFactor;
        return new Damage(amount, isCrit, false, false, isUltraCrit);
    }

    protected void AddSound(Sound sound) => world.AddSoundEvent(CreateSoundEvent(sound));

    protected SoundEventSound CreateSoundEvent(Sound sound) => new(SoundType.GAMEPLAY, GetId(), false, 0f, sound);

    /// <summary>Where shots fall that aim at nobody.</summary>
    protected static Vector3 GetRandomImpactPoint() => new(
        GameMath.GetRandomFloat(0.25f, 0.82f, GameMath.RandType.NoSeed) + AspectRatioOffset.ENEMY_X,
        GameMath.GetRandomFloat(-0.8f, 0.35f, GameMath.RandType.NoSeed),
        0f);
}
