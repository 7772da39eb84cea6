using Engine.Sound;

namespace Simulation;

/// <summary>One fielded hero on the left of a world's battle line.</summary>
public partial class Hero : UnitHealthy
{
    public enum State
    {
        IDLE = 0,
        WEAPON_CHANGE_TO_TEMP = 1,
        WEAPON_CHANGE_TO_ORIG = 2,
        ATTACK = 3,
        SKILL = 4,
        DEAD = 5,
    }

    public const int LEVEL_CAP = 90;

    /// <summary>All gears the player owns, those of other heroes included.</summary>
    public List<Gear> gears;
    public State state;
    public double costMultiplier = 1;
    public bool isToChangeToOrigWeapon;
    public float durWeaponChange;
    /// <summary>A copy of the definition's weapon, or the temporary weapon of a skill.</summary>
    public Weapon weapon;
    public HeroData data;
    public int[] levelJumps;
    public int level;
    public int xp;
    public int numUnspentSkillPoints;
    public SkillTreeProgress skillTreeProgressGained;
    public SkillTreeProgress skillTreeProgressGeared;
    public SkillTreeProgress skillTreeProgressTotal;
    public Skill? runningSkill;
    /// <summary>Remaining cooldown of each active skill, in the same order; entry 0 is the ultimate.</summary>
    public List<float> skillCooldowns = [];
    public float blackCurtainTimeCounter;
    public float bcTimeFadeInStart;
    public float bcTimeFadeInEnd;
    public float bcTimeFadeOutStart;
    public float bcTimeFadeOutEnd;
    public float bcDurStayInFront;
    public float bcDurNonslowable;
    /// <summary>Entry 0 is always the ultimate.</summary>
    public List<SkillActiveData> activeSkills = [];
    public List<SkillPassiveData> passiveSkills = [];
    public List<SkillEnhancer> skillEnhancers = [];
    public BuffDataDefense duringSkillInvulnerability;
    public bool nextUpgradeFree;
    /// <summary>Tells copies of one hero apart: -1 for the first, then 0, 1, ...</summary>
    public int duplicateIndex = -1;
    /// <summary>Counts departures from idling; the renderer picks idle variants from it.</summary>
    public int idleChanger;

    public Hero(HeroDataBase dataBase, int[] levelJumps, int level, int xp, World world, List<Gear> gears)
        : base(world)
    {
        this.gears = gears;
        this.level = level;
        this.xp = xp;
        this.levelJumps = levelJumps;
        data = new HeroData(dataBase, GetProgress(level, xp), level);

        skillTreeProgressGained = new SkillTreeProgress(dataBase.skillTree);
        skillTreeProgressGeared = new SkillTreeProgress(dataBase.skillTree);
        skillTreeProgressGeared.InitAsAdditional();
        skillTreeProgressTotal = new SkillTreeProgress(dataBase.skillTree);
        UpdateSkillTreeProgressTotal();

        duringSkillInvulnerability = CreateSkillInvulnerability(0);
        TakeOwnWeapon();
        UpdateStats(0);
        SetHealthFull();
        UpdateSkillTreeProgress();
        RefreshSkillsAccordingToProgress();
    }

    public Trinket? trinket => data.dataBase.trinket;

    public Sound soundDeath => data.dataBase.soundDeath;

    public Sound soundRevive => data.dataBase.soundRevive;

    public Sound soundVoDeath => data.dataBase.soundVoDeath;

    public Sound soundVoRevive => data.dataBase.soundVoRevive;

    public Sound soundVoSpawn => data.dataBase.soundVoSpawn;

    public Sound soundVoLevelUp => data.dataBase.soundVoLevelUp;

    public AudioClip[] soundVoItem => data.dataBase.soundVoItem;

    public Sound soundVoWelcome => data.dataBase.soundVoWelcome;

    public Sound soundVoEnvChange => data.dataBase.soundVoEnvChange;

    public AudioClip[] soundVoCheer => data.dataBase.soundVoCheer;

    public override string GetId() => data.dataBase.id;

    /// <summary>Keys every entry of this hero in the save: copies of one hero have their own.</summary>
    public string GetDistinctId() => duplicateIndex >= 0 ? GetId() + duplicateIndex : GetId();

    public void SetDuplicateIndex(int duplicateIndex) => this.duplicateIndex = duplicateIndex;

    public bool IsDuplicate() => duplicateIndex >= 0;

    public string GetNameKey() => data.dataBase.nameKey;

    public HeroClass GetHeroClass() => data.dataBase.heroClass;

    public HeroData GetData() => data;

    public bool HasDataBase(HeroDataBase dataBase) => data.dataBase == dataBase;

    public int GetEquippedSkinIndex() => data.dataBase.equippedSkin.index;

    public override float GetHeight() => data.GetHeight();

    public override float GetScaleHealthBar() => data.GetScaleHealthBar();

    public override float GetScaleBuffVisual() => data.GetScaleBuffVisual();

    public override Vector3 GetProjectileTargetOffset() => data.GetProjectileTargetOffset();

    public override float GetProjectileTargetRandomness() => data.GetProjectileTargetRandomness();

    public override double GetDps() => weapon.GetDps();

    public override double GetDpsTeam() => world.GetHeroTeamDps();

    public override IReadOnlyList<UnitHealthy> GetAllies() => world.heroes;

    public override IReadOnlyList<UnitHealthy> GetOpponents() => world.activeChallenge.enemies;

    public override bool IsOnWorld() => world.heroes.Contains(this);

    public override void CoolWeapon(float coolRatio) => weapon.Cool(coolRatio);

    public override void CancelCurrentOverheat() => weapon.CancelCurrentOverheat();

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateHero(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override void DamageAll(Damage damage)
    {
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            world.DamageMain(this, enemies[i], damage.GetCopy());
    }

    public override void OnDeathAlly(UnitHealthy dead)
    {
        base.OnDeathAlly(dead);
        if (GetId() == HeroIds.JIM && IsAlive())
            world.OnJimAllyDeath();
    }

    public override void OnPostDamage(UnitHealthy damaged, Damage damage)
    {
        base.OnPostDamage(damaged, damage);
        if (damage.isCrit && GetId() == HeroIds.HORATIO)
            world.OnHiltCrit();
    }

    public override void OnKilled(UnitHealthy killed)
    {
        if (GetId() == HeroIds.KIND_LENNY && killed.HasBuffStun())
            world.OnLennyKillStunned();
        if (GetId() == HeroIds.TAM && killed.statCache.missChance > 0)
            world.OnTamKillBlind();
        base.OnKilled(killed);
    }

    public override void AddBuff(BuffData buffData, int genericCounter, bool lateAdd)
    {
        base.AddBuff(buffData, genericCounter, lateAdd);
        if ((buffData.visuals & BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN) != 0 && GetId() == HeroIds.WENDLE)
            world.OnWendleHealed();
        if (buffData.tag == BuffTags.LENNY_HEAL && GetId() != HeroIds.KIND_LENNY)
            world.OnLennyHealAlly();
    }

    public override void AddProjectile(Projectile projectile)
    {
        projectile.visualVariation = GetEquippedSkinIndex();
        base.AddProjectile(projectile);
    }

    public override void Heal(double healRatio) => base.Heal(healRatio * world.buffTotalEffect.heroHealFactor);

    public void HealWithoutCallback(double healRatio) => Heal(healRatio);

    public override void TakeDamage(Damage damage, Unit? by, double minHealth)
    {
        bool wasAlive = IsAlive();
        base.TakeDamage(damage, by, minHealth);
        if (wasAlive && !IsAlive())
            weapon.OnDied();
    }
}
