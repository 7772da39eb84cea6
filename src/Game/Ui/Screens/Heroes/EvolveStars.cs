using Engine.Drawing;
using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>A star for every evolution.</summary>
public class EvolveStars : VhoBehaviour
{
    private const int STARS = 6;

    public Image[] stars = new Image[STARS];
    public Picture starEmpty = Pictures.Get("screens/widgets#star-off"), starFull = Pictures.Get("screens/widgets#star-on");

    /// <summary>The star below the one that is on its way.</summary>
    public Image imageEmpty;

    public EvolveStars() : this(50f)
    {
    }

    public EvolveStars(float apart)
    {
        Node.Add(imageEmpty = new Image(starEmpty) { HitTarget = false, Active = false });
        for (int i = 0; i < STARS; i++)
            Node.Add(stars[i] = new Image(starEmpty) { HitTarget = false, X = (i - (STARS - 1) / 2f) * apart });
    }

    public void SetNumberOfStars(int numStars, int maxStars)
    {
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].Picture = i < numStars ? starFull : starEmpty;
            stars[i].Active = i < maxStars;
        }
    }

    public void SetNumberOfStarsAnimated(int numStars, int maxStars)
    {
        SetNumberOfStars(numStars, maxStars);
        if (GetNewest(numStars) is not { } star)
            return;
        ShowEmptyBelow(star);
        star.Scale = Vector3.Zero;
        star.ScaleTo(1f, 0.6f).Ease(Ease.OutElastic, 1.2f, 0.5f).OnComplete(() => imageEmpty.Active = false);
    }

    /// <summary>The newest star flies in from the left, grows, and slams into its place.</summary>
    public Sequence? SetNumberOfStarsAnimatedFancy(int numStars, int maxStars, Action onScreenShake)
    {
        SetNumberOfStars(numStars, maxStars);
        if (GetNewest(numStars) is not { } star)
            return null;
        ShowEmptyBelow(star);
        Vector2 end = star.At;
        star.Rotation = -10f;
        star.At = new Vector2(-400f, -20f);
        star.Scale = Vector3.Zero;
        return new Sequence()
            .Insert(0f, star.JumpTo(new Vector2(-50f, -120f), -150f, 1, 0.3f).Ease(Ease.OutQuad))
            .Insert(0f, star.ScaleTo(2f, 0.3f).Ease(Ease.OutSine))
            .Insert(0.3f, star.TurnTo(10f, 0.6f).Ease(Ease.OutSine))
            .Insert(0.3f, star.MoveXTo(-45f, 0.6f).Ease(Ease.Linear))
            .Insert(0.75f, star.MoveTo(end, 0.2f).Ease(Ease.InQuint))
            .Insert(0.75f, star.ScaleTo(1f, 0.2f).Ease(Ease.InQuint))
            .Insert(0.9f, star.TurnTo(0f, 0.05f).Ease(Ease.InQuint))
            .Call(0.95f, () =>
            {
                imageEmpty.Active = false;
                onScreenShake();
            })
            .Insert(0.95f, star.PunchScale(new Vector3(-0.2f), 0.5f, vibrato: 7, elasticity: 1f))
            .Start();
    }

    private Image? GetNewest(int numStars) => numStars > 0 && numStars <= stars.Length ? stars[numStars - 1] : null;

    private void ShowEmptyBelow(Image star)
    {
        imageEmpty.Active = true;
        imageEmpty.At = star.At;
    }
}
