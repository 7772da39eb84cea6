using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The page of the sealed book: it falls into a hot pan, and further rifts escape from it.
public partial class PanelRiftSelect
{
    private const float FADES_FOR = 0.2f;
    private const float BOOK_RAISED = 240f;

    public Node mainCanvasGroup, discoverCanvasGroup, warningCanvasGroup, bookRect, fireAnimation1, fireAnimation2;
    public Label riftDiscover, riftDiscoverCost, riftDiscoverBonuses;

    /// <summary>The page of the book is open, or still fades.</summary>
    public bool isOnDiscoverMode;

    /// <summary>The celebration shows its own values, and nothing interrupts it.</summary>
    public bool isAnimatingLevelUp;

    /// <summary>Both pages can be seen for a moment, in which a second tap would mean neither.</summary>
    public bool IsTurningPage => mainCanvasGroup.Active && discoverCanvasGroup.Active;

    private Sequence? fade, celebration;

    /// <summary>Begins with the list, whatever was shown last.</summary>
    public void ShowList()
    {
        fade?.Kill();
        celebration?.Kill();
        isOnDiscoverMode = isAnimatingLevelUp = false;
        targetIndexToFocus = -1;
        discoverCanvasGroup.Active = fireAnimation1.Active = fireAnimation2.Active = false;
        mainCanvasGroup.Active = buttonClose.Node.Active = true;
        mainCanvasGroup.Alpha = 1f;
        rewardText.Scale = rewardBonusText.Scale = Vector3.One;
        SetTitles("UI_SELECT_RIFT", "UI_DISCOVER");
    }

    public void OpenDiscover()
    {
        foreach (Node text in (Node[])[bonusesPaper, riftDiscover, warningCanvasGroup])
        {
            text.Alpha = 1f;
            text.Scale = Vector3.One;
        }
        pan.Alpha = panFront.Alpha = 0f;
        bookRect.Y = halo.Y = BOOK_RAISED;
        isOnDiscoverMode = true;
        SetTitles("UI_DISCOVER", "UI_PRESTIGE_LETS_GO");
        Fade(mainCanvasGroup, discoverCanvasGroup, 0f);
    }

    public void CloseDiscover()
    {
        SetTitles("UI_SELECT_RIFT", "UI_DISCOVER");
        Fade(discoverCanvasGroup, mainCanvasGroup, DISCOVER_X).OnComplete(() => isOnDiscoverMode = fireAnimation1.Active = fireAnimation2.Active = false);
    }

    public void DoLevelUp(Simulator sim)
    {
        const float DROPS_AT = 0.4f, DROPS_FOR = 0.3f, BURNS_AT = 1f, CLOSES_AT = 2.9f;
        isAnimatingLevelUp = true;
        buttonClose.Node.Active = false;
        celebration = new Sequence()
            .Insert(0f, BlowAway(bonusesPaper))
            .Insert(FADES_FOR, BlowAway(warningCanvasGroup))
            .Insert(FADES_FOR, pan.FadeTo(1f, FADES_FOR))
            .Insert(FADES_FOR, panFront.FadeTo(1f, FADES_FOR))
            .Insert(DROPS_AT, bookRect.MoveYTo(0f, DROPS_FOR).Ease(Ease.InOutQuad))
            .Insert(DROPS_AT, halo.MoveYTo(0f, DROPS_FOR).Ease(Ease.InOutQuad))
            .Insert(DROPS_AT, ThereAndBack(bookRect, 0.95f, DROPS_FOR))
            .Insert(DROPS_AT, BlowAway(riftDiscover))
            .Insert(BURNS_AT, DoFlame())
            .Call(CLOSES_AT, () =>
            {
                CloseDiscover();
                hardUpdate = true;
                targetIndexToFocus = sim.GetLastUnlockedRiftChallengeIndex();
                buttonClose.Node.Active = true;
            })
            .Insert(CLOSES_AT, DoTextsAnimUp(sim));
        celebration.OnComplete(() => isAnimatingLevelUp = false);
        celebration.Start();
    }

    private Sequence DoFlame()
    {
        const float GROWS_FOR = 0.4f, BURNS_FOR = 1.5f;
        fireAnimation1.Scale = fireAnimation2.Scale = Vector3.Zero;
        return new Sequence()
            .Call(() => fireAnimation1.Active = fireAnimation2.Active = true)
            .Append(fireAnimation1.ScaleTo(1f, GROWS_FOR).Ease(Ease.OutBack))
            .Join(fireAnimation2.ScaleTo(1f, GROWS_FOR).Ease(Ease.OutBack))
            .Wait(BURNS_FOR);
    }

    /// <summary>Counts the quest up from this group's values to those of the next.</summary>
    private Sequence DoTextsAnimUp(Simulator sim)
    {
        const float COUNTS_FOR = 0.5f, JUMPS_TO = 1.3f;
        int next = sim.riftDiscoveryIndex + 1;
        double collected = sim.riftQuestDustCollected;
        return new Sequence()
            .Append(Count(sim.GetRiftQuestDustRequired(), sim.GetRiftQuestDustRequired(next), COUNTS_FOR, required => riftScoreProgresBar.SetSlider(collected, required, false)))
            .Append(Count(sim.GetCurrentRiftQuestStandardReward(), sim.GetRiftQuestStandardReward(next), COUNTS_FOR, reward => rewardText.Text = GameMath.GetDoubleString(reward)))
            .Join(ThereAndBack(rewardText, JUMPS_TO, COUNTS_FOR))
            .Append(Count(sim.GetCurrentRiftQuestRestReward(), sim.GetRiftQuestRestReward(next), COUNTS_FOR, reward => rewardBonusText.Text = "+" + GameMath.GetDoubleString(reward)))
            .Join(ThereAndBack(rewardBonusText, JUMPS_TO, COUNTS_FOR));
    }

    private static Tween Count(double from, double to, float duration, Action<double> show)
    {
        double value = from;
        return Tweens.To(() => value, next => show(value = next), to, duration);
    }

    private static Sequence BlowAway(Node text) => new Sequence().Append(text.FadeTo(0f, FADES_FOR)).Join(text.ScaleTo(1.2f, FADES_FOR));

    private static Sequence ThereAndBack(Node node, float factor, float duration) => new Sequence()
        .Append(node.ScaleTo(node.Scale * factor, duration / 2f).Ease(Ease.OutSine))
        .Append(node.ScaleTo(node.Scale, duration / 2f).Ease(Ease.InSine));

    private void SetTitles(string header, string button)
    {
        headerText.Text = LM.Get(header);
        buttonDiscover.text!.Text = LM.Get(button);
    }

    /// <summary>From one page to the other; the button that both share glides along.</summary>
    private Sequence Fade(Node from, Node to, float buttonX)
    {
        fade?.Kill();
        to.Active = true;
        fade = new Sequence()
            .Append(from.FadeTo(0f, FADES_FOR))
            .Join(to.FadeTo(1f, FADES_FOR))
            .Join(buttonDiscover.Node.MoveXTo(buttonX, FADES_FOR).Ease(Ease.InOutSine))
            .Call(() => from.Active = false);
        return fade.Start();
    }
}
