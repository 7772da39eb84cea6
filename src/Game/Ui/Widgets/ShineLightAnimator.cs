using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>A gleam that crosses a card once.</summary>
public class ShineLightAnimator : VhoBehaviour
{
    private const float DURATION = 0.4f;

    public Image shineImage;
    public Image? maskImage;
    public float angle, thicknes, travelDistance;
    public Vector2 startPosition;

    public Tween DoShine()
    {
        Node.Active = true;
        shineImage.At = startPosition;
        shineImage.Rotation = angle;
        float radians = angle * MathF.PI / 180f;
        var up = new Vector2(-MathF.Sin(radians), MathF.Cos(radians));
        return shineImage.MoveTo(-travelDistance * up, DURATION).Ease(Ease.InOutCubic).OnComplete(() => Node.Active = false);
    }
}
