using Engine.Drawing;
using Engine.Motion;
using Engine.Particles;
using Engine.Widgets;

namespace Ui;

/// <summary>
/// A charm pack bursts open. Three taps throw its copies onto a card, then the card turns over. It shows what was drawn
/// before; the model adds the same.
/// </summary>
public partial class PanelCharmPackOpening : VhoBehaviour
{
    public enum State { OPENING = 0, IDLE = 1, COUNTING = 2, SHOWING = 3, DONE = 4 }

    private const float FAST = 3f;
    private const float SHAKE_SOUND_PERIOD = 4f;
    private const int CONFETTI = 60;

    public CharmDuplicate charmDupplicateToOpen = new();

    /// <summary>The charm's copies as the reveal counts them, from before the pack to after it.</summary>
    public int oldDupplicateCount;

    public int targetDupplicateCount;

    /// <summary>What the charm's next level takes.</summary>
    public int neededCount;

    public CharmOptionCard charmOptionCard;
    public Figure packSpineSkeleton, packParticleSpineSkeleton;
    public Label duplicateCounterText;
    public GameButton skipButton;
    public State state;
    public bool isCardBackActive = true;
    public int consumedDupplicateToCount;

    /// <summary>How many of the pack's draws have been thrown.</summary>
    public int phase;

    public Sequence? currentSeq;
    public float tweenSpeed = 1f;
    public float currentIdleTime;

    private readonly ParticleSystem confetti;
    private double time;

    public override void Register() => AddToUpdates();

    public void InitStrings() => charmOptionCard.charmCard.InitStrings();

    /// <summary>Makes ready for another pack.</summary>
    public void SetHidden()
    {
        charmOptionCard.Fold();
        charmOptionCard.Node.Active = false;
        charmOptionCard.Node.At = faceDownAt;
        charmOptionCard.charmCard.levelProgresBarParent.Y = CharmCard.BAR_HIDDEN;
        charmOptionCard.copyCounterParent.Active = false;
        charmOptionCard.copyCounterParent.Width = 52f;
        charmOptionCard.copyCounterText.Text = "x" + charmDupplicateToOpen.count;
        packParticleSpineSkeleton.Active = false;
        duplicateCounterText.Active = false;
        duplicateCounterText.Alpha = 0f;
        confetti.Clear();
        // The first card unlocks the charm, but all of them stay as copies.
        targetDupplicateCount = oldDupplicateCount + charmDupplicateToOpen.count;
        consumedDupplicateToCount = 0;
        phase = 0;
        isCardBackActive = true;
    }

    public void DoPackOpen(CharmType charmType)
    {
        state = State.OPENING;
        string skin = charmType switch
        {
            CharmType.Attack => "gold",
            CharmType.Defense => "blue",
            CharmType.Utility => "green",
            _ => throw new NotImplementedException(),
        };
        packSpineSkeleton.Rig!.SetSkin(skin);
        packParticleSpineSkeleton.Rig!.SetSkin(skin);
        confetti.Palette = [CharmCardInfo.GetColors(charmType).Plate, CharmCardInfo.GetColors(charmType).Bolt, Color.FromHex("FFC531"), Color.White];
        PlayPack("opening", "shake");
        currentSeq = new Sequence().Wait(packSpineSkeleton.Playing!.Duration).Call(BeginToWait);
        currentSeq.Start();
        UiManager.AddUiSound(SoundArchieve.inst.uiCharmPackOpening);
    }

    public override void VhoUpdate(float dt)
    {
        charmOptionCard.Sway(time += dt, 0);
        if (state == State.IDLE)
        {
            if (currentIdleTime == 0f)
                UiManager.AddUiSound(SoundArchieve.inst.uiCharmPackShake);
            currentIdleTime += dt;
            if (currentIdleTime > SHAKE_SOUND_PERIOD)
                currentIdleTime = 0f;
            tweenSpeed = 1f;
        }
        else
        {
            tweenSpeed = MathF.Max(1f, tweenSpeed - dt);
        }
        currentSeq?.TimeScale = tweenSpeed;
        packSpineSkeleton.TimeScale = tweenSpeed;
    }

    /// <summary>A tap: the next draw, the card, or more speed.</summary>
    public void DoStep()
    {
        if (state is State.OPENING or State.COUNTING or State.SHOWING)
            tweenSpeed = FAST;
        else if (state == State.IDLE && phase < CharmDuplicate.DupePhaseCount)
            ThrowCopies();
        else if (state == State.IDLE)
            Reveal();
    }

    private void BeginToWait()
    {
        currentIdleTime = 0f;
        state = State.IDLE;
    }

    private void PlayPack(string once, string then)
    {
        packSpineSkeleton.Play(once);
        packSpineSkeleton.Queue(then, loop: true);
    }

    private void ThrowCopies()
    {
        state = State.COUNTING;
        int target = consumedDupplicateToCount + charmDupplicateToOpen.counts[phase++];
        bool isLast = phase == CharmDuplicate.DupePhaseCount;
        PlayPack(isLast ? "last_cards" : "cards", isLast ? "idle_empty" : "shake");
        duplicateCounterText.Active = true;
        SetCounterText();
        currentSeq = new Sequence()
            .Append(duplicateCounterText.FadeTo(1f, 0.4f))
            .Call(() => charmOptionCard.Node.Active = true)
            .Append(Tweens.To(() => consumedDupplicateToCount, SetCount, target, 0.3f))
            .Append(duplicateCounterText.PunchScale(new Vector3(0.3f), 0.4f, vibrato: 3))
            .OnComplete(EndCounting);
        currentSeq.Start();
        UiManager.AddUiSound(SoundArchieve.inst.uiCharmPackDrop);
    }

    private void EndCounting()
    {
        BeginToWait();
        if (phase == CharmDuplicate.DupePhaseCount)
            DoStep();
    }

    private void SetCount(int count)
    {
        if (consumedDupplicateToCount == count)
            return;
        consumedDupplicateToCount = count;
        SetCounterText();
    }

    private void SetCounterText() => duplicateCounterText.Text = "x" + consumedDupplicateToCount;

    private void Reveal()
    {
        CharmCard card = charmOptionCard.charmCard;
        Image counter = charmOptionCard.copyCounterParent;
        state = State.SHOWING;
        currentSeq = new Sequence()
            .Insert(0f, card.TurnOver(90f, 0.2f))
            .Insert(0f, duplicateCounterText.FadeTo(0f, 0.2f))
            .Call(0.2f, ShowFace)
            .Insert(0.2f, card.TurnOver(0f, 0.2f))
            .Call(0.4f, () => charmOptionCard.charmCardInfo.Node.Active = true)
            .Insert(0.4f, charmOptionCard.Node.SizeTo(new Vector2(CharmOptionCard.UNFOLDED, CharmOptionCard.HEIGHT), 0.4f).Ease(Ease.InOutQuad))
            .Insert(0.4f, charmOptionCard.Node.MoveXTo(UNFOLDED_X, 0.4f).Ease(Ease.InOutQuad))
            .Call(0.8f, () => card.levelProgresBarParent.Active = true)
            .Insert(0.8f, card.levelProgresBarParent.MoveYTo(CharmCard.BAR_SHOWN, 0.2f).Ease(Ease.OutQuint))
            .Call(1f, () => counter.Active = true)
            .Insert(1f, counter.SizeTo(new Vector2(220f, 65f), 0.2f).Ease(Ease.OutBack))
            .Insert(1.3f, Tweens.To(() => oldDupplicateCount, count => oldDupplicateCount = count, targetDupplicateCount, 0.4f))
            .OnComplete(() => state = State.DONE);
        currentSeq.Start();
        UiManager.AddUiSound(SoundArchieve.inst.uiLootpackItem, 2);
    }

    private void ShowFace()
    {
        CharmCard card = charmOptionCard.charmCard;
        isCardBackActive = card.onlyCardBack = false;
        card.charmIcon.Active = card.levelParent.Active = true;
        card.newLabelParent.Active = charmDupplicateToOpen.charmData.isNew;
        packParticleSpineSkeleton.Position = card.Node.Position;
        packParticleSpineSkeleton.Active = true;
        packParticleSpineSkeleton.Play("animation");
        confetti.Emit(CONFETTI);
    }
}
