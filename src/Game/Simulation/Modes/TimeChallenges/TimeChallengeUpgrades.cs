/*
 * Builds the list of upgrades that a table row offers, each with the wave it requires and its
 * cost. A row stores the method itself, and ChallengeTimeWave calls it in Init, so every run gets
 * new objects. The helpers at the end take the strength first, then the wave, then the cost.
 * Several lists are priced in a second pass, where the order of the list or the wave decides the
 * cost.
 */
namespace Simulation;

/// <summary>The upgrade lists of the time challenges, named after the number of the challenge.</summary>
public static class TimeChallengeUpgrades
{
    public static List<ChallengeUpgrade> Create02() =>
    [
        SkillPoints(2, 1, 100), LevelReq(3, 2, 1000), SkillPoints(3, 4, 5000), SkillPoints(4, 6, 15000), SkillPoints(5, 8, 50000),
    ];

    public static List<ChallengeUpgrade> Create03() =>
    [
        DamageTotem(1.5, 5, 1e4), DamageTotem(1.75, 5, 1e5), DamageTotem(2, 5, 1e6), DamageTotem(2.5, 5, 1e7),
        DamageTotem(3, 5, 1e8), DamageTotem(3.5, 5, 1e9), DamageTotem(4, 5, 1e10),
    ];

    public static List<ChallengeUpgrade> Create04()
    {
        List<ChallengeUpgrade> upgrades = [];
        // The first entry is 1.2 at wave 2 for 1000 * 1.8 = 1800. The last is 2.9 at wave 36,
        // below the row's target of 40. Base and exponent both grow, so prices rise faster than a
        // plain power.
        for (int k = 0; k < 18; k++)
            upgrades.Add(Gold(1.2 + 0.1 * k, 2 + 2 * k, 1000 * GameMath.PowDouble(1.8 + 0.02 * k, k + 1)));
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create05()
    {
        List<ChallengeUpgrade> upgrades =
        [
            SkillPoints(2, 6, 0), LevelReq(2, 12, 0), SkillPoints(2, 18, 0), LevelReq(2, 24, 0), SkillPoints(2, 30, 0), LevelReq(2, 36, 0),
            SkillPoints(2, 42, 0), SkillPoints(2, 51, 0), SkillPoints(2, 60, 0), SkillPoints(2, 69, 0), SkillPoints(2, 78, 0),
        ];
        // Replaces the zero costs above with one that follows from the wave: wave 6 costs 50 *
        // 1.27^6, about 210. Moving an upgrade to another wave reprices it.
        foreach (ChallengeUpgrade upgrade in upgrades)
            upgrade.cost = 50 * GameMath.PowInt(1.27, upgrade.waveReq);
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create06()
    {
        List<ChallengeUpgrade> upgrades = [];
        // The multiplier climbs from 1.02 to 1.30 over fifteen entries and then starts again,
        // while the price keeps growing by 1.29 each time.
        for (int k = 0; k < 60; k++)
            upgrades.Add(DamageTotem(1.02 + 0.02 * (k % 15), 10, 10000 * GameMath.PowInt(1.29, k)));
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create08()
    {
        List<ChallengeUpgrade> upgrades = [];
        for (int k = 0; k < 50; k++)
        {
            int wave = 5 * k;
            upgrades.AddRange([Gold(1.03, wave, 1), Damage(1.03, wave, 1), Health(1.03, wave, 1), DamageTotem(1.03, wave, 1)]);
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create09() => [LevelReq(15, 1, 0), SkillPoints(20, 1, 0)];

    public static List<ChallengeUpgrade> Create11()
    {
        List<ChallengeUpgrade> upgrades = [];
        for (int k = 0; k < 10; k++)
        {
            double cost = 1000 * GameMath.PowInt(2, k);
            upgrades.Add(Damage(1.5 - 0.05 * k, 1, cost));
            // True for k = 2, 5 and 8, so skill points come at 4000, 32000 and 256000, the price
            // of the damage upgrade beside them.
            if (k % 3 == 2)
                upgrades.Add(SkillPoints(2, 1, cost));
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create12()
    {
        List<ChallengeUpgrade> upgrades = [];
        for (int k = 0; k < 19; k++)
        {
            int wave = 25 * (k + 1);
            upgrades.AddRange([Gold(1.35, wave, 0), Damage(1.15, wave, 0), Health(1.35, wave, 0), DamageTotem(1.5, wave, 0), SkillPoints(1, wave, 0)]);
            if (k <= 7)
                upgrades.Add(LevelReq(1, wave, 0));
        }

        // Each price builds on the one before: 10000, then 4.02 times that is 40200, then 4.04
        // times that is 162408. The loop must run forward from 1, and adding or moving an entry
        // reprices everything after it.
        upgrades[0].cost = 10000;
        for (int i = 1; i < upgrades.Count; i++)
            upgrades[i].cost = (4 + 0.02 * i) * upgrades[i - 1].cost;
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create14() => [LevelReq(15, 1, 1), SkillPoints(10, 1, 10000000)];

    public static List<ChallengeUpgrade> Create15()
    {
        List<ChallengeUpgrade> upgrades = [];
        double cost = 3000;
        for (int k = 0; k < 30; k++)
        {
            upgrades.Add(Health(1.3, 1, cost));
            cost *= 2.5;
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create16()
    {
        List<ChallengeUpgrade> upgrades = [LevelReq(10, 0, 0)];
        AddFreeSkillPoints(upgrades, 19, 1, 1);
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create18()
    {
        List<ChallengeUpgrade> upgrades = [LevelReq(5, 0, 0)];
        AddFreeSkillPoints(upgrades, 20, 1, 2);
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create19()
    {
        List<ChallengeUpgrade> upgrades = [];
        AddFreeSkillPoints(upgrades, 15, 2, 2);
        // Continues after the skill points, which end at wave 28. Wave 30 leaves a remainder of 2
        // and gives health, wave 32 leaves 0 and gives damage, and so on in turn.
        for (int wave = 30; wave <= 48; wave += 2)
            upgrades.Add(wave % 4 == 2 ? Health(1.65, wave, 0) : Damage(1.3, wave, 0));
        double cost = 100000;
        foreach (ChallengeUpgrade upgrade in upgrades)
        {
            upgrade.cost = cost;
            cost *= 6;
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create20() => CreateSkillPoints(9, 2, 5, 2.5, 6);

    public static List<ChallengeUpgrade> Create21() => CreateSkillPoints(5, 3, 2, 3, 3);

    public static List<ChallengeUpgrade> Create22()
    {
        List<ChallengeUpgrade> upgrades = [];
        for (int k = 0; k < 20; k++)
        {
            // The multiplier goes from 6 to 15 over the first ten entries, then jumps to 35 and
            // grows by 2, up to 53.
            upgrades.Add(DamageTotem(k <= 9 ? 6 + k : 15 + 2 * k, 3 * k, 0));
            // The last damage upgrade, at wave 57, has no gold penalty after it, which makes 20
            // upgrades and 19 penalties.
            if (k == 19)
                break;
            double penalty = k switch { <= 4 => 0.5, <= 9 => 0.25, <= 14 => 0.1, _ => 0.01 };
            upgrades.Add(new ChallengeDegradeGold(penalty) { waveReq = 3 * (k + 1) });
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create23() => CreateSkillPoints(10, 3, 4, 3, 5);

    public static List<ChallengeUpgrade> Create24()
    {
        List<ChallengeUpgrade> upgrades = [];
        for (int k = 0; k < 20; k++)
        {
            int wave = 8 * k;
            // Each round multiplies prices by 2.5^4, about 39, and within a round each of the four
            // costs five times the one before.
            double growth = GameMath.PowInt(2.5, 10 + 4 * k);
            upgrades.Add(SkillPoints(k <= 9 ? 1 : 2, wave, 1e8 * growth));
            upgrades.Add(Health(3, wave + 2, 5e8 * growth));
            upgrades.Add(Damage(2, wave + 4, 2.5e9 * growth));
            upgrades.Add(DamageTotem(2, wave + 6, 1.25e10 * growth));
        }

        return upgrades;
    }

    public static List<ChallengeUpgrade> Create25()
    {
        List<ChallengeUpgrade> upgrades = [LevelReq(10, 0, 0)];
        AddFreeSkillPoints(upgrades, 5, 5, 10);
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create26()
    {
        List<ChallengeUpgrade> upgrades = [LevelReq(15, 0, 0)];
        AddFreeSkillPoints(upgrades, 15, 3, 2);
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create27() => [LevelReq(15, 0, 0), SkillPoints(40, 0, 0)];

    public static List<ChallengeUpgrade> Create28()
    {
        List<ChallengeUpgrade> upgrades = [LevelReq(5, 0, 0)];
        upgrades.AddRange(CreateSkillPoints(5, 3, 2, 4, 3));
        return upgrades;
    }

    public static List<ChallengeUpgrade> Create29()
    {
        List<ChallengeUpgrade> upgrades = [];
        AddFreeSkillPoints(upgrades, 15, 2, 2);
        return upgrades;
    }

    private static void AddFreeSkillPoints(List<ChallengeUpgrade> upgrades, int count, int amount, int waveStep)
    {
        // Starts at wave 0: a count of 19 with a step of 1 covers waves 0 to 18.
        for (int k = 0; k < count; k++)
            upgrades.Add(SkillPoints(amount, waveStep * k, 0));
    }

    /// <summary>Skill points whose price grows by a power of <paramref name="costBase"/> from one to the next.</summary>
    private static List<ChallengeUpgrade> CreateSkillPoints(int count, int amount, int waveStep, double costBase, int costExponentStep)
    {
        List<ChallengeUpgrade> upgrades = [];
        // The first exponent is 0, so the first price is 1000000 whatever the base. Create20 then
        // multiplies by 2.5^6, about 244, at every fifth wave up to 40.
        for (int k = 0; k < count; k++)
            upgrades.Add(SkillPoints(amount, waveStep * k, 1000000 * GameMath.PowInt(costBase, costExponentStep * k)));
        return upgrades;
    }

    private static ChallengeUpgrade Gold(double multiplier, int wave, double cost) =>
        new ChallengeUpgradeGold(multiplier) { waveReq = wave, cost = cost };

    private static ChallengeUpgrade Health(double multiplier, int wave, double cost) =>
        new ChallengeUpgradeHealth(multiplier) { waveReq = wave, cost = cost };

    private static ChallengeUpgrade Damage(double multiplier, int wave, double cost) =>
        new ChallengeUpgradeDamage(multiplier) { waveReq = wave, cost = cost };

    private static ChallengeUpgrade DamageTotem(double multiplier, int wave, double cost) =>
        new ChallengeUpgradeDamageTotem(multiplier) { waveReq = wave, cost = cost };

    private static ChallengeUpgrade SkillPoints(int amount, int wave, double cost) =>
        new ChallengeUpgradeSkillPoints(amount) { waveReq = wave, cost = cost };

    private static ChallengeUpgrade LevelReq(int amount, int wave, double cost) =>
        new ChallengeUpgradeReduceSkillLevelReq(amount) { waveReq = wave, cost = cost };
}
