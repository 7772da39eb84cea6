/*
 * Chooses and counts units for the rest of the battle code, from heroes and from the enemies of
 * activeChallenge. The random picks among living units first gather those that qualify in
 * heroCandidates or enemyCandidates, then hand the list to Draw; GetHeroToAttack weighs its draw
 * by taunt instead. The closest and weakest searches scan the source list directly. A pick returns
 * null when nobody qualifies, so callers must check.
 */
namespace Simulation;

public partial class World
{
    /// <summary>
    /// Both candidate lists are shared scratch space, cleared and refilled by each method that uses
    /// them. Their contents hold only until the next such call, so a reference to them must not be
    /// kept or handed out.
    /// </summary>
    private readonly List<Hero> heroCandidates = [];
    private readonly List<Enemy> enemyCandidates = [];

    /// <summary>The hero an enemy turns to: a draw weighted by taunt.</summary>
    public Hero? GetHeroToAttack()
    {
        float total = 0f;
        heroCandidates.Clear();
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].IsAlive())
            {
                heroCandidates.Add(heroes[i]);
                total += heroes[i].GetTaunt();
            }
        }
        if (heroCandidates.Count == 0)
            return null;

        // Taunts are laid end to end and the draw falls into one of them. With taunts 1 and 3 the
        // total is 4; a draw of 2.5 leaves 1.5 after the first hero and -1.5 after the second, who
        // is chosen. The second thus has three chances in four. Taunts must not be negative for
        // this to hold.
        float left = GameMath.GetRandomFloat(0f, total, GameMath.RandType.NoSeed);
        for (int i = 0; i < heroCandidates.Count; i++)
        {
            left -= heroCandidates[i].GetTaunt();
            if (left <= 0f)
                return heroCandidates[i];
        }
        // Rounding may leave a rest.
        Hero strongest = heroCandidates[0];
        for (int i = 1; i < heroCandidates.Count; i++)
        {
            if (heroCandidates[i].GetTaunt() > strongest.GetTaunt())
                strongest = heroCandidates[i];
        }
        return strongest;
    }

    public Enemy? GetClosestEnemy(Vector3 simPos)
    {
        List<Enemy> enemies = activeChallenge.enemies;
        Enemy? closest = null;
        float closestD2 = float.PositiveInfinity;
        for (int i = 0; i < enemies.Count; i++)
        {
            float d2 = GameMath.D2xy(enemies[i].pos, simPos);
            // The strict comparison keeps the earlier enemy on a tie. Starting from infinity lets
            // the first valid one in, whatever its distance.
            if (d2 < closestD2 && !enemies[i].IsDead() && !enemies[i].IsInvulnerable())
            {
                closestD2 = d2;
                closest = enemies[i];
            }
        }
        return closest;
    }

    public Hero? GetClosestHero(Vector3 simPos)
    {
        Hero? closest = null;
        float closestD2 = float.PositiveInfinity;
        for (int i = 0; i < heroes.Count; i++)
        {
            float d2 = GameMath.D2xy(heroes[i].pos, simPos);
            // A hero who is invulnerable is passed over even when nearest, so the result can be
            // null while heroes still live.
            if (d2 < closestD2 && !heroes[i].IsDead() && !heroes[i].IsInvulnerable())
            {
                closestD2 = d2;
                closest = heroes[i];
            }
        }
        return closest;
    }

    public Enemy? GetRandomAliveEnemy() => GetRandomAliveEnemyExcluding(null);

    public Enemy? GetRandomAliveEnemyExcluding(Enemy? excluded)
    {
        List<Enemy> enemies = activeChallenge.enemies;
        enemyCandidates.Clear();
        for (int i = 0; i < enemies.Count; i++)
        {
            // A null excluded matches no enemy, which is how GetRandomAliveEnemy draws from all
            // the living.
            if (enemies[i].IsAlive() && enemies[i] != excluded)
                enemyCandidates.Add(enemies[i]);
        }
        return Draw(enemyCandidates);
    }

    /// <summary>Leaves out enemies that are only just coming in.</summary>
    public Enemy? GetRandomAliveEnemyNontransitioning()
    {
        List<Enemy> enemies = activeChallenge.enemies;
        enemyCandidates.Clear();
        for (int i = 0; i < enemies.Count; i++)
        {
            // An enemy still spawning is left out even if it is the only one alive. The result may
            // then be null although GetRandomAliveEnemy would find one.
            if (enemies[i].IsAlive() && !enemies[i].IsSpawning(0.5f))
                enemyCandidates.Add(enemies[i]);
        }
        return Draw(enemyCandidates);
    }

    /// <summary>Dead or alive.</summary>
    public Enemy? GetRandomEnemy() => Draw(activeChallenge.enemies);

    /// <summary>Dead or alive.</summary>
    public Hero? GetRandomHero() => Draw(heroes);

    public Hero? GetRandomAliveHero()
    {
        heroCandidates.Clear();
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].IsAlive())
                heroCandidates.Add(heroes[i]);
        }
        return Draw(heroCandidates);
    }

    public Hero? GetRandomAliveHeroExcluding(Unit excluded)
    {
        heroCandidates.Clear();
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].IsAlive() && heroes[i] != excluded)
                heroCandidates.Add(heroes[i]);
        }
        return Draw(heroCandidates);
    }

    public Hero? GetRandomAliveHeroExcludingList(List<Unit> excluded)
    {
        heroCandidates.Clear();
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].IsAlive() && !excluded.Contains(heroes[i]))
                heroCandidates.Add(heroes[i]);
        }
        return Draw(heroCandidates);
    }

    public Hero? GetAliveHeroWithMinHealthExcluding(Unit? excluded)
    {
        Hero? weakest = null;
        for (int i = 0; i < heroes.Count; i++)
        {
            Hero hero = heroes[i];
            // Compares the ratio and not the amount of health: a hero at 0.3 is chosen before one
            // at 0.5, however large their pools. On equal ratios the earlier hero stays.
            if (!hero.IsDead() && hero != excluded && (weakest == null || hero.healthRatio < weakest.healthRatio))
                weakest = hero;
        }
        return weakest;
    }

    public int GetNumAttackableHeroes()
    {
        int count = 0;
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].IsAttackable())
                count++;
        }
        return count;
    }

    /// <summary>
    /// Rests on IsAttackable and not on IsAlive, so a hero who lives but cannot be attacked does
    /// not count here.
    /// </summary>
    public bool IsThereAnyAliveHero() => GetNumAttackableHeroes() > 0;

    public int GetNumAliveEnemies()
    {
        List<Enemy> enemies = activeChallenge.enemies;
        int count = 0;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].IsDead())
                count++;
        }
        return count;
    }

    public int GetNumHeroesAliveExcluding(Unit excluded)
    {
        int count = 0;
        for (int i = 0; i < heroes.Count; i++)
        {
            if (!heroes[i].IsDead() && heroes[i] != excluded)
                count++;
        }
        return count;
    }

    /// <summary>
    /// The empty list is caught before the roll, as it has no valid index. Count itself is one past
    /// the last index, so GetRandomInt must leave its upper bound out. The list is only read, which
    /// lets GetRandomEnemy and GetRandomHero pass the real lists.
    /// </summary>
    private static T? Draw<T>(List<T> candidates)
        where T : Unit =>
        candidates.Count == 0 ? null : candidates[GameMath.GetRandomInt(0, candidates.Count, GameMath.RandType.NoSeed)];
}
