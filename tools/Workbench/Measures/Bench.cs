using Engine.Host;

namespace Workbench.Measures;

/// <summary>Measures the figures that the game holds; one line each.</summary>
internal static class Bench
{
    public static int Run()
    {
        Log.IsEnabled = false;
        StageFigures.Print();
        BattleFigures.Print();
        ModelFigures.Print();
        SaveFigures.Print();
        ScreenFigures.Print();
        ListenVerb.PrintFigures();
        WindowFigures.Print();
        return 0;
    }

    public static void Print(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
}
