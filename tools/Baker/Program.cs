using System.Diagnostics;
using System.Globalization;
using Baker;
using Baker.Rigs;
using Engine.Drawing;
using SkiaSharp;

// Records every picture of the SVG files, in all colours that the figures name, into one file, and compiles the figures into another.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args.Length != 4)
{
    Console.Error.WriteLine("usage: Baker ART_FOLDER RIGS_FOLDER CACHE_FOLDER OUTPUT_FOLDER");
    return 2;
}

// The build takes a line that begins like this for an error of its own.
const string ERROR = "Baker : error : ";
try
{
    SKGraphics.Init();
    return Bake();
}
catch (TypeInitializationException problem) when (problem.InnerException is DllNotFoundException missing && missing.Message.Contains("libfontconfig"))
{
    Console.Error.WriteLine(ERROR + "The art is drawn with the help of fontconfig; on Debian and Ubuntu this command installs it: apt-get install libfontconfig1");
    return 1;
}
catch (Exception problem) when ((problem is AggregateException all ? all.InnerExceptions[0] : problem) is InvalidDataException fault)
{
    Console.Error.WriteLine(ERROR + fault.Message);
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

    // The next build takes fresh packs for a sign that all went well: the last of them comes after whatever may fail.
    UiDataWriter.Write(Path.Combine(args[0], "uidata.json"), Path.Combine(args[3], "UiData.cs"));
    string pack = Path.Combine(args[3], "art.pack");
    int pictures = PackWriter.Write(sheets, pack);
    IconWriter.Write(PicturePack.Open(pack).Read("places/icon#icon")!, Path.Combine(args[3], "icon.ico"));
    int figures = RigWriter.Write(args[0], args[1], sheets.SelectMany(s => s.Pictures).ToDictionary(p => p.Name, p => p.Bounds), Path.Combine(args[3], "rigs.pack"));
    Console.WriteLine($"Art: {baked} of {sheets.Count} files baked, {pictures} pictures, {figures} figures, {new FileInfo(pack).Length / 1024} KB, {clock.ElapsedMilliseconds} ms");
    return 0;
}
