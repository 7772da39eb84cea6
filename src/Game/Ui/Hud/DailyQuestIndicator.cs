using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>How far today's quest is, in the beam at the top; it pops whenever there is progress.</summary>
public class DailyQuestIndicator : Behaviour
{
    public GameButton button;
    public Image dailyIcon, dailyFill, dailyFillWhite;
    public Label textProgress;
    public Node checkMark;
    public int lastProgress;
    public float buttonAnimSize;
    public Sequence? tween;

    public DailyQuestIndicator()
    {
        button = new GameButton("screens/widgets#panel-top-plate");
        button.raycastTarget.Size = new Vector2(176f, 60f);
        button.raycastTarget.Behaviours.Add(this);
        dailyFill = new Image("screens/hud#quest-fill") { Fill = Fill.FromLeft, HitTarget = false };
        dailyFillWhite = new Image("screens/hud#quest-fill-white") { Fill = Fill.FromLeft, HitTarget = false, Color = Color.White.WithAlpha(0f) };
        button.raycastTarget.Add(
            Placing.Decor("screens/hud#quest-trough").FromTop(62f, 28f),
            dailyFill.FromTop(62f, 28f),
            dailyFillWhite.FromTop(62f, 28f),
            textProgress = new Label("", TextStyles.Bar with { FontSize = 20f }) { Size = new(94f, 26f) }.FromTop(62f, 28f),
            dailyIcon = Placing.Decor("screens/hud#quest-scroll").FromTop(148f, 28f),
            checkMark = Placing.Decor("screens/hud#quest-tick").FromTop(148f, 28f));
    }

    public void PopAnim()
    {
        if (tween is { IsPlaying: true })
        {
            tween.Restart();
            return;
        }
        buttonAnimSize = button.deltaScaleOnDown;
        button.deltaScaleOnDown = 0f;
        dailyFillWhite.FillAmount = dailyFill.FillAmount - 0.01f;
        dailyFillWhite.Color = Color.White;
        tween = new Sequence()
            .Append(Node.PunchScale(new Vector3(0.1f, 0.2f, 0.1f), 0.2f, vibrato: 10, elasticity: 1f))
            .Join(Tweens.To(() => dailyFillWhite.FillAmount, v => dailyFillWhite.FillAmount = v, dailyFill.FillAmount + 0.02f, 0.1f).Ease(Ease.OutQuad))
            .Insert(0.2f, Tweens.To(() => dailyFillWhite.Color.A, v => dailyFillWhite.Color = Color.White.WithAlpha(v), 0f, 0.05f))
            .OnComplete(() => button.deltaScaleOnDown = buttonAnimSize)
            .Start();
    }
}
