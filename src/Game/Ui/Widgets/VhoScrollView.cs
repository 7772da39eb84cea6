using Engine.Widgets;

namespace Ui;

/// <summary>Lets a scroll view come to rest instead of creeping.</summary>
public class VhoScrollView : VhoBehaviour
{
    private const float SLOWEST = 10f;

    public ScrollView scrollRect;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => scrollRect = Node.Get<ScrollView>()!;

    public override void VhoUpdate(float dt)
    {
        if (MathF.Abs(scrollRect.Velocity.X) + MathF.Abs(scrollRect.Velocity.Y) < SLOWEST)
            scrollRect.Velocity = Vector2.Zero;
    }
}
