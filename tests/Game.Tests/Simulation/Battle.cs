namespace Tests;

/// <summary>A world of its own that is ready to fight: no window, no game state, the same random numbers each time.</summary>
internal sealed partial class Battle
{
    public readonly World world;
    public readonly UniversalTotalBonus bonus = new();
    public readonly List<Gear> gears = [];
    public readonly List<GearData> allGears = [];
    private readonly Dictionary<string, HeroDataBase> roster;

    public Battle(Challenge challenge, GameMode mode)
    {
        GameMath.noSeedSource = new Random(1);
        PlayerStats.achievements = [];
        TutorialManager.Reset();
        TutorialManager.first = TutorialManager.First.FIN;
        roster = CreateRoster(allGears).ToDictionary(hero => hero.id);
        bonus.Init();
        world = new World();
        challenge.Init(world);
        world.Init(bonus, mode, challenge, null);
        world.allChallenges = [challenge];
        // The first step fills the world's totals; units made before it would have no health.
        world.Update(0, null);
    }

    public static Battle Standard(params string[] heroIds) => In(GameMode.STANDARD, heroIds);

    public static Battle In(GameMode mode, params string[] heroIds) => new Battle(CreateChallenge(mode), mode).Begin(true, heroIds);

    public ChallengeStandard Adventure => (ChallengeStandard)world.activeChallenge;

    public List<Enemy> Enemies => world.activeChallenge.enemies;

    public Hero Hero => world.heroes[0];

    public Battle Begin(bool withTotem, params string[] heroIds)
    {
        TotemDataBase? totem = withTotem ? CreateTotem() : null;
        world.Setup(totem, [], [.. heroIds.Select(id => roster[id])], gears);
        world.Update(0, null);
        return this;
    }

    /// <summary>Makes the party all but invincible, or harmless with a damage of 0.</summary>
    public Battle Empower(double damage, double health = 1e100)
    {
        bonus.damageFactor = damage;
        bonus.damageHeroFactor = 1;
        bonus.damageTotemFactor = 1;
        bonus.healthHeroFactor = health;
        return this;
    }

    public void Run(float seconds, float dt = 0.05f)
    {
        for (float time = 0; time < seconds; time += dt)
            world.Update(dt, null);
    }

    /// <summary>Steps until the condition holds; fails after a time in which it should have.</summary>
    public void RunUntil(Func<bool> condition, float atMost = 120, float dt = 0.05f)
    {
        for (float time = 0; !condition(); time += dt)
        {
            Assert.True(time < atMost, "It did not come to that within " + atMost + " s.");
            world.Update(dt, null);
        }
    }

    private static Challenge CreateChallenge(GameMode mode) => mode switch
    {
        GameMode.STANDARD => new ChallengeStandard(),
        GameMode.CRUSADE => new ChallengeTimeWave00(),
        _ => new ChallengeRift
        {
            dur = 180f,
            targetTotWaveNo = 10,
            allEnvironments = [new Environment(Environment.Bg.RIFT_DUNGEON, [EnemyFactory.CreateRegularBandit()], null, null, null)],
        },
    };

    private static TotemDataBase CreateTotem() =>
        new TotemDataBaseLightning { id = TotemIds.LIGHTNING, damage = 1.49, critChance = 0.05f, critFactor = 2 };

    private static List<HeroDataBase> CreateRoster(List<GearData> gears)
    {
        List<HeroDataBase> heroes =
        [
            HeroFactory.CreateHoratio(gears), HeroFactory.CreateThour(gears), HeroFactory.CreateIda(gears), HeroFactory.CreateKindLenny(gears),
            HeroFactory.CreateSam(gears), HeroFactory.CreateBomberman(gears), HeroFactory.CreateSheela(gears), HeroFactory.CreateDerek(gears),
            HeroFactory.CreateBlindArcher(gears), HeroFactory.CreateJim(gears), HeroFactory.CreateTam(gears), HeroFactory.CreateGoblin(gears),
            HeroFactory.CreateWarlock(gears),
        ];
        foreach (HeroDataBase hero in heroes)
            hero.equippedSkin = new SkinData { belongsTo = hero, index = 1 };
        AttachmentOffsets.Init(heroes);
        return heroes;
    }
}
