using Engine.Host;

namespace Workbench.Measures;

/// <summary>Measures the figures that the game holds; one line each.</summary>
internal static class Bench
{
    private static readonly Dictionary<string, Action> groups = new()
    {
        ["stage"] = StageFigures.Print,
        ["battle"] = BattleFigures.Print,
        ["model"] = ModelFigures.Print,
        ["saves"] = SaveFigures.Print,
        ["screens"] = ScreenFigures.Print,
        ["draw"] = DrawFigures.Print,
        ["sound"] = ListenVerb.PrintFigures,
        ["window"] = WindowFigures.Print,
    };

    /// <summary>Measures the named groups, or all.</summary>
    public static int Run(string[] names)
    {
        if (names.FirstOrDefault(name => !groups.ContainsKey(name)) is { } unknown)
        {
            Console.Error.WriteLine($"There is no group \"{unknown}\", only {string.Join(", ", groups.Keys)}.");
            return 2;
        }

        Log.IsEnabled = false;
        foreach ((string name, Action print) in groups)
        {
            if (names.Length == 0 || names.Contains(name))
                print();
        }

        return 0;
    }

    public static void Print(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
}
