using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Everything around the battle, from back to front. The menus' sheet covers it below the beam.
public partial class UiManager
{
    // What the cat did shows on the boards until the first badge hangs there.
    private readonly Image spill = Placing.Decor("screens/hud#spill");

    private void LayOutHud(Node hud)
    {
        panelRing = new PanelRing();
        panelTopHudChallengeTimeWave = new PanelTopHudChallenge();
        dailyQuestIndicatorWidget = new DailyQuestIndicator();
        panelRing.Node.Anchor = Anchor.Bottom;
        panelRing.Node.Pivot = new Vector2(0.5f, 0f);
        panelRing.Node.Y = TAB_BAR_HEIGHT;
        Image console = Placing.Decor("screens/hud#console");
        console.Anchor = Anchor.Bottom;
        // It goes on below for tall screens, until the tabs are there.
        console.Add(new Image(Drawn.Boards(848f, 120f, 3, Color.FromHex("7C483F"))) { Anchor = Anchor.Bottom, Pivot = new(0.5f, 1f), HitTarget = false }, spill);
        hud.Add(
            console.FromBottom(410f, 211f),
            panelRing.Node,
            LayOutSkillButtons(),
            LayOutRunningCharms(),
            LayOutTopHudRegular(),
            panelTopHudChallengeTimeWave.Node,
            dailyQuestIndicatorWidget.Node.FromTop(720f, 42f),
            LayOutItemTimers());
        LayOutMenuCurrencies(hud);
        LayOutDeveloperControls(hud);
        panelCurrencySides = LayOutSideCurrencies(hud);
        panelTopHudChallengeTimeWave.Node.Add(parentIdleGainChallenge = IdleGainPlate().FromTop(410f, 286f));
    }
}
