using System.Collections;
using System.Reflection;

namespace SaveLoad;

/// <summary>
/// Puts right, one by one, the numbers that no game can have: what is no number or endless, and amounts below nothing.
/// Codes, levels and seeds may well be negative, and so may the time of a challenge, of which players buy some.
/// </summary>
internal static class SaveNumbers
{
    private const double LONGEST_DEATH = 3600;

    /// <summary>A century of seconds. What is much longer has no text.</summary>
    private const double LONGEST_TIME = 100 * 365.0 * 24 * 3600;

    /// <summary>Far above what artifacts reach. Each frame plays that much more of the fight.</summary>
    private const double FASTEST_TIME = 100;

    private static readonly Range number = new(double.MinValue, double.MaxValue);
    private static readonly Range amount = new(0, double.MaxValue);
    private static readonly Range time = new(0, LONGEST_TIME);

    /// <summary>Whoever lacks less than half a coin may buy all the same, and owes it.</summary>
    private static readonly Range balance = amount with { Least = -0.5 };

    private static readonly Range share = new(0, 1, 1);

    /// <summary>Nothing while its item does not run.</summary>
    private static readonly Range factor = amount with { Instead = 1 };

    private static readonly Dictionary<string, Range> ranges = new()
    {
        [nameof(SaveData.mythstones)] = balance,
        [nameof(SaveData.scraps)] = balance,
        [nameof(SaveData.credits)] = balance,
        [nameof(SaveData.tokens)] = balance,
        [nameof(SaveData.aeon)] = balance,
        [nameof(SaveData.worldsGold)] = balance,
        [nameof(SaveData.worldsOfflineGold)] = amount,
        [nameof(SaveData.worldsOfflineWaves)] = amount,
        [nameof(SaveData.worldsTotWave)] = amount,
        [nameof(SaveData.worldsMaxStageReached)] = amount,
        [nameof(SaveData.worldsMaxHeroLevelReached)] = amount,
        [nameof(SaveData.worldsNumBoughtWorldUpgrades)] = amount,
        [nameof(SaveData.worldsNumMerchantItemsUsed)] = amount,
        [nameof(SaveData.totemXps)] = amount,
        [nameof(SaveData.heroXps)] = amount,
        [nameof(SaveData.heroHealthRatios)] = share,
        [nameof(SaveData.heroCostMultipliers)] = share with { Least = double.Epsilon },
        [nameof(SaveData.heroTillReviveTimes)] = number with { Most = LONGEST_DEATH },
        [nameof(SaveData.numPrestiges)] = amount,
        [nameof(SaveData.maxStagePrestigedAt)] = amount,
        [nameof(SaveData.numTrinketPacks)] = amount,
        [nameof(SaveData.numCharmPacks)] = amount,
        [nameof(SaveData.prestigeRunTime)] = time,
        [nameof(SaveData.riftQuestDustCollected)] = amount,
        [nameof(SaveData.playerStatLifeTime)] = amount,

        // In the records.
        [nameof(PrestigeRunStat.playTime)] = time,
        [nameof(WorldMerchantUseState.timeWarpSpeed)] = factor with { Most = FASTEST_TIME },
        [nameof(WorldMerchantUseState.goldBoostFactorAdd)] = factor,
        [nameof(MineSerializable.level)] = amount,
        [nameof(TrinketSerializable.levels)] = amount,
        [nameof(TrinketSerializable.progress)] = amount,

        // Endless until the rift is won.
        [nameof(SaveData.riftRecords)] = time with { Instead = double.PositiveInfinity },
    };

    /// <returns>What was wrong, by the fields' names.</returns>
    public static List<string> PutRight(SaveData data)
    {
        var wrong = new List<string>();
        PutRightFields(data, "", wrong);
        return wrong;
    }

    private static void PutRightFields(object record, string path, List<string> wrong)
    {
        foreach (FieldInfo field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            Range range = ranges.GetValueOrDefault(field.Name, number);
            PutRight(field.GetValue(record), range, path + field.Name, wrong, right => field.SetValue(record, right));
        }
    }

    private static void PutRight(object? value, Range range, string name, List<string> wrong, Action<object> set)
    {
        switch (value)
        {
            case IDictionary table:
                foreach (object key in table.Keys.Cast<object>().ToArray())
                    PutRight(table[key], range, $"{name}.{key}", wrong, right => table[key] = right);
                break;
            case IList list:
                for (int i = 0; i < list.Count; i++)
                {
                    int place = i;
                    PutRight(list[i], range, $"{name}.{i}", wrong, right => list[place] = right);
                }
                break;
            case int or float or double:
                double x = Convert.ToDouble(value);
                if ((x >= range.Least && x <= range.Most) || x == range.Instead)
                    break;
                wrong.Add($"{name} = {x}");
                set(Convert.ChangeType(range.Instead, value.GetType()));
                break;
            case not (null or ValueType or IEnumerable):
                PutRightFields(value, name + ".", wrong);
                break;
        }
    }

    private readonly record struct Range(double Least, double Most, double Instead = 0);
}
