/*
 * Adds a small panel with version, play time and a slider for the game's speed to the hud.
 * LayOutDeveloperControls builds it only when the setting is on; otherwise the labels and the
 * slider stay null. Once built, DeveloperClock refreshes the texts through UpdateCheats, and the
 * slider calls OnSlidedDebugSpeedGame.
 */
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Version, play time and game speed, for those who build the game: the setting "developer" shows them.
public partial class UiManager
{
    public Label? textDebugVersion, textPlayTime, textDebugSpeedGame;
    public Slider? sliderDebugSpeedGame;
    public bool debugButtonsEnabled = true;

    /// <summary>
    /// Needs the panel, as the labels are null without it. DeveloperClock hangs on that panel, so
    /// its calls meet this.
    /// </summary>
    public void UpdateCheats()
    {
        textDebugVersion!.Text = "version: " + Cheats.version;
        textPlayTime!.Text = "Played for: " + GameMath.GetTimeString(Cheats.timePassed);
    }

    public void OnSlidedDebugSpeedGame()
    {
        // The slider holds an index into the table, not the speed itself; Max and Whole keep it on
        // a valid entry.
        Cheats.timeScale = Cheats.DEBUG_TIME_SCALES[(int)sliderDebugSpeedGame!.Value];
        textDebugSpeedGame!.Text = "GAME SPEED:\n x" + Cheats.timeScale;
    }

    public void OnCickedToggleDebugButton() => debugButtonsEnabled = !debugButtonsEnabled;

    private void LayOutDeveloperControls(Node hud)
    {
        if (!Outside.Settings.Get("developer", false))
            return;
        TextStyle style = TextStyles.OnWood with { FontSize = 20f };
        Node panel = new Node("Developer") { Size = new(300f, 190f) }.FromTop(160f, 480f);
        panel.Add(
            textDebugVersion = new Label("", style) { Size = new(300f, 30f), Align = Align.Left, Y = 80f },
            textPlayTime = new Label("", style) { Size = new(300f, 30f), Align = Align.Left, Y = 52f },
            textDebugSpeedGame = new Label("", style) { Size = new(300f, 60f), Align = Align.Left, Wraps = true, Y = 4f },
            sliderDebugSpeedGame = new Slider { Max = Cheats.DEBUG_TIME_SCALES.Length - 1, Whole = true, Y = -52f });
        sliderDebugSpeedGame.Changed = _ => OnSlidedDebugSpeedGame();
        // Starts at normal speed. The table has to contain exactly 1, or IndexOf gives -1.
        sliderDebugSpeedGame.Value = Array.IndexOf(Cheats.DEBUG_TIME_SCALES, 1f);
        panel.Behaviours.Add(new DeveloperClock(this));
        hud.Add(panel);
    }

    private sealed class DeveloperClock(UiManager ui) : Behaviour, IFrameStep
    {
        void IFrameStep.Step(float dt) => ui.UpdateCheats();
    }
}
