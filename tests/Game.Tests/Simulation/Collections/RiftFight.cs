namespace Tests;

/// <summary>A rift with three heroes and three enemies that nobody can beat, and notes of every hit of a charm or an effect.</summary>
internal sealed class RiftFight
{
    public const float STEP = 0.02f;

    public readonly ChallengeRift rift;
    public readonly World world;

    /// <summary>Hits that no hero's weapon dealt.</summary>
    public readonly List<(UnitHealthy Target, double Amount)> hits = [];

    public RiftFight(params RiftEffect[] effects)
    {
        rift = new ChallengeRift
        {
            dur = 1e6f,
            targetTotWaveNo = 1000,
            riftEffects = [.. effects, new Witness(hits)],
            allEnvironments = [new Environment(Environment.Bg.RIFT_DUNGEON, [EnemyFactory.CreateRegularBandit()], [], null, null)],
        };
        Battle battle = new Battle(rift, GameMode.RIFT).Begin(false);
        world = battle.world;
        rift.enemies.Clear();
        for (int i = 0; i < 3; i++)
        {
            Hero hero = battle.AddPlainHero(healthMax: 1000);
            hero.pos = new Vector3(-0.6f, 0.4f - 0.4f * i, 0f);
            hero.IncrementNumUnspentSkillPoints(-hero.GetNumUnspentSkillPoints());
            Enemy enemy = battle.AddPlainEnemy(0.4f, 1e9);
            enemy.pos.Y = 0.5f - 0.5f * i;
            enemy.data.goldToDrop = 1000;
        }

        world.Update(0, null);
    }

    public Hero Hero => world.heroes[0];
    public Enemy Enemy => rift.enemies[0];
    public double TeamDps => world.GetHeroTeamDps();
    public double WaveGold => rift.GetTotalGoldOfWave();

    /// <summary>Of an ultimate that takes 100 s.</summary>
    public float GetCooldown()
    {
        Hero.activeSkills[0].cooldownMax = 100;
        return Hero.GetSkillCoolDownMax(0);
    }

    /// <summary>From now on the enemies hit as hard as the heroes.</summary>
    public RiftFight Arm()
    {
        rift.enemies.ForEach(enemy => enemy.data.damage = Hero.data.damage);
        world.Update(0, null);
        return this;
    }

    public void Run(float seconds)
    {
        for (int i = 0; i < seconds / STEP; i++)
            world.Update(STEP, null);
    }

    /// <summary>What a hit of 10 does to an enemy, without what all heroes do more.</summary>
    public double Hit(Unit? damager, DamageType type = DamageType.NONE, bool isCrit = false)
    {
        double before = Enemy.GetHealth();
        world.DamageMain(damager, Enemy, new Damage(10, isCrit) { isExact = true, type = type });
        double taken = before - Enemy.GetHealth();
        return damager is Hero ? taken / (1 + PlayfabManager.extraDamageTakenFromHeroes) : taken;
    }

    /// <summary>The hits that came, each worth this much of the party's damage, give or take their spread.</summary>
    public void AssertHits(int count, double teamDamage)
    {
        Assert.Equal(count, hits.Count);
        Assert.All(hits, hit => Assert.InRange(hit.Amount / TeamDps, teamDamage * 0.849, teamDamage * 1.151));
    }

    /// <summary>Exactly so many units of one side carry such a buff.</summary>
    public static void AssertBuffs<T>(IEnumerable<UnitHealthy> units, int count, float dur, Func<T, double> value, double expected)
        where T : BuffData
    {
        List<T> found = [.. units.SelectMany(unit => unit.buffs).Select(buff => buff.data).OfType<T>()];
        Assert.Equal(count, found.Count);
        Assert.All(found, buff => Assert.Equal((dur, expected), (buff.dur, Math.Round(value(buff), 5))));
    }

    public void AssertHeroes<T>(int count, float dur, Func<T, double> value, double expected)
        where T : BuffData => AssertBuffs(world.heroes, count, dur, value, expected);

    public void AssertEnemies<T>(int count, float dur, Func<T, double> value, double expected)
        where T : BuffData => AssertBuffs(rift.enemies, count, dur, value, expected);

    /// <summary>Lets one thing happen that charms count.</summary>
    public void Cause(CharmTrigger trigger)
    {
        switch (trigger)
        {
            case CharmTrigger.PASS_WAVES:
                rift.OnNewWave();
                break;
            case CharmTrigger.RIFT_SECONDS:
                Run(1);
                break;
            case CharmTrigger.HERO_ATTACKS:
                world.OnWeaponUsed(Hero);
                break;
            case CharmTrigger.ENEMY_ATTACKS:
                world.DamageMain(Enemy, Hero, new Damage(0));
                break;
            case CharmTrigger.SHIELD_HEROES:
                Hero.GainShield(0, 0);
                break;
            case CharmTrigger.COLLECT_GOLD_PIECES:
                world.AddGold(1);
                break;
            case CharmTrigger.HERO_HEALTH_RESTORED:
                // A hundredth of a health bar.
                Hero.SetHealthRatio(0.5);
                Hero.Heal(0.01);
                Hero.SetHealthFull();
                break;
            case CharmTrigger.ACTIVATE_OTHER_CHARMS:
                world.OnAnyCharmTriggered(new Idler());
                break;
            case CharmTrigger.ABILITIES_CAST:
                world.OnSpellCast(null!);
                break;
            case CharmTrigger.HERO_DEATHS:
                world.OnDeathAny(Hero);
                break;
            case CharmTrigger.HERO_REVIVES:
                world.OnHeroRevived(Hero);
                break;
            case CharmTrigger.HERO_CRIT_HITS:
                world.DamageMain(null, Enemy, new Damage(0, isCrit: true));
                break;
            case CharmTrigger.KILL_ENEMIES:
                world.OnDeathAny(Enemy);
                break;
            case CharmTrigger.DODGE_ATTACKS:
                world.OnUnitDodged(Hero, Enemy, new Damage(0));
                break;
            case CharmTrigger.STUN_ENEMIES:
                world.OnEnemyStunned(Enemy);
                break;
        }
    }

    /// <summary>A charm that takes charge and never fires.</summary>
    public sealed class Idler : CharmBuff
    {
        protected override bool TryActivating() => false;
    }

    private sealed class Witness(List<(UnitHealthy Target, double Amount)> hits) : RiftEffect
    {
        public override float difficultyFactor => 0f;

        public override string GetDesc() => "";

        public override void OnPostDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
        {
            if (damage.amount > 0 && (damager == null || damage.type == DamageType.SKILL))
                hits.Add((damaged, damage.amount));
        }
    }
}
