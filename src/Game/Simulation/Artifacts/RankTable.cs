using System.Globalization;

namespace Simulation;

/// <summary>
/// The values of a mythical effect by rank, written as stretches that grow evenly. They are decimal while they are
/// built, so that every entry is the number nearest to its decimal value.
/// </summary>
internal sealed class RankTable
{
    private readonly List<decimal> values = [];

    private RankTable()
    {
    }

    public static RankTable From(params decimal[] first) => new RankTable().Then(first);

    /// <summary>All entries from a rule.</summary>
    public static RankTable Of(int count, Func<int, decimal> value)
    {
        var table = new RankTable();
        for (int rank = 0; rank < count; rank++)
            table.values.Add(value(rank));
        return table;
    }

    /// <summary>Grows evenly from the last entry to this one.</summary>
    public RankTable To(int rank, decimal value)
    {
        int start = values.Count - 1;
        decimal first = values[start];
        for (int i = start + 1; i <= rank; i++)
            values.Add(first + (value - first) * (i - start) / (rank - start));
        return this;
    }

    /// <summary>The next ranks, one by one.</summary>
    public RankTable Then(params decimal[] next)
    {
        values.AddRange(next);
        return this;
    }

    // Reading the text rounds once; a direct conversion could round twice.
    public double[] Doubles() => [.. values.Select(value => double.Parse(value.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture))];
    public float[] Floats() => [.. values.Select(value => float.Parse(value.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture))];
    public int[] Integers() => [.. values.Select(value => (int)value)];
}
