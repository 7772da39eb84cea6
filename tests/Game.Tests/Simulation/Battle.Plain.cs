namespace Tests;

/// <summary>Heroes and enemies without anything special about them, for tests of the rules that all share.</summary>
internal sealed partial class Battle
{
    /// <summary>Without a weapon of its own it strikes once a second.</summary>
    public Hero AddPlainHero(Weapon? weapon = null, double damage = 10, double healthMax = 100)
    {
        weapon ??= new WeaponWood();
        if (weapon.durAttack == 0)
            weapon.SetTiming(0.5f, 0.25f, 0.5f);
        SkillTreeNode[] branch = [new QuietSkill()];
        var data = new HeroDataBase()
        {
            id = "HERO" + world.heroes.Count,
            critFactor = 2,
            height = 0.2f,
            weapon = weapon,
            skillTree = new SkillTree(new QuietSkill(), branch, branch),
            equippedSkin = new SkinData(),
        };
        world.LoadNewHero(data, gears);
        Hero hero = world.heroes[^1];
        hero.data.damage = damage;
        hero.data.healthMax = healthMax;
        hero.UpdateStats(0f);
        return hero;
    }

    /// <summary>Stands still and does no harm.</summary>
    public Enemy AddPlainEnemy(float x = 0.5f, double healthMax = 100)
    {
        var enemy = new Enemy(EnemyFactory.CreateRegularBandit(), 0, world) { state = Enemy.State.IDLE, pos = new(x, 0, 0) };
        enemy.data.healthMax = healthMax;
        enemy.data.damage = 0;
        enemy.data.dodgeChance = 0;
        enemy.UpdateStats(0f);
        Enemies.Add(enemy);
        return enemy;
    }

    /// <summary>It hits for 10.</summary>
    public T AddTotem<T>(TotemDataBase data)
        where T : Totem
    {
        data.damage = 10;
        data.critFactor = 2;
        data.critChance = 0;
        world.LoadTotem(data, []);
        return (T)world.totem!;
    }

    public static Taps TapAt(float x, float y, int count = 1)
    {
        var taps = new Taps();
        for (int i = 0; i < count; i++)
            taps.AddNewSimPos(new(x, y, 0));
        return taps;
    }

    private sealed class QuietSkill : SkillActiveDataBase
    {
        public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
        {
            data.cooldownMax = float.PositiveInfinity;
            data.events = [];
        }

        public override void PlaySound(World world, Unit by, SkillActiveData skillData)
        {
        }
    }
}
