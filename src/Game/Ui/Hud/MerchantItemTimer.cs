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

    public void SetItemType(Type itemType) { }

    public void SetTime(float time) { }

    public void SetTime(float time, float timeMax) { }

    public void FadeInAnim() { }

    public void FadeOutAnim() { }

    public bool IsFadingOut() => false;

    public bool IsStillActive() => false;
}
