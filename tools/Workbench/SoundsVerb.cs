/*
 * Measures each clip whose name begins with the first argument, prints one row per clip with the
 * time the measuring took, and writes wave files when a second argument names a folder.
 */
using System.Diagnostics;
using Engine.Sound;

namespace Workbench;

/// <summary>Renders sounds and prints what can be told of them without ears.</summary>
internal static class SoundsVerb
{
    public static int Run(string[] args)
    {
        string start = args.Length > 0 ? args[0] : "";
        string? folder = args.Length > 1 ? Directory.CreateDirectory(args[1]).FullName : null;
        string[] names = [.. Sounds.Names.Where(name => name.StartsWith(start, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
        Console.WriteLine($"{"clip",-32} {"s",6} {"peak",6} {"moment",6} {"LUFS",6} {"Hz",6} {"seam",6} {"ms",6}");
        var watch = new Stopwatch();
        foreach (string name in names)
        {
            watch.Restart();
            SoundReport report = Sounds.Measure(name);
            // Read before printing and saving, so the ms column covers Measure alone.
            double time = watch.Elapsed.TotalMilliseconds;
            Console.WriteLine($"{name,-32} {report.Seconds,6:F2} {report.Peak,6:F1} {report.Moment,6:F1} {report.Loudness,6:F1} {report.Brightness,6:F0} {report.Seam,6:F3} {time,6:F1}");
            if (folder != null)
                Sounds.Save(name, Path.Combine(folder, name + ".wav"));
        }

        // No matching name gives exit code 1, so a mistyped start does not pass as success.
        return names.Length > 0 ? 0 : 1;
    }
}
