using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>How long an item or a power-up still works.</summary>
public partial class MerchantItemTimer : VhoBehaviour
{
    public Image image;
    public Node rectMask;
    public Image? imageAnimatedCircle;
    public Image imageIcon;
    public Label text;
    public bool fadingOut;
    public float animTimer, animPeriod = 0.4f;
    public float bgDeltaX;
    public Type? itemType;

    private Shown<int> shownSeconds;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        fadingOut = true;
        animTimer = animPeriod;
    }

    public override void VhoUpdate(float dt)
    {
        float shown = 1f;
        if (animTimer < animPeriod)
        {
            animTimer += dt;
            shown = MathF.Min(1f, animTimer / animPeriod);
            if (fadingOut)
                shown = 1f - shown;
        }
        text.Alpha = imageIcon.Alpha = shown;
        image.At = new Vector2(bgDeltaX + (1f - shown) * image.Width, 0f);
    }

    public void SetTime(float time)
    {
        time = MathF.Max(0f, time);
        if (shownSeconds.Changes((int)MathF.Floor(time)))
            text.Text = GameMath.GetTimeString(time);
    }

    public void SetTime(float time, float timeMax)
    {
        if (imageAnimatedCircle != null)
            imageAnimatedCircle.FillAmount = time / timeMax;
        SetTime(time);
    }

    public void FadeInAnim()
    {
        if (!fadingOut)
            return;
        fadingOut = false;
        animTimer = 0f;
    }

    public void FadeOutAnim()
    {
        if (fadingOut)
            return;
        fadingOut = true;
        animTimer = 0f;
    }

    public bool IsFadingOut() => fadingOut && animTimer < animPeriod;

    public bool IsStillActive() => !fadingOut || animTimer < animPeriod;
}
