namespace Simulation;

/// <summary>The upgrades of the standard adventure.</summary>
public static class StandardUpgrades
{
    /// <summary>Per line the multipliers of hero health, hero damage and ring damage, and skill points; 0 stands for no such upgrade.</summary>
    private static readonly (double Health, double Damage, double DamageTotem, int SkillPoints)[] LINES =
    [
        (2, 2, 2, 0),
        (0, 0, 0, 1),
        (2.5, 2.5, 2.5, 0),
        (0, 0, 0, 2),
        (3, 3, 3, 0),
        (3.5, 3.5, 4, 0),
        (0, 0, 0, 2),
        (5, 5, 5, 0),
        (6, 6, 6, 0),
        (0, 0, 0, 2),
        (7, 7, 11, 0),
        (8, 8, 11, 0),
        (0, 0, 0, 2),
        (9, 9, 12, 0),
        (10, 10, 11, 0),
        (0, 0, 0, 2),
        (11, 11, 10, 0),
        (11, 11, 9, 0),
        (0, 0, 0, 2),
        (7, 7, 9, 0),
        (7, 7, 9, 0),
        (7, 7, 8, 0),
        (6, 6, 6, 0),
        (6, 6, 5, 0),
        (5, 5, 5, 0),
        (5, 5, 5, 0),
        (0, 0, 5, 0),
        (5, 5, 5, 0),
        (11, 8, 6, 0),
        (12, 8, 7, 0),
        (12, 8, 7, 0),
        (13, 9, 5, 0),
        (9, 7, 6, 0),
        (10, 10, 10, 0),
        (15, 12, 8, 0),
        (12, 10, 5, 0),
        (10, 8, 6, 0),
        (11, 8, 7, 0),
        (11, 7, 6, 0),
        (11, 8, 11, 0),
        (12, 10, 11, 0),
        (21, 21, 21, 0),
        (13, 10, 21, 0),
        (21, 21, 21, 0),
        (21, 21, 8, 0),
        (12, 10, 8, 0),
        (12, 10, 8, 0),
        (11, 9, 6, 0),
        (11, 9, 6, 0),
        (11, 9, 6, 0),
        (11, 0, 0, 0),
    ];

    public static List<ChallengeUpgrade> Create()
    {
        List<ChallengeUpgrade> upgrades = [];
        foreach ((double health, double damage, double damageTotem, int skillPoints) in LINES)
        {
            if (health > 0)
                upgrades.Add(new ChallengeUpgradeHealth(health));
            if (damage > 0)
                upgrades.Add(new ChallengeUpgradeDamage(damage));
            if (damageTotem > 0)
                upgrades.Add(new ChallengeUpgradeDamageTotem(damageTotem));
            if (skillPoints > 0)
                upgrades.Add(new ChallengeUpgradeSkillPoints(skillPoints));
        }

        for (int i = 0; i < upgrades.Count; i++)
        {
            int stage = i <= 68 ? 5 * (i + 1) : 10 * i - 340;
            upgrades[i].stageReq = stage;
            upgrades[i].cost = GetCost(stage);
        }

        return upgrades;
    }

    private static double GetCost(int stage) => stage switch
    {
        <= 200 => 50 * GameMath.PowInt(1.415, stage),
        <= 350 => 50 * GameMath.PowInt(1.413, stage),
        <= 450 => 10 * GameMath.PowInt(1.406, stage),
        <= 550 => 30 * GameMath.PowInt(1.396, stage),
        _ => 50 * GameMath.PowInt(1.387, stage),
    };
}
