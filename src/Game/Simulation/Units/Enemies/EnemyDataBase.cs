namespace Simulation;

/// <summary>The template of a kind of enemy. One object is shared by the environments that offer it and by every enemy made from it.</summary>
public class EnemyDataBase : UnitHealthyDataBase
{
    public enum Type
    {
        REGULAR = 0,
        CHEST = 1,
        BOSS = 2,
        EPIC = 3,
    }

    public Type type;
    /// <summary>Identifies the kind for lookups and art (<see cref="EnemyFactory"/> has all names).</summary>
    public string name;
    public float durAttackActive;
    /// <summary>Seconds between two attack starts at attack speed 1.</summary>
    public float durAttackWait;
    /// <summary>The moment within the attack at which the hit is dealt.</summary>
    public float timeDamage;
    public float durSpawnTranslate;
    public float durSpawnDrop;
    public float durCorpse;
    public float durLeave;
    /// <summary>The part of the landing during which the enemy still moves.</summary>
    public float durSpawnDropTranslate;
    public float deathEffectTime;
    public float deathEffectScale = 1;
    public double goldToDrop;
    public int numDropMin = 2;
    /// <summary>Exclusive, unless both bounds are equal.</summary>
    public int numDropMax = 4;
    /// <summary>The coins appear one after another over this time.</summary>
    public float durLoot = 0.25f;
    /// <summary>What one such enemy costs of a wave's budget.</summary>
    public float spawnWeight;
    /// <summary>Its share among the regular kinds of an environment.</summary>
    public float spawnProb = 1;
    /// <summary>The shot of a ranged kind; none means melee.</summary>
    public Projectile? projectile;
    public Sound soundSpawn;
    public List<TimedSound> soundsAttack;
    public Sound soundDeath;
    public Sound? soundImpact;
    public float scale = 1;

    public EnemyDataBase()
    {
        critChance = 0;
        critFactor = 1;
        damageTakenFactor = 1;
    }

    /// <summary>The look of the death effect.</summary>
    public int GetCorruptednessSkinIndex() => name switch
    {
        "BAT" or "BOSS" or "WOLF" or "CHEST" or "BANDIT" or "SPIDER" => 0,
        "SEMI CORRUPTED ELF" or "SEMI CORRUPTED DWARF" or "SEMI CORRUPTED HUMAN" => 1,
        "BOSS ELF" or "MANGOLIES" or "BOSS DWARF" or "BOSS HUMAN" or "CORRUPTED ELF" or "BOSS MANGOLIES" or "CORRUPTED DWARF" or "CORRUPTED HUMAN" => 2,
        _ => throw new NotImplementedException("No death effect for the enemy " + name),
    };
}
