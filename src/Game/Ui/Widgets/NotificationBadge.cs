using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>A red spot that tells how much waits behind a button. It pops in, bumps when the number changes, and pops out.</summary>
public class NotificationBadge : VhoBehaviour
{
    public const float AnimPeriod = 0.7f;
    private const float BUMP = 0.2f;

    public Vector3 maxScale = Vector3.One;
    public Label text;

    private int _numNotifications;
    private float scaleFirst, scaleGoal, animTimer = AnimPeriod, animPeriod = AnimPeriod;

    public NotificationBadge()
    {
        var spot = new Image("screens/widgets#badge-count") { HitTarget = false };
        spot.Behaviours.Add(this);
        spot.Add(text = new Label("", TextStyles.Tab with { Color = Engine.Drawing.Color.White }) { At = new(0f, 1f) });
    }

    public int numNotifications
    {
        get => _numNotifications;
        set
        {
            if (value == _numNotifications)
                return;
            int before = _numNotifications;
            _numNotifications = value;
            text.Text = value.ToString();
            // Nobody needs to read the 0 of a badge that leaves.
            text.Active = value > 0;
            if (value > 0 && before <= 0)
                BeginAnim(1f, false);
            if (value > 0)
                BeginAnim(1f, true);
            else if (before > 0)
                BeginAnim(0f, false);
        }
    }

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => ResetScale();

    /// <summary>Gone at once.</summary>
    public void ResetScale()
    {
        Node.Scale = Vector3.Zero;
        scaleGoal = 0f;
        animTimer = animPeriod = AnimPeriod;
    }

    public override void VhoUpdate(float dt)
    {
        if (animTimer > animPeriod + dt)
        {
            Node.Scale = maxScale * scaleGoal;
            return;
        }
        animTimer += dt;
        Node.Scale = maxScale * GetFactor();
    }

    private float GetFactor()
    {
        if (scaleFirst == scaleGoal)
        {
            float half = animPeriod / 2f;
            return Easing.SineEaseOut(animTimer > half ? animPeriod - animTimer : animTimer, scaleGoal, BUMP, half);
        }
        return scaleFirst > scaleGoal
            ? Easing.SineEaseIn(animTimer, scaleFirst, scaleGoal - scaleFirst, animPeriod)
            : Easing.BounceEaseOut(animTimer, scaleFirst, scaleGoal - scaleFirst, animPeriod);
    }

    private void BeginAnim(float goal, bool jump)
    {
        scaleFirst = maxScale.X == 0f ? 0f : Node.Scale.X / maxScale.X;
        scaleGoal = goal;
        if (jump)
        {
            if (animTimer < animPeriod)
                return;
            animPeriod = AnimPeriod / 2f;
        }
        else
        {
            animPeriod = goal < scaleFirst ? AnimPeriod / 2f : AnimPeriod;
        }
        animTimer = 0f;
    }
}
