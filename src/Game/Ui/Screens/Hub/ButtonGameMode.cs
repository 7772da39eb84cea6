using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A mode to play, with its progress, its bonuses or its lock.</summary>
public partial class ButtonGameMode : VhoBehaviour
{
    public enum State { NONE = 0, SELECTED = 1, LOCKED = 2 }

    private const string LOCKED = "idle";
    private const string OPENS = "open";

    public State state;

    /// <summary>How far the player is, shown below the name.</summary>
    public string goldString = "";

    public Label text;
    public Image image;
    public Label textGold;
    public GameButton gameButton, buttonInfo;
    public Color colorSelected, colorUnlocked, colorLocked;
    public Node lockedObject;
    public Figure spineAnimLock;
    public Scaler barUnlocks;
    public Label textBarUnlocks, textLock;
    public bool dontAutoEnableBar;
    public PanelGlobalBonus panelGlobalBonus;

    /// <summary>The lock stays, without its text, until somebody has explained it.</summary>
    public bool forceLockState;

    public bool unlockAnimationPlaying, unlockAnimationInSession, unlockAnimationCalled, unlockAnimationEventSet;

    /// <summary>Seconds until the lock opens.</summary>
    public float startAnimTimer = -1f;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => unlockAnimationEventSet = false;

    public void InitStrings() => panelGlobalBonus.InitStrings();

    public void Reset()
    {
        unlockAnimationCalled = false;
        startAnimTimer = -1f;
        spineAnimLock.Play(LOCKED, loop: true);
        state = State.LOCKED;
    }

    public void StartUnlockAnim(float startAnimDelay)
    {
        unlockAnimationPlaying = true;
        lockSign.Alpha = 0f;
        startAnimTimer = startAnimDelay;
    }

    private void AnimationState_Complete(string animation) => unlockAnimationPlaying = unlockAnimationInSession = false;

    private void HandleUnlockAnim()
    {
        lockedObject.Active = unlockAnimationInSession || forceLockState;
        if (forceLockState)
            lockSign.Alpha = 0f;
    }

    public bool IsInfoEnabled() => panelGlobalBonus.Node.Active;

    public void Enableinfo()
    {
        // Numbers may look different since it was open.
        panelGlobalBonus.InitStrings();
        panelGlobalBonus.Node.Active = true;
    }

    public void Disableinfo() => panelGlobalBonus.Node.Active = false;

    public override void VhoUpdate(float dt)
    {
        if (!unlockAnimationEventSet)
            WatchLock();
        if (startAnimTimer > 0f)
        {
            startAnimTimer -= dt;
            if (startAnimTimer <= 0f)
            {
                spineAnimLock.Play(OPENS);
                unlockAnimationInSession = unlockAnimationCalled = true;
            }
            state = State.LOCKED;
        }
        if (state == State.LOCKED)
            ShowLocked();
        else
            ShowOpen(state == State.SELECTED ? selectedFace : unlockedFace);
        scene.SetLight(state != State.LOCKED && !forceLockState, dt);
    }

    // Each lock breathes in its own time.
    private void WatchLock()
    {
        unlockAnimationEventSet = true;
        spineAnimLock.Completed += AnimationState_Complete;
        if (spineAnimLock.Playing == null)
            spineAnimLock.Play(LOCKED, loop: true);
        spineAnimLock.Time = spineAnimLock.Playing!.Duration * GameMath.GetRandomFloat(0f, 1f, GameMath.RandType.NoSeed);
    }

    private void ShowLocked()
    {
        textGold.Active = false;
        text.Y = ALONE_Y;
        image.Picture = lockedFace;
        lockedObject.Active = true;
        if (!unlockAnimationInSession && unlockAnimationCalled)
        {
            spineAnimLock.Play(LOCKED, loop: true);
            unlockAnimationCalled = false;
            lockSign.Alpha = 1f;
        }
        barUnlocks.Node.Active = false;
    }

    private void ShowOpen(Picture face)
    {
        textGold.Active = true;
        text.Y = NAME_Y;
        textGold.Text = goldString;
        image.Picture = face;
        HandleUnlockAnim();
        if (!dontAutoEnableBar)
            barUnlocks.Node.Active = true;
    }
}
