namespace Simulation;

/// <summary>Pays a fixed amount once a day and multiplies a stat for good, both by level.</summary>
public abstract class Mine
{
    /// <summary>Seconds; three hours short of a day, so that the hour of collecting may drift.</summary>
    public const double PeriodOneDay = 75600.0;

    protected static double[] Factors() =>
    [
        1.2, 1.4, 1.6, 1.8, 2, 2.3, 2.6, 2.9, 3.2, 3.5, 4, 4.5, 5, 5.5, 6, 6.75, 7.5, 8.25, 9, 10, 11, 12, 13, 14, 15,
    ];

    public bool unlocked;
    public int level;
    public CurrencyType rewardCurrency;

    public double[] CURRENCY_REWARDS =
    [
        40, 50, 60, 70, 80, 90, 100, 110, 120, 140, 160, 180, 200, 240, 260, 280, 300, 330, 360, 400, 430, 460, 490, 520, 550,
    ];

    /// <summary>Aeons from each level to the next; the last entry is never charged.</summary>
    public double[] UPGRADE_COSTS =
    [
        200, 225, 250, 275, 300, 325, 350, 375, 400, 425, 450, 475, 500, 550, 600, 650, 700, 800, 900, 1000, 1125, 1250, 1375, 1500, 1625,
    ];

    public DateTime timeCollected = DateTime.MinValue;

    /// <summary>Seconds between collections.</summary>
    public double period = PeriodOneDay;

    protected Mine(CurrencyType rewardCurrency) => this.rewardCurrency = rewardCurrency;

    public double GetPeriod() => period;

    public bool IsMaxed() => level >= CURRENCY_REWARDS.Length - 1;

    public double GetReward() => AtLevel(CURRENCY_REWARDS, level);

    public double GetNextLevelReward() => AtLevel(CURRENCY_REWARDS, level + 1);

    /// <summary>-1 at the top level.</summary>
    public double GetUpgradeCost() => level < UPGRADE_COSTS.Length - 1 ? UPGRADE_COSTS[level] : -1;

    public double GetUpgradeRewardDiff() => GetNextLevelReward() - GetReward();

    protected static double AtLevel(double[] table, int level) => table[Math.Min(level, table.Length - 1)];
}
