/*
 * Holds the data of an enemy, its links to the world and the way it takes damage. The constructor
 * makes the id and the stats and fills the health; from then on Update drives the state, while
 * hits enter through TakeDamage, which releases the loot when one kills. The state queries read
 * state and inStateTimeCounter, both of which the step code changes. An enemy ends as a corpse or,
 * after Leave, as LEFT, and IsToBeRemoved tells when it can go.
 */
using System.Globalization;

namespace Simulation;

/// <summary>One fighter on the right of the battle line, owned by the challenge that made it.</summary>
public partial class Enemy : UnitHealthy
{
    public enum State
    {
        /// <summary>
        /// The value 0 makes this the state in which a new enemy starts.
        /// </summary>
        SPAWN_NONEXISTANCE = 0,
        SPAWN_TRANSLATE = 1,
        SPAWN_DROP = 2,
        IDLE = 3,
        ATTACK = 4,
        STUN = 5,
        DEAD = 6,
        LEAVING = 7,
        LEFT = 8,
    }

    /// <summary>Right of this an enemy cannot be killed: it would die outside the picture.</summary>
    public const float DEATHLESS_ZONE_LIMIT_X = 0.85f;

    public static readonly BuffDataInvulnerability BUFF_INV_LEAVING = new(float.PositiveInfinity);

    public static uint totNumEnemiesCounter;

    public State state;
    /// <summary>Tags the sounds of this enemy.</summary>
    public string id;
    public EnemyData data;
    /// <summary>Mythstones that an epic boss carries.</summary>
    public double mythstone;
    public float durSpawnNonexistent;
    public Vector3 posSpawnStart;
    public Vector3 posSpawnEnd;
    public UnitHealthy? attackTarget;
    public float timeCounterAttackActive;
    public float timeCounterAttackWait;
    public bool hasDamagedThisCycle;
    /// <summary>
    /// Counts finished attacks, missed ones included, but not those cut short by a stun. It picks
    /// the variation of varied attack sounds.
    /// </summary>
    public int numHits;
    public int atAttackSound;
    /// <summary>The shares of its health that heroes took, added up.</summary>
    public double percentageDamageTakenFromHeroes;
    public bool hasReleasedDeathEffect;
    /// <summary>Fixed at creation, for variety in the art.</summary>
    public int genericRandom;
    /// <summary>
    /// Added to the normal pace of 1: a value of 0.5 makes the arrival half as fast again.
    /// </summary>
    public float extraSpawnSpeed;
    public bool isChestRaid;

    public Enemy(EnemyDataBase dataBase, double power, World world)
        : base(world)
    {
        totNumEnemiesCounter++;
        // Ten digits hold the largest uint, so the ids all have the same length; the first is
        // enemy0000000001.
        id = "enemy" + totNumEnemiesCounter.ToString("D10", CultureInfo.InvariantCulture);
        data = new EnemyData(dataBase, power);
        genericRandom = GameMath.GetRandomInt(0, 1073741823, GameMath.RandType.NoSeed);
        // The order matters: the stats are worked out from data, and filling the health needs the
        // stats.
        UpdateStats(0);
        SetHealthFull();
    }

    public override string GetId() => id;

    public string GetName() => data.dataBase.name;

    /// <summary>
    /// Chests count as regular, so code that treats them apart has to ask IsChest as well.
    /// </summary>
    public bool IsRegular() => data.dataBase.type is EnemyDataBase.Type.REGULAR or EnemyDataBase.Type.CHEST;

    public bool IsBoss() => data.dataBase.type is EnemyDataBase.Type.BOSS or EnemyDataBase.Type.EPIC;

    public bool IsEpic() => data.dataBase.type == EnemyDataBase.Type.EPIC;

    public bool IsChest() => data.dataBase.type == EnemyDataBase.Type.CHEST;

    public bool IsSpawnNonexisting() => state == State.SPAWN_NONEXISTANCE;

    public bool IsSpawnTranslating() => state == State.SPAWN_TRANSLATE;

    public bool IsSpawnDropping() => state == State.SPAWN_DROP;

    public bool IsIdle() => state == State.IDLE;

    public bool IsAttacking() => state == State.ATTACK;

    public bool IsStunned() => state == State.STUN;

    public bool IsDead() => state == State.DEAD;

    public bool IsLeaving() => state == State.LEAVING;

    public bool HasLeft() => state == State.LEFT;

    /// <summary>
    /// A corpse stays for durCorpse, counted from the step in which Die ran.
    /// </summary>
    public bool IsToBeRemoved() => state == State.LEFT || (state == State.DEAD && inStateTimeCounter > data.durCorpse);

    /// <summary>Whether the enemy has not yet covered this share of its way in.</summary>
    public bool IsSpawning(float stateTime) => state switch
    {
        State.SPAWN_NONEXISTANCE or State.SPAWN_DROP => true,
        State.SPAWN_TRANSLATE => inStateTimeCounter / GetWalkDuration() <= stateTime,
        _ => false,
    };

    public float GetDurSpawnTranslate() => data.durSpawnTranslate;

    public float GetDurSpawnDrop() => data.durSpawnDrop;

    public float GetDurCorpse() => data.durCorpse;

    public float GetAnimTimeRatioSpawnTranslate() => inStateTimeCounter / data.durSpawnTranslate;

    public float GetAnimTimeRatioSpawnDrop() => inStateTimeCounter / data.durSpawnDrop;

    public override float GetHeight() => data.GetHeight();

    public override float GetScaleHealthBar() => data.GetScaleHealthBar();

    public override float GetScaleBuffVisual() => data.GetScaleBuffVisual();

    public override Vector3 GetProjectileTargetOffset() => data.GetProjectileTargetOffset();

    public override float GetProjectileTargetRandomness() => data.GetProjectileTargetRandomness();

    /// <summary>
    /// Reckoned from the plain wait: damage of 100 and a durAttackWait of 2 give 50, whatever the
    /// attack speed.
    /// </summary>
    public override double GetDps() => statCache.damage / data.durAttackWait;

    public override double GetDpsTeam() => world.GetEnemyTeamDps();

    public override IReadOnlyList<UnitHealthy> GetAllies() => world.activeChallenge.enemies;

    public override IReadOnlyList<UnitHealthy> GetOpponents() => world.heroes;

    public List<Hero> GetHeroOpponents() => world.heroes;

    public override bool IsOnWorld() => world.activeChallenge.enemies.Contains(this);

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        // Takes in chests too. A type outside both groups already throws in the constructor, which
        // calls this method.
        if (IsRegular())
            statCache.UpdateEnemyRegular(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus);
        else if (IsBoss())
            statCache.UpdateEnemyBoss(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus);
        else
            throw new NotImplementedException("No stats for an enemy of type " + data.dataBase.type);
    }

    public override void AddBuff(BuffData buffData, int genericCounter, bool lateAdd)
    {
        base.AddBuff(buffData, genericCounter, lateAdd);
        // Reports the stun as its buff lands, in any state. The overload that takes the enemy is
        // called from Update when the enemy enters STUN, so a stun that runs out during the
        // arrival is reported only here.
        if ((buffData.visuals & BuffData.VISUAL_BIT_OFFSET_STUN) != 0)
            world.OnEnemyStunned();
    }

    /// <summary>Each hero gets a copy of its own: what one of them dodges still hits the others.</summary>
    public override void DamageAll(Damage damage)
    {
        List<Hero> heroes = world.heroes;
        for (int i = 0; i < heroes.Count; i++)
            world.DamageMain(this, heroes[i], damage.GetCopy());
    }

    public override void TakeDamage(Damage damage, Unit? by, double minHealth)
    {
        // Remembered so that a hit on a corpse does not drop the loot again.
        bool wasAlive = IsAlive();
        // Beyond the limit a floor of 0.001 replaces the caller's minHealth; at exactly 0.85 the
        // caller's value still holds.
        base.TakeDamage(damage, by, pos.X > DEATHLESS_ZONE_LIMIT_X ? 0.001 : minHealth);
        if (wasAlive && !IsAlive())
            DropLoot();
    }

    /// <summary>Sends the enemy off the line; nothing but pure damage can hurt it any more.</summary>
    public void Leave()
    {
        UpdateState(State.LEAVING);
        BUFF_INV_LEAVING.id = 117;
        AddBuff(BUFF_INV_LEAVING, 0, false);
    }
}
