using Engine.Widgets;

namespace Ui;

/// <summary>A gleam that crosses a card once.</summary>
public partial class ShineLightAnimator : VhoBehaviour
{
    public Image shineImage, maskImage;
    public float angle, thicknes, travelDistance;
    public Vector2 startPosition;
}
