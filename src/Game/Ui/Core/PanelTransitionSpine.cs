using Engine.Widgets;

namespace Ui;

/// <summary>The curtain between the hub and the battle; the screen changes behind it.</summary>
public class PanelTransitionSpine : VhoBehaviour
{
    public const float DUR_CLOSE = 0.333f, DUR_STAY = 0.2f, DUR_OPEN = 0.833f;

    // The screen behind the loading picture needs a moment more.
    private const float OPENS_AT_FIRST = 1.833f;

    public Figure spineAnim;
    public float time;

    /// <summary>The screen is covered now; whoever acts on it clears it.</summary>
    public bool callTransitionEventNow;

    public bool willCallTransitionEvent;
    public UiState uiStateToTransitionTo;

    private bool firstBoot = true;
    private bool shouldOpen;

    public PanelTransitionSpine()
    {
        Node.Add(spineAnim = new Figure("Curtain") { Active = false });
        spineAnim.Completed += OnAnimationCompleted;
    }

    private float OpensAt => firstBoot ? OPENS_AT_FIRST : DUR_OPEN + DUR_STAY;

    public override void Register()
    {
        AddToUpdates();
        AddToInits();
    }

    public override void Init()
    {
        uiStateToTransitionTo = UiState.NONE;
        callTransitionEventNow = willCallTransitionEvent = shouldOpen = false;
        time = DUR_CLOSE;
    }

    public void StartAnim(UiState uiStateToTransitionTo)
    {
        this.uiStateToTransitionTo = uiStateToTransitionTo;
        UiManager.AddUiSound(SoundArchieve.inst.uiTransitionAppear);
        if (UiManager.DEBUGDontShowTransitionInEditor)
        {
            callTransitionEventNow = true;
            return;
        }
        time = 0f;
        // A second tap on the same button must not begin anew.
        spineAnim.Active = Node.HitTarget = true;
        spineAnim.Play("close");
        shouldOpen = true;
        willCallTransitionEvent = true;
    }

    public override void VhoUpdate(float dt)
    {
        if (time > OPENS_AT_FIRST + DUR_CLOSE)
            return;
        time += dt;
        if (willCallTransitionEvent && time >= DUR_OPEN)
        {
            callTransitionEventNow = true;
            willCallTransitionEvent = false;
        }
        if (time >= OpensAt && shouldOpen)
        {
            shouldOpen = false;
            spineAnim.Play("open");
            UiManager.sounds.Add(new SoundEventCancelAll());
            UiManager.AddUiSound(SoundArchieve.inst.uiTransitionDisappear);
        }
        if (time >= OpensAt + DUR_CLOSE)
        {
            spineAnim.Active = Node.HitTarget = false;
            firstBoot = false;
        }
    }

    private void OnAnimationCompleted(string name)
    {
        if (name == "close")
            spineAnim.Play("idle", loop: true);
    }

    public bool IsPlaying() => time < GetTotalTime();

    public float GetAnimRatioClose() => time / GetTotalTime();

    public float GetTotalTime() => DUR_CLOSE + DUR_STAY + DUR_OPEN;
}
