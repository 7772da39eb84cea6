/*
 * Builds five developer tools as children of one page, either stacked for a saved picture or
 * sharing one place behind tab buttons. Run prepares preferences and texts, constructs the page,
 * then saves it if a file name is given or else shows it in a window. The constructor makes the
 * tools, whose nodes are wrapped by Sheet in a panel of fixed size. When the load tool hands over
 * a game, the callback from Run switches off the page's parent and lets the window step that game.
 */
using System.Numerics;
using Core;
using DConsole;
using DevTools;
using Engine.Host;
using Engine.Scene;
using Engine.Storage;
using Engine.Widgets;
using Services;
using Workbench.Gallery;

namespace Workbench.Tools;

/// <summary>The developers' windows behind tabs, or one below the other for a picture.</summary>
internal sealed class ToolsPage : Node
{
    private const float TABS = 110f;
    private const float PAGE = 1150f;
    private const float GAP = 24f;
    private const int SAMPLES = 9;

    private static readonly string[] names = ["Log", "Console", "Trinkets", "Result", "Load"];

    private readonly Node[] pages;

    public ToolsPage(bool showsAll, Action<Main> onLoaded) : base("Tools")
    {
        // Same order as names, because a tab's index picks from both arrays.
        pages = [LogPage(), ConsolePage(), new TrinketPage(), ResultPage(showsAll), LoadPage(onLoaded)];
        Anchor = Anchor.FillTop;
        Pivot = new(0.5f, 1f);
        float top = showsAll ? GAP : TABS;
        foreach (Node page in pages)
        {
            page.Anchor = Anchor.Top;
            page.Pivot = new(0.5f, 1f);
            page.Y = -top;
            Add(page);
            // Stacked, the first page sits at -24 and the second at -(24 + 1120 + 24) = -1168;
            // behind tabs top stays 110 for every page.
            top += showsAll ? page.Height + GAP : 0f;
        }
        Height = showsAll ? top : TABS + PAGE;
        if (showsAll)
            return;
        for (int i = 0; i < names.Length; i++)
        {
            // Each button needs its own copy: the lambdas would otherwise share i, which ends at
            // 5, and Open(5) would deactivate every page.
            int tab = i;
            Add(DevButtons.Face(Palette.Tile, new Button(() => Open(tab)), new(-320f + i * 160f, -56f), new(152f, 76f), out Label text));
            text.Text = names[i];
        }
        Open(0);
    }

    public static int Run(string[] args)
    {
        Outside.Preferences = new Preferences();
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        GalleryWindow? window = null;
        ToolsPage? page = null;
        // The lambda reads page and window when it is called, not here, so both can be assigned
        // after it is written.
        page = new ToolsPage(args.Length > 0, main =>
        {
            page!.Parent!.Active = false;
            window!.Motion = _ => main.StepFrame();
        });
        if (args.Length > 0)
            return GalleryWindow.Save(page, args[0]);
        window = new GalleryWindow(page);
        return window.Show("Tools");
    }

    private void Open(int tab)
    {
        for (int i = 0; i < pages.Length; i++)
            pages[i].Active = i == tab;
    }

    private static Node LogPage()
    {
        var log = new OnscreenLog();
        log.Init();
        WriteSamples();
        return Sheet(log.Node, 1120f);
    }

    private static Node ConsolePage()
    {
        var console = new DLogConsole();
        DLogConsole.Init();
        DLogConsole.Open();
        console.Button_OnExpandToggled();
        WriteSamples();
        return Sheet(console.Node, 620f);
    }

    private static Node ResultPage(bool isOpen)
    {
        // Nobody can press Show in a saved picture, so there the result starts open.
        var result = new TEST_ChallengeResul { show = isOpen };
        Node sheet = Sheet(result.Node, 1000f);
        result.Node.Y = -150f;
        sheet.Add(
            DevButtons.Face(Palette.Buy, new Button(() => result.show = true), new(-180f, -64f), new(330f, 84f), out Label show),
            DevButtons.Face(Palette.Info, new Button(() => result.hide = true), new(180f, -64f), new(330f, 84f), out Label hide));
        (show.Text, hide.Text) = ("Show", "Hide");
        return sheet;
    }

    // The loaded game lives in memory and in a folder that nobody misses.
    private static Node LoadPage(Action<Main> onLoaded)
    {
        // Declared first because the factory lambda captures it; that lambda must run only after
        // the return below has assigned sheet and the sheet is on a stage.
        Node sheet = null!;
        var loader = new LoadScene(
            () =>
            {
                Outside.OpenLocal(Directory.CreateTempSubdirectory("varnholt-load").FullName, "Varnholt", new Settings(), new Preferences());
                return new MainScene(sheet.Stage!, Path.Combine(AppContext.BaseDirectory, "assets"));
            },
            onLoaded);
        return sheet = Sheet(loader.Node, 420f);
    }

    /// <summary>
    /// Overwrites the content's anchor and pivot but leaves its Y, which ResultPage sets to make
    /// room for its buttons.
    /// </summary>
    internal static Node Sheet(Node content, float height)
    {
        var sheet = new Image(Drawn.Panel(Palette.Paper)) { Size = new Vector2(804f, height) };
        content.Anchor = Anchor.Top;
        content.Pivot = new(0.5f, 1f);
        sheet.Add(content);
        return sheet;
    }

    private static void WriteSamples()
    {
        for (int i = 1; i <= SAMPLES; i++)
            Log.Message($"Line {i} of the log");
        Log.Warning("This may be worth a look");
        Log.Guard(static () => throw new InvalidOperationException("An error, to try the window"));
    }
}
