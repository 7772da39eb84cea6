using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;

namespace Ui;

// How a lesson speaks and points. Whatever it wants to be seen, it says anew in every frame.
public static partial class TutorialManager
{
    public const float TutorialPanelPositionWhenCharAtRight = -19f;
    public const float TutorialPanelBgWidthWhenCharAtRight = 630f;
    public const float TutorialPanelBgPosWhenCharAtRight = -45f;
    public const float TutorialPanelTextWidthWhenCharAtRight = 420f;

    private const float charPerSec = 60f;
    private const float ARROW_ABOVE = 0.35f;
    private const float ARROW_BELOW = 0.25f;
    private const float ARROW_SWING = 0.1f;
    private const float ARROW_LAG = 0.4f;

    /// <summary>From a tab's symbol to where the arrow touches the tab at the end of its swing.</summary>
    private const float ARROW_ON_TAB = -0.13f;

    // The bubble's middle, from the upper or the lower edge: over the boards or over the ring's console.
    private const float ABOVE_FIGHT = 232f;
    private const float BELOW_FIGHT = 296f;
    private const float SMALL_SPEAKER = 0.72f;
    private const float TEXT_BESIDE_SMALL_SPEAKER = 500f;

    /// <summary>Seconds after which words do not come back to whoever goes on without an "Okay".</summary>
    private const float TIME_TO_READ = 5f;

    public static readonly Vector2 DefaultTextPosition = new(23f, 2f);
    public static readonly Vector2 TextPositionWhenCharAtRight = new(-76f, 2f);
    public static readonly Vector2 DefaultCharacterPosition = new(-321f, 47.44f);
    public static readonly Vector2 SpriteTutoCharRightPosition = new(270.7f, 62.7f);
    private static readonly Vector2 smallSpeakerPosition = new(-342f, 22f);

    // What the lesson of this frame asks for.
    private static bool ptActive = true, ptOkayActive;
    private static Picture spriteTutoChar;
    private static Vector2 spriteTutoCharPosition;

    private static Shown<(string Text, int Typed)> shownText;

    // The last words, and for how long they stood there with an "Okay".
    private static string told = "";
    private static float toldFor;

    public static void PressedOkay() => pressedOkay = true;

    public static void SetText(PanelTutorial pt, string text) => SetText(pt, text, DefaultTextPosition);

    /// <summary>Types the text out. What is still to come already has its place, so lines do not jump.</summary>
    public static void SetText(PanelTutorial pt, string text, Vector2 position)
    {
        pt.text.At = position;
        pt.messageParent.TakesInput = true;
        if (text != told)
            (told, toldFor) = (text, 0f);
        int typed = timeCounter > text.Length / charPerSec ? text.Length : (int)MathF.Round(timeCounter * charPerSec);
        if (typed >= text.Length)
            pt.text.Text = text;
        else if (shownText.Changes((text, typed)))
            pt.text.Text = $"{text.AsSpan(0, typed)}<color=#00000000>{text.AsSpan(typed)}</color>";
    }

    public static void SetArrow(PanelTutorial pt, Node button, bool isUp, bool isBlackCurtain, float yOffset = 0f, bool horizontalAxis = false) =>
        SetArrow(pt, [button], isUp, isBlackCurtain, yOffset, horizontalAxis);

    /// <summary>Points at the first of the buttons: from above or below, or from the side.</summary>
    public static void SetArrow(PanelTutorial pt, ReadOnlySpan<Node> buttons, bool isUp, bool isBlackCurtain, float yOffset = 0f, bool horizontalAxis = false, float xOffset = 0f)
    {
        float swing = Easing.SineEaseInOut(Triangle(timeCounter), 0f, 1f, 1f);
        float squash = 0.5f - Easing.CubicEaseInOut(Triangle(timeCounter + ARROW_LAG), 0f, 1f, 1f);
        pt.imageArrow.Active = true;
        pt.imageArrow.Rotation = horizontalAxis ? 90f : 0f;
        pt.imageArrow.Scale = new Vector3(1f + squash / 5f, (isUp ? 1f : -1f) * (1f - squash / 8f), 1f);
        float distance = yOffset + (isUp ? ARROW_ABOVE + ARROW_SWING * swing : -ARROW_BELOW - ARROW_SWING * swing);
        Vector3 offset = horizontalAxis ? new Vector3(-distance, xOffset, 0f) : new Vector3(xOffset, distance, 0f);
        pt.imageArrow.Position = buttons[0].Position + offset;
        if (isBlackCurtain)
            MaskElements(buttons);
    }

    // Up and down again in two seconds.
    private static float Triangle(float time)
    {
        float phase = time % 2f;
        return phase > 1f ? 2f - phase : phase;
    }

    private static void Say(Engine.Sound.AudioClip clip) => UiManager.sounds.Add(new SoundEventUiVoiceSimple(clip, HeroIds.GREEN_MAN, 1f));

    private static bool IsOverFight => uiManager!.state == UiState.NONE && first > First.RING_CLAIMED;

    /// <summary>The speaker at the left, at a height. Over a fight he finds his place himself.</summary>
    private static void Tell(string key, float y = 0f)
    {
        if (!IsOverFight)
            pt.Move(y);
        SetText(pt, LM.Get(key));
    }

    // Nobody fights there, and what the arrow points at stays free.
    private static void StandBesideFight()
    {
        bool isSmall = ptActive && IsOverFight;
        pt.characterSize = isSmall ? SMALL_SPEAKER : 1f;
        pt.imageBlackCurtain.Color = isSmall ? PanelTutorial.curtainOverFight : PanelTutorial.curtain;
        if (!isSmall)
            return;
        spriteTutoCharPosition = smallSpeakerPosition;
        bool pointsUp = pt.imageArrow.Active && pt.imageArrow.Position.Y > pt.Node.Position.Y;
        float edge = pt.Node.Height / 2f;
        pt.Move(pointsUp ? BELOW_FIGHT - edge : edge - ABOVE_FIGHT, textWidth: TEXT_BESIDE_SMALL_SPEAKER);
    }

    /// <summary>The serpent at the right, at a height.</summary>
    private static void TellAtRight(string key, float y)
    {
        spriteTutoChar = pt.spriteTutoSerpent;
        spriteTutoCharPosition = SpriteTutoCharRightPosition;
        pt.Move(y, TutorialPanelPositionWhenCharAtRight, TutorialPanelBgWidthWhenCharAtRight, TutorialPanelBgPosWhenCharAtRight, TutorialPanelTextWidthWhenCharAtRight);
        SetText(pt, LM.Get(key), TextPositionWhenCharAtRight);
    }

    private static void TellWithOkay(string key, float y = 0f)
    {
        Tell(key, y);
        ptOkayActive = true;
    }

    /// <summary>These are the last words, and there was time for them.</summary>
    private static bool HadTimeFor(string key) => toldFor > TIME_TO_READ && told == LM.Get(key);

    /// <summary>Whoever leaves the page instead of pressing "Okay" has read it, too.</summary>
    private static bool IsReadOn(UiState page) => pressedOkay || (pt.isOkayActive && !isRunHushed && uiManager!.state != page);

    /// <summary>Points at the symbol of one of the five tabs. It is silent in the hub, which has none, over a milestone's scroll, and where nobody may leave: over openings and while a reward rains.</summary>
    private static void PointAtTab(int tab, bool isBlackCurtain = true)
    {
        ptActive = !uiManager!.IsInModeSetupMenus() && !uiManager.IsInUnclosableMenus() && !sim!.activeWorld.IsRaining();
        if (!ptActive)
            return;
        ButtonTabBar button = uiManager.tabBarButtons[tab];
        float symbol = button.imageSymbol.Position.Y - button.Node.Position.Y;
        SetArrow(pt, button.Node, isUp: true, isBlackCurtain, symbol + ARROW_ON_TAB);
    }
}
