using Engine.Drawing;
using Engine.Rigs;

namespace Workbench;

/// <summary>Counts art, figures and animations that the code names and the assets lack.</summary>
internal static class MissingAssets
{
    public static int Print()
    {
        // Asking for a skin's pictures is enough for the look-up to note what it lacks.
        foreach (string name in Rigs.Names)
        {
            foreach (Skin skin in Rigs.Get(name).AllSkins)
            {
                _ = skin.Pictures;
            }
        }

        string[] missing = [.. Pictures.Missing.Select(p => "picture " + p), .. Rigs.Missing.Select(r => "figure " + r)];
        foreach (string line in missing)
        {
            Console.WriteLine(line);
        }

        Console.WriteLine($"{missing.Length} missing");
        return missing.Length == 0 ? 0 : 1;
    }
}
