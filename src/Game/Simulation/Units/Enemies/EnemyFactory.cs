using Engine.Sound;

namespace Simulation;

/// <summary>Builds the templates of all enemies.</summary>
public static partial class EnemyFactory
{
    /// <summary>The template of that name. Bosses come back as regular enemies, smaller than on their own stage.</summary>
    public static EnemyDataBase CreateEnemy(string name, bool isRift)
    {
        EnemyDataBase enemy = name switch
        {
            "BAT" => CreateRegularBat(),
            "BOSS" => CreateBossOrc(),
            "WOLF" => CreateRegularWolf(),
            "CHEST" => CreateChest(),
            "BANDIT" => CreateRegularBandit(),
            "SPIDER" => CreateRegularSpider(),
            "BOSS ELF" => CreateBossElf(),
            "MANGOLIES" => CreateRegularMagolies(),
            "BOSS DWARF" => CreateBossDwarf(),
            "BOSS HUMAN" => CreateBossHuman(),
            "CORRUPTED ELF" => CreateElfCorrupted(),
            "BOSS MANGOLIES" => CreateEpicBossMagolis(),
            "CORRUPTED DWARF" => CreateDwarfCorrupted(),
            "CORRUPTED HUMAN" => CreateHumanCorrupted(),
            "SEMI CORRUPTED ELF" => CreateElfSemiCorrupted(),
            "SEMI CORRUPTED DWARF" => CreateDwarfSemiCorrupted(),
            "SEMI CORRUPTED HUMAN" => CreateHumanSemiCorrupted(),
            _ => throw new NotImplementedException("No enemy is called " + name),
        };
        if (enemy.type == EnemyDataBase.Type.BOSS || (enemy.type == EnemyDataBase.Type.EPIC && isRift))
        {
            enemy.type = EnemyDataBase.Type.REGULAR;
            enemy.scale = name == "BOSS MANGOLIES" ? 0.6f : 0.75f;
        }

        return enemy;
    }

    private static SoundArchieve Clips => SoundArchieve.inst;

    private static SoundVariedSimple Vary(AudioClip[] clips, float volume) => new(clips, volume);

    private static Projectile CreateShot(Projectile.Type type, float durFly, float heightAddMax, VisualEffect? visualEffect = null) => new()
    {
        type = type,
        targetType = Projectile.TargetType.SINGLE_ALLY_ANY,
        durFly = durFly,
        path = new ProjectilePathBomb { heightAddMax = heightAddMax },
        visualEffect = visualEffect,
    };

    /// <summary>All are aimed at alike; bosses stand so that they are hit in the middle. Sizes are written as drawn.</summary>
    private static EnemyDataBase Finish(EnemyDataBase enemy)
    {
        bool isBoss = enemy.type is EnemyDataBase.Type.BOSS or EnemyDataBase.Type.EPIC;
        enemy.projectileTargetOffset = isBoss ? new Vector3(0, 1, 0) : new Vector3(-0.35f, 0.75f, 0);
        enemy.projectileTargetRandomness = 0.1f;
        AttachmentOffsets.Init(enemy);
        return enemy;
    }
}
