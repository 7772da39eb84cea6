/*
 * Turns the first command-line argument into a verb and returns that verb's result as its own. Run
 * looks the word up in a table that pairs a usage line with a delegate, opens pictures, rigs and
 * sounds from the assets folder beside the program, and passes on the remaining arguments. Sheet,
 * the verb implemented here, draws from the rigs that Run has opened, so it has to be reached
 * through Run.
 */
using Engine.Drawing;
using Engine.Rigs;
using Engine.Sound;
using Workbench.Gallery;
using Workbench.Measures;
using Workbench.Sheets;
using Workbench.Shots;
using Workbench.Tools;

namespace Workbench;

/// <summary>What the workbench can do, by name.</summary>
internal static class Verbs
{
    /// <summary>
    /// Keys are case-sensitive. The usage text is printed from these same entries, so a new verb
    /// needs only an entry here.
    /// </summary>
    private static readonly Dictionary<string, (string Usage, Func<string[], int> Run)> all = new()
    {
        ["sheet"] = ("sheet FIGURE FILE.png [CLIP [SKIN]]   all movements and looks of a figure, or every frame of one clip; without arguments the figures", Sheet),
        ["gallery"] = ("gallery [FILE.png]                     every widget, text style, easing and particle kind, in a window or a picture", args => args.Length > 0 ? GalleryWindow.Save(new GalleryScene(), args[0]) : GalleryWindow.Show(new GalleryScene(), "Gallery")),
        ["tools"] = ("tools [FILE.png]                       the developers' windows: logs, load times, trinkets by hand, how results open", ToolsPage.Run),
        ["shot"] = ("shot SCREEN FILE.png [--save SAVE] [--middle] [--size WxH] [--language RU] [--taps X,Y;X,Y [--pace SECONDS]] [--after SECONDS] [--frames N --every N --cut X,Y,W,H]   any screen as a picture or a strip; without arguments the screens", ShotVerb.Run),
        ["sounds"] = ("sounds [START [FOLDER]]                length, peak, loudness and brightness of all clips whose names begin so; also as wave files", SoundsVerb.Run),
        ["listen"] = ("listen FILE.wav [SECONDS] [--long] [--quiet]  records a fight, after years of play or without music", ListenVerb.Run),
        ["missing"] = ("missing                                what the code names and the assets lack", _ => MissingAssets.Print()),
        ["bench"] = ("bench [GROUP...]                       measures the figures to hold, one line each", Bench.Run),
        ["home"] = ("home FOLDER [--middle] [--minutes N]   a data folder with a game after years, weeks or N minutes of play, for the real window", HomeVerb.Run),
        ["play"] = ("play [--minutes N] [--seed S] [--window]  a new game, headless or drawn, one line a minute; without minutes past the first prestige", PlayVerb.Run),
    };

    public static int Run(string[] args)
    {
        // The length is tested first because args[0] would throw on an empty array. An unknown
        // verb also ends here with 2, before any asset is opened.
        if (args.Length == 0 || !all.TryGetValue(args[0], out (string Usage, Func<string[], int> Run) verb))
        {
            Console.Error.WriteLine("usage: Workbench VERB");
            foreach ((string usage, _) in all.Values)
                Console.Error.WriteLine("  " + usage);
            return 2;
        }

        Pictures.Immediate = true;
        Pictures.Open(Path.Combine(AppContext.BaseDirectory, "assets", "art.pack"));
        Rigs.Open(Path.Combine(AppContext.BaseDirectory, "assets", "rigs.pack"));
        Sounds.Open(Path.Combine(AppContext.BaseDirectory, "assets", "sounds"));
        // Drops the verb itself: "sounds ui out" reaches SoundsVerb as "ui" and "out".
        return verb.Run(args[1..]);
    }

    private static int Sheet(string[] args)
    {
        // No arguments is a request for the list and gives 0; a figure without a file gets the
        // same list but counts as misuse and gives 2.
        if (args.Length < 2)
        {
            Console.WriteLine(string.Join('\n', Rigs.Names));
            return args.Length == 0 ? 0 : 2;
        }

        if (!Rigs.Has(args[0]))
        {
            Console.Error.WriteLine($"There is no figure \"{args[0]}\"; sheet without arguments lists them.");
            return 1;
        }

        RigData figure = Rigs.Get(args[0]);
        if (args.Length == 2)
        {
            FigureSheet.Draw(figure, args[1], 0.5f);
            return 0;
        }

        // The sheet of the whole figure shows the looks with number and name.
        int skin = 0;
        // A number is taken as an index, other text is looked up as a name; without a fourth
        // argument index 0 stays.
        if (args.Length > 3 && !int.TryParse(args[3], out skin))
            skin = figure.FindSkin(args[3]);
        // Parsing does not check the range, so it is done here: with 5 skins, 0 to 4 pass while 5
        // and -1 are refused.
        if (figure.FindAnimation(args[2]) == null || skin < 0 || skin >= figure.AllSkins.Count)
        {
            Console.Error.WriteLine($"{args[0]} has no \"{string.Join(' ', args[2..])}\"; sheet {args[0]} {args[1]} shows its clips and looks.");
            return 1;
        }

        FigureSheet.DrawClip(figure, args[2], skin, args[1], 0.7f);
        return 0;
    }
}
