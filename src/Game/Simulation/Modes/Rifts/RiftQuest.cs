namespace Simulation;

/// <summary>What a rift quest asks and pays, by the number of discoveries.</summary>
public static class RiftQuest
{
    public static readonly double[] DUST_REQUIRED =
    [
        100, 140, 200, 270, 380, 540, 750, 1100, 1500, 2100,
        2900, 4000, 5700, 7900, 11000, 16000, 22000, 30000, 43000, 60000,
        84000, 120000, 160000, 230000, 320000, 450000, 630000, 880000, 1200000, 1700000,
    ];

    public static readonly double[] AEON_REWARDS = new double[30];

    /// <summary>The full rest bonus, reached after a day.</summary>
    public static readonly double[] REST_REWARDS = new double[30];

    /// <summary>Charm cards in a flash offer.</summary>
    public static readonly int[] FLASH_OFFER_COUNTS = new int[30];

    static RiftQuest()
    {
        for (int d = 0; d < 30; d++)
        {
            AEON_REWARDS[d] = 50 + 5 * d;
            REST_REWARDS[d] = 500 + 50 * d;
            FLASH_OFFER_COUNTS[d] = 10 + d;
        }
    }
}
