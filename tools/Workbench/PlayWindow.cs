/*
 * Shows a self-playing game in a desktop window and prints its state after each minute of game
 * time. Show hands an instance to Desktop.Run; Start wires the player's simulator to the managers
 * and the stage, and Step then moves everything by the clock's delta. Step keeps a fixed order:
 * size, the interface's command, the player, the battle's rendering, tweens, interface, stage.
 * When the wanted minutes are printed it asks the desktop to quit, and Quit lists the pictures and
 * figures that were not found.
 */
using Core;
using DevTools;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Storage;
using Engine.Widgets;
using Render;
using Services;
using SkiaSharp;
using Ui;

namespace Workbench;

/// <summary>Watches a game that plays itself, battle and screens, until its minutes are over.</summary>
internal sealed class PlayWindow(AutoPlayer player, int minutes) : IGame
{
    private readonly Stage stage = new();
    private Main main;
    private ScreenRes resolution;
    private float time;
    private int printed;

    public static int Show(AutoPlayer player, int minutes)
    {
        Pictures.Immediate = false;
        Log.IsEnabled = true;
        return Desktop.Run(new PlayWindow(player, minutes), "Play", new Settings());
    }

    public void Start()
    {
        main = new Main { stage = stage, sim = player.sim, uiManager = new UiManager(), renderManager = new RenderManager(stage), soundManager = new SoundManager() };
        // Set before the interface is initialised, so code that goes through the static instance
        // finds this game.
        Main.instance = main;
        // Nothing covers the fight by itself.
        StoreManager.askedToAllowNotifications = true;
        stage.Canvas.Children.Add(main.uiManager);
        main.uiManager.Init(player.sim, main.soundManager);
        main.uiManager.ReceivePickups(main.renderManager);
    }

    public void Step()
    {
        stage.Resize(Screen.Width, Screen.Height);
        Pictures.PixelsPerUnit = Screen.Scale;
        // The field starts unset, so the first step already passes the window's size to both
        // managers; later only a change does.
        if (resolution != ScreenRes.GetCurrentRes())
        {
            resolution = ScreenRes.GetCurrentRes();
            main.renderManager.OnScreenSizeChanged(resolution);
            main.uiManager.OnScreenSizeChanged(resolution);
        }

        // Is null when the interface asks for nothing. The player gets the same command after it
        // has been applied.
        UiCommand? command = main.uiManager.GetCommand();
        command?.Apply(main);
        player.Step(Clock.Delta, command);
        main.UpdateRender();
        Tweens.Advance(Clock.Delta, Clock.UnscaledDelta);
        main.UpdateUi(Clock.Delta);
        stage.Step(Clock.Delta);
        time += Clock.Delta;
        if (time < (printed + 1) * 60f)
            return;
        PlayVerb.PrintMinute(player, ++printed);
        // The counter is raised before this comparison, so the wanted minutes must be at least 1
        // for the run to end by itself.
        if (printed == minutes)
            Desktop.Quit();
    }

    public void Draw(SKCanvas canvas) => stage.Draw(canvas);

    public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) => canvas.Clear(Palette.Ink.ToSkia());

    public void Focus(bool focused) { }

    public void Pause(bool paused) { }

    public void Quit()
    {
        foreach (string name in Pictures.Missing.Concat(Engine.Rigs.Rigs.Missing))
            Console.WriteLine("missing: " + name);
    }
}
