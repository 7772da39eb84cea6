using System.Diagnostics;
using System.Globalization;
using Baker;
using Baker.Rigs;
using Engine.Drawing;
using SkiaSharp;

// Records every picture of the SVG files, in all colours that the figures name, into one file, and compiles the figures into another.
SKGraphics.Init();
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args.Length != 4)
{
    Console.Error.WriteLine("usage: Baker ART_FOLDER RIGS_FOLDER CACHE_FOLDER OUTPUT_FOLDER");
    return 2;
}

try
{
    return Bake();
}
catch (Exception problem) when ((problem is AggregateException all ? all.InnerExceptions[0] : problem) is InvalidDataException fault)
{
    // The build takes a line of this form for an error of its own.
    Console.Error.WriteLine("Baker : error : " + fault.Message);
    return 1;
}

int Bake()
{
    var clock = Stopwatch.StartNew();
    Directory.CreateDirectory(args[2]);
    List<Sheet> sheets = Sheet.FindAll(args[0], args[1]);
    int baked = 0;
    Parallel.ForEach(sheets, sheet =>
    {
        if (sheet.Bake(args[2]))
            Interlocked.Increment(ref baked);
    });
    var used = sheets.Select(s => s.CacheKey).ToHashSet();
    foreach (string old in Directory.EnumerateFiles(args[2]).Where(f => !used.Contains(Path.GetFileName(f))))
        File.Delete(old);

    string pack = Path.Combine(args[3], "art.pack");
    int pictures = PackWriter.Write(sheets, pack);
    int figures = RigWriter.Write(args[0], args[1], sheets.SelectMany(s => s.Pictures).ToDictionary(p => p.Name, p => p.Bounds), Path.Combine(args[3], "rigs.pack"));
    IconWriter.Write(PicturePack.Open(pack).Read("places/icon#icon")!, Path.Combine(args[3], "icon.ico"));
    UiDataWriter.Write(Path.Combine(args[0], "uidata.json"), Path.Combine(args[3], "UiData.cs"));
    Console.WriteLine($"Art: {baked} of {sheets.Count} files baked, {pictures} pictures, {figures} figures, {new FileInfo(pack).Length / 1024} KB, {clock.ElapsedMilliseconds} ms");
    return 0;
}
