namespace Tests;

internal static class Faults
{
    /// <summary>Tells all that it finds, where Assert.Empty cuts every text after fifty letters.</summary>
    public static void None(IEnumerable<string> faults) => Assert.True(!faults.Any(), string.Join("\n", faults));
}
