using System.Diagnostics;
using System.Globalization;
using Baker;

// Baker ART RIGS CACHE PACK: records every picture of the SVG files below ART, in all colours that RIGS name, into one file.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args.Length != 4)
{
    Console.Error.WriteLine("usage: Baker ART_FOLDER RIGS_FOLDER CACHE_FOLDER PACK_FILE");
    return 2;
}

var clock = Stopwatch.StartNew();
Directory.CreateDirectory(args[2]);
List<Sheet> sheets = Sheet.FindAll(args[0], args[1]);
int baked = 0;
Parallel.ForEach(sheets, sheet =>
{
    if (sheet.Bake(args[2]))
    {
        Interlocked.Increment(ref baked);
    }
});
var used = sheets.Select(s => s.CacheKey).ToHashSet();
foreach (string old in Directory.EnumerateFiles(args[2]).Where(f => !used.Contains(Path.GetFileName(f))))
{
    File.Delete(old);
}

int pictures = PackWriter.Write(sheets, args[3]);
Console.WriteLine($"Art: {baked} of {sheets.Count} files baked, {pictures} pictures, {new FileInfo(args[3]).Length / 1024} KB, {clock.ElapsedMilliseconds} ms");
return 0;
