/*
 * Builds the upper part of the hud: beam, stage bar, wave board, boss timer, boss buttons, stage
 * skip and idle gain. LayOutTopHudRegular calls the smaller layout methods and fills fields that
 * other parts of UiManager switch and write to, so it has to run before they do. Most labels start
 * empty. Beam and IdleGainPlate make a new node on each call, so they can serve several places.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class UiManager
{
    private const float WAVE_BOARD_Y = 223f;
    /// <summary>
    /// Within one unit of the stage bar's own height of 140, so the board takes its place.
    /// </summary>
    private const float WAVE_BOARD_Y_WITHOUT_STAGES = 141f;
    private const float WAVE_BAR_X = 298f;
    private const float WAVE_BAR_X_ALONE = 224f;

    private Node waveBoard, beamGold;

    private Node LayOutTopHudRegular()
    {
        panelTopHudRegular = new Node("TopHud") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Height = 480f };
        stageBar = new StageBar();
        panelNextUnlockStage = new PanelNextUnlockStage();
        bossFrame = new BossFrame();
        // The order is the depth: what unlocks next comes first and lies behind the beam. The two
        // boss buttons share one spot, so only one of them should be active at a time.
        panelTopHudRegular.Add(
            panelNextUnlockStage.Node.FromTop(410f, 322f),
            LayOutBeam(),
            stageBar.Node.FromTop(410f, 140f),
            LayOutWaveBoard(),
            LayOutBossTimer(),
            bossFrame.Node.FromTop(92f, 226f),
            (buttonFightBoss = BossButton(Palette.Buy)).Node.FromTop(728f, 224f),
            (buttonLeaveBoss = BossButton(Palette.Close)).Node.FromTop(728f, 224f),
            LayOutStageSkip(),
            parentIdleGainStandard = IdleGainPlate().FromTop(102f, 330f));
        // This label belongs to the standard plate only; LayOutHud makes a second plate for the
        // challenge.
        parentIdleGainStandard.Add(textIdleGain = new Label("", TextStyles.OnWood with { FontSize = 20f }) { Size = new(164f, 30f) });
        return panelTopHudRegular;
    }

    private Node LayOutBeam()
    {
        Image beam = Beam();
        // Holds plate, coin and amount together, so ShowMenuCurrencies can hide them with one
        // switch when a total takes their place. It fills the beam, so its children are placed as
        // if they lay on the beam itself.
        beamGold = new Node("Gold") { Anchor = Anchor.Fill };
        beamGold.Add(
            Placing.Decor("screens/widgets#panel-top-plate").FromTop(140f, 42f),
            imageGold = new Image(UiData.inst.spriteGold) { Size = new(76f, 76f), HitTarget = false }.FromTop(45f, 41f),
            textGold = new Label("", TextStyles.Gold) { Size = new(170f, 48f), Align = Align.Left }.FromTop(173f, 40f));
        // The mode's name stays outside the gold's node because it gives way to the second total,
        // not to the first.
        beam.Add(
            beamGold,
            textModeName = new Label("", TextStyles.OnWood) { Size = new(320f, 46f) }.FromTop(449f, 42f));
        return beam;
    }

    /// <summary>The beam at the upper edge; it goes on above for tall screens.</summary>
    public static Image Beam()
    {
        const float ABOVE = 120f;
        Image beam = Placing.Decor("screens/widgets#header-top").FromTop(410f, 46f);
        // The pivot at the lower edge lets the boards grow upwards from the beam, out of the
        // picture on screens of the usual height.
        beam.Add(new Image(Drawn.Boards(848f, ABOVE, 3)) { Anchor = Anchor.Top, Pivot = new(0.5f, 0f), Y = 16f, HitTarget = false });
        return beam;
    }

    private Node LayOutWaveBoard()
    {
        waveBoard = Placing.Decor("screens/hud#board-wave").FromTop(410f, WAVE_BOARD_Y);
        // The health text comes after the bar at the same point, so the number is drawn over it.
        waveBoard.Add(
            textWaveName = new Label("", TextStyles.OnWood with { FontSize = 25f }) { Size = new(138f, 36f) }.FromTop(85f, 27f),
            barEnemyHealth = new Bar(Palette.EnemyBar) { Size = new(264f, 28f) }.FromTop(WAVE_BAR_X, 27f),
            textEnemyHealth = new Label("", TextStyles.Bar) { Size = new(244f, 34f) }.FromTop(WAVE_BAR_X, 27f));
        return waveBoard;
    }

    private Node LayOutBossTimer()
    {
        panelBossTimer = Placing.Decor("screens/hud#board-timer").FromTop(410f, 270f);
        // Bar and clock are children of the board, so hiding panelBossTimer hides the whole timer.
        panelBossTimer.Add(
            barBossTimer = new Bar(Palette.TimeBar) { Size = new(240f, 17f) }.FromTop(164f, 20f),
            new Image("screens/hud#clock") { Scale = new(0.72f), HitTarget = false }.FromTop(20f, 18f));
        return panelBossTimer;
    }

    private static GameButton BossButton(Color face)
    {
        var button = new GameButton(Drawn.Button(face), 160f, 76f, TextStyles.Price with { FontSize = 26f, Outline = Palette.Outline(face) });
        // Relies on the button having a label, which it is given a text style for; wrapping lets
        // longer translations take two lines.
        button.text!.Wraps = true;
        return button;
    }

    private Node LayOutStageSkip()
    {
        // Left of the items' clocks, also when it has grown.
        parentStageSkip = new Node("StageSkip").FromTop(325f, 420f);
        textsStageSkip = new Label[4];
        TextStyle style = TextStyles.Critical with { FontSize = 40f };
        // Runs backwards so that label 0 is added last and lies on top. It alone keeps the
        // outline, and the three behind it go without. All four start at alpha 0 and stay unseen
        // until something raises it.
        for (int i = textsStageSkip.Length - 1; i >= 0; i--)
            parentStageSkip.Add(textsStageSkip[i] = new Label("", i == 0 ? style : style with { Outline = null }) { Size = new(390f, 80f), Alpha = 0f });
        return parentStageSkip;
    }

    /// <summary>
    /// Not a hit target, so the plate doesn't take taps meant for what lies behind it.
    /// </summary>
    private static Node IdleGainPlate() => new Image("screens/widgets#sign-wood") { Size = new(184f, 46f), HitTarget = false };
}
