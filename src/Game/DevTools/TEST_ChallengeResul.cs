/*
 * Builds a paper panel with a title and plays its opening and closing on demand. Step looks at
 * show and hide each time it runs, clears the one that is set and starts the matching Sequence.
 * ResetToStart puts the panel's scale and height and the roll's width back to their starting
 * values without animation.
 */
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>Tries how a result opens and closes: the panel grows while a paper rolls out and its head pops in.</summary>
public class TEST_ChallengeResul : Behaviour, IFrameStep
{
    private const float AMPLITUDE = 1.7f;
    private const float PERIOD = 0.4f;

    public readonly Node paperRollRect;
    public readonly Label headerText;
    public float startHeight = 60f, endHeight = 760f;
    public float paperRollStartWidth = 150f, paperRollEndWidth = 422f;

    /// <summary>Set one to see it; it is cleared again.</summary>
    public bool hide, show;

    public TEST_ChallengeResul()
    {
        var panel = new Image("screens/widgets#panel-paper") { Size = new(600f, startHeight), Anchor = Anchor.Top, Pivot = new(0.5f, 1f) };
        // Makes the panel the Node of this behaviour, so that Node.Scale and Node.Height below act
        // on it.
        panel.Behaviours.Add(this);
        panel.Add(
            paperRollRect = new Image("screens/widgets#ribbon-title") { Anchor = Anchor.Top, Size = new(paperRollStartWidth, 84f), HitTarget = false },
            headerText = new Label("Result", TextStyles.Title) { Anchor = Anchor.Top, Y = 4f });
    }

    public void Step(float dt)
    {
        if (show)
        {
            // Cleared first, or each later Step would start the animation again.
            show = false;
            ShowAnimation();
        }
        if (hide)
        {
            hide = false;
            HideAnimation();
        }
    }

    public void ResetToStart()
    {
        Node.Scale = Vector3.Zero;
        Node.Height = startHeight;
        paperRollRect.Width = paperRollStartWidth;
    }

    /// <summary>
    /// The movements overlap: the scale runs from 0 to 0.2 s, roll and header from 0.1 to 0.6, and
    /// the height from 0.15 to 0.45.
    /// </summary>
    private void ShowAnimation() => new Sequence()
        .Append(Node.ScaleTo(1f, 0.2f).Ease(Ease.OutQuint))
        .Insert(0.1f, WidthTo(paperRollEndWidth, 0.5f).Ease(Ease.OutElastic, AMPLITUDE, PERIOD))
        .Insert(0.1f, headerText.ScaleTo(1f, 0.5f).Ease(Ease.OutElastic, AMPLITUDE, PERIOD))
        .Insert(0.15f, HeightTo(endHeight, 0.3f).Ease(Ease.OutBack))
        .Start();

    /// <summary>
    /// The height shrinks until 0.2 s, then roll and header until 0.4; the panel's own scale starts
    /// at 0.3, before they are done, and ends at 0.5.
    /// </summary>
    private void HideAnimation() => new Sequence()
        .Append(HeightTo(startHeight, 0.2f))
        .Append(WidthTo(paperRollStartWidth, 0.2f))
        .Join(headerText.ScaleTo(0f, 0.2f))
        .Insert(0.3f, Node.ScaleTo(0f, 0.2f))
        .Start();

    private EasedTween WidthTo(float width, float dur) => Tweens.To(() => paperRollRect.Width, v => paperRollRect.Width = v, width, dur).For(paperRollRect);

    private EasedTween HeightTo(float height, float dur) => Tweens.To(() => Node.Height, v => Node.Height = v, height, dur).For(Node);
}
