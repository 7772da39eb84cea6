using Engine.Scene;

namespace Tests;

public class EnemyTests
{
    internal static IEnumerable<EnemyDataBase> Kinds => typeof(EnemyFactory).GetMethods()
        .Where(method => method.ReturnType == typeof(EnemyDataBase) && method.GetParameters().Length == 0)
        .Select(create => (EnemyDataBase)create.Invoke(null, null)!);

    private static Enemy Place(Battle battle, EnemyDataBase template)
    {
        var enemy = new Enemy(template, 0, battle.world) { posSpawnStart = new Vector3(0.8f, 0, 0), posSpawnEnd = new Vector3(0.4f, 0, 0), pos = new Vector3(0.8f, 0, 0) };
        battle.Enemies.Clear();
        battle.Enemies.Add(enemy);
        return enemy;
    }

    [Fact]
    public void AnEnemyWalksInFightsAndDropsItsGoldWhenItDies()
    {
        Battle battle = Battle.Standard(HeroIds.THOUR).Empower(0);
        Enemy enemy = Place(battle, EnemyFactory.CreateRegularBandit());
        enemy.AddBuff(new BuffDataStun { dur = 0.3f }, 0, false);
        battle.Run(0.5f);
        Assert.True(enemy.IsSpawnTranslating() && enemy.pos.X is > 0.4f and < 0.8f, enemy.state.ToString());
        battle.RunUntil(() => enemy.numHits >= 2, 6);
        Assert.Equal(enemy.posSpawnEnd, enemy.pos);

        enemy.AddBuff(new BuffDataStun { dur = 1 }, 0, false);
        battle.Run(0.5f);
        Assert.True(enemy.IsStunned());
        battle.world.drops.Clear();
        enemy.TakeDamage(new Damage(1e6), null, 0);
        Assert.InRange(battle.world.drops.Count, 2, 3);
        Assert.InRange(battle.world.drops.Sum(drop => ((DropCurrency)drop).amount), 3 * 0.7, 3 * 1.3);
        battle.Run(1.2f);
        Assert.DoesNotContain(enemy, battle.Enemies);
    }

    /// <summary>Whoever adds a kind learns here what it still lacks: name, sounds, figure, death.</summary>
    [Fact]
    public void EveryKindComesFightsAndFalls()
    {
        var renderer = new RenderManager(new Stage());
        foreach (EnemyDataBase kind in Kinds)
        {
            Assert.Equal(kind.name, EnemyFactory.CreateEnemy(kind.name, false).name);
            Assert.True(kind.soundSpawn != null && kind.soundDeath != null, kind.name + " comes or falls without a sound.");
            Battle battle = Battle.Standard(HeroIds.THOUR).Empower(0);
            Enemy enemy = Place(battle, kind);
            battle.Adventure.timeLeftBoss = 60;
            for (int i = 0; battle.Enemies.Contains(enemy); i++)
            {
                if (i == 60)
                    enemy.TakeDamage(new Damage(1e6), null, 0);
                battle.Run(0.1f);
                renderer.Render(enemy);
            }
        }
    }

    [Fact]
    public void NobodyDiesOutsideThePicture()
    {
        var battle = Battle.Standard();
        Enemy enemy = Place(battle, EnemyFactory.CreateRegularWolf());
        enemy.pos.X = 1.1f;
        enemy.TakeDamage(new Damage(1e6), null, 0);
        Assert.Equal(0.001, enemy.healthRatio);
        Assert.Empty(battle.world.drops);
    }

    [Theory]
    [InlineData(2.7, 2)]
    [InlineData(0.5, 0)]
    [InlineData(12, 5)]
    public void AnEpicBossScattersItsMythstones(double mythstones, int count)
    {
        var battle = Battle.Standard();
        Enemy boss = Place(battle, EnemyFactory.CreateEpicBossOrc());
        boss.mythstone = mythstones;
        boss.DropLoot();
        var drops = battle.world.drops.Cast<DropCurrency>().ToList();
        Assert.Equal(20, drops.Count(drop => drop.currencyType == CurrencyType.GOLD));
        List<DropCurrency> stones = drops.FindAll(drop => drop.currencyType == CurrencyType.MYTHSTONES);
        Assert.Equal(count, stones.Count);
        Assert.All(stones, stone => Assert.Equal(mythstones / count, stone.amount));
    }

    [Theory]
    [InlineData("BOSS", true, EnemyDataBase.Type.REGULAR, 0.75f, 90)]
    [InlineData("BOSS MANGOLIES", true, EnemyDataBase.Type.REGULAR, 0.6f, 160)]
    [InlineData("BOSS MANGOLIES", false, EnemyDataBase.Type.EPIC, 1f, 160)]
    [InlineData("CHEST", true, EnemyDataBase.Type.CHEST, 1f, 50)]
    public void BossesComeToRiftsAsRegularEnemies(string name, bool isRift, EnemyDataBase.Type type, float scale, double healthMax)
    {
        EnemyDataBase enemy = EnemyFactory.CreateEnemy(name, isRift);
        Assert.Equal((type, scale, healthMax), (enemy.type, enemy.scale, enemy.healthMax));
    }
}
