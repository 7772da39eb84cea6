using System.Globalization;

namespace Tests;

/// <summary>
/// A hero, a friend and a ring before three enemies, to measure what a thing does for them. Nobody acts by himself, and the
/// dice always show the middle. Steps that only one family of things needs are extensions in its tests.
/// </summary>
internal sealed class Sparring
{
    public const float STEP = 0.01f;
    public const double DAMAGE = 10;
    /// <summary>Enemies take that many times the damage of a hero.</summary>
    public const double STRIKE = 3;
    public const double LOOT = 1000;
    public const float COOLDOWN = 1000;

    public readonly World world;
    public readonly Hero hero;
    public readonly Hero friend;

    /// <summary>With heroes who have nothing special, or with a certain one and his skill tree.</summary>
    public Sparring(string? heroId = null, TotemDataBase? ring = null, GameMode mode = GameMode.STANDARD)
        : this(CreateWorld(heroId, ring, mode))
    {
    }

    /// <summary>With those who fight there already.</summary>
    public Sparring(World world)
    {
        GameMath.noSeedSource = new Unbiased();
        this.world = world;
        hero = world.heroes[0];
        friend = world.heroes[^1];
        foreach (Unit unit in (Unit[])[.. world.heroes, .. Foes])
            unit.AddBuff(new Stillness(), 0, false);
        Run();
    }

    public ChallengeStandard Adventure => (ChallengeStandard)world.activeChallenge;

    public List<Enemy> Foes => world.activeChallenge.enemies;

    public Enemy Foe => Foes[0];

    public Totem Ring => world.totem!;

    private static World CreateWorld(string? heroId, TotemDataBase? ring, GameMode mode)
    {
        var battle = Battle.In(mode, heroId == null ? [] : [heroId, heroId == HeroIds.HORATIO ? HeroIds.THOUR : HeroIds.HORATIO]);
        while (battle.world.heroes.Count < 2)
            battle.AddPlainHero();
        foreach (Hero hero in battle.world.heroes)
        {
            hero.data.damage = DAMAGE;
            hero.data.healthMax = 100 * DAMAGE;
            hero.data.durRevive = COOLDOWN;
        }

        battle.AddTotem<Totem>(ring ?? new TotemDataBaseLightning { id = TotemIds.LIGHTNING });
        battle.Enemies.Clear();
        for (int i = 0; i < 3; i++)
        {
            Enemy foe = battle.AddPlainEnemy(healthMax: 1e12);
            foe.data.damage = DAMAGE;
            foe.data.goldToDrop = LOOT;
            foe.pos.Y = 0.1f * i;
        }

        return battle.world;
    }

    /// <summary>A skill of the hero's tree by its class and a level: "Anger 4".</summary>
    public (SkillTreeNode Node, int Level) Find(string learned)
    {
        string[] words = learned.Split(' ');
        SkillTree tree = hero.GetSkillTree();
        SkillTreeNode node = tree.branches.SelectMany(branch => branch).Prepend(tree.ulti)
            .Single(node => node.GetType().Name.EndsWith(words[0], StringComparison.Ordinal));
        return (node, int.Parse(words[1], CultureInfo.InvariantCulture));
    }

    public SkillActiveData GetActive(string learned)
    {
        (SkillTreeNode node, int level) = Find(learned);
        return new SkillActiveData((SkillActiveDataBase)node, [], level);
    }

    /// <summary>Gives the hero a passive skill and returns its buff.</summary>
    public BuffData LearnPassive(string learned)
    {
        (SkillTreeNode node, int level) = Find(learned);
        BuffData buff = new SkillPassiveData((SkillPassiveDataBase)node, [], level).passiveBuff;
        hero.AddBuff(buff, 0, false);
        return buff;
    }

    public Sparring Run(float seconds = STEP)
    {
        for (int i = 0; i < Math.Round(seconds / STEP); i++)
            world.Update(STEP, null);
        return this;
    }

    /// <summary>As every step it ends with a moment in which all numbers are counted anew.</summary>
    public Sparring Do(Action action, int count = 1)
    {
        for (int i = 0; i < count; i++)
            action();
        return Run();
    }

    /// <summary>The hero, or somebody else, hits an enemy.</summary>
    public Sparring Strike(int count = 1, Unit? by = null, DamageType type = DamageType.NONE, bool isCrit = false, bool isMissed = false)
    {
        by ??= hero;
        return Do(() => world.DamageMain(by, Foe, new Damage(by.GetDamage(), isCrit, isMissed: isMissed) { isExact = true, type = type }), count);
    }

    /// <summary>An enemy hits the hero.</summary>
    public Sparring Suffer(int count = 1) => Do(() => Hit(Foe, hero, DAMAGE), count);

    public Sparring Fell(UnitHealthy unit, Unit? by = null) =>
        Do(() => world.DamageMain(by ?? (unit is Hero ? Foe : hero), unit, new Damage(1e30)));

    public Sparring Stun() => Do(() => Foe.AddBuff(new BuffDataStun { dur = 9 }, 0, false));

    /// <summary>The ultimate, or a skill of the hero's tree.</summary>
    public Sparring Cast(string? skill = null)
    {
        if (skill != null)
        {
            hero.activeSkills = [hero.activeSkills[0], GetActive(skill)];
            hero.skillCooldowns = [hero.skillCooldowns[0], 0];
        }

        return Do(() => hero.ActivateSkill(skill == null ? 0 : 1));
    }

    public Enemy AddChest(bool isRaid = false)
    {
        var chest = new Enemy(EnemyFactory.CreateChest(), 0, world) { state = Enemy.State.IDLE, isChestRaid = isRaid };
        Foes.Add(chest);
        Run();
        return chest;
    }

    /// <summary>One exact hit; returns it as it was resolved.</summary>
    public Damage Hit(Unit by, UnitHealthy target, double amount, bool isMissed = false)
    {
        var damage = new Damage(amount) { isExact = true, isMissed = isMissed };
        world.DamageMain(by, target, damage);
        return damage;
    }

    /// <summary>1 is what a unit has by itself.</summary>
    public double GetStrength(Unit unit) => unit.GetDamage() / DAMAGE;

    /// <summary>1 is what a unit has by itself.</summary>
    public double GetSpeed(Unit unit) => unit.GetAttackSpeed() + Stillness.SLOWNESS;

    /// <summary>1 is what a strike takes from an enemy by itself.</summary>
    public double GetStrike(Unit? by = null, DamageType type = DamageType.NONE) =>
        GetHarm(() => Strike(1, by, type)) / (by is Totem ? 1 : STRIKE);

    /// <summary>1 is what an enemy's hit takes from the hero by itself.</summary>
    public double GetBlow()
    {
        double before = hero.GetHealthRatio() + hero.GetShieldRatio();
        Suffer();
        return (before - hero.GetHealthRatio() - hero.GetShieldRatio()) * hero.GetHealthMax() / DAMAGE;
    }

    /// <summary>What an enemy loses, in hits of the ring.</summary>
    public double GetHarm(Action cause)
    {
        double before = Foe.GetHealth();
        cause();
        return (before - Foe.GetHealth()) / DAMAGE;
    }

    /// <summary>As a part of full health.</summary>
    public double GetHealing(Hero hurt, Action cause)
    {
        hurt.SetHealthRatio(0.4);
        cause();
        return hurt.GetHealthRatio() - 0.4;
    }

    /// <summary>How many seconds sooner a skill is ready.</summary>
    public double GetHurry(Action cause, int skill = 0)
    {
        hero.skillCooldowns[skill] = COOLDOWN;
        cause();
        return COOLDOWN - hero.skillCooldowns[skill];
    }

    /// <summary>In enemies' loots.</summary>
    public double GetGold(Action cause)
    {
        double before = world.gold.GetAmount();
        cause();
        world.CollectDropsImmidiately();
        return (world.gold.GetAmount() - before) / LOOT;
    }

    /// <summary>How long it takes, with a finger on the screen or without.</summary>
    public double GetTime(Func<bool> until, Taps? taps = null)
    {
        double time = 0;
        for (; !until(); time += STEP)
        {
            Assert.True(time < 1000, "It never came to that.");
            world.Update(STEP, taps);
        }

        return time;
    }

    /// <summary>Of many times, with real dice that fall alike in every test run.</summary>
    public double GetMean(Func<double> measure)
    {
        GameMath.noSeedSource = new Random(1);
        return Enumerable.Range(0, 10000).Average(_ => measure());
    }
}
