using Engine.Host;
using Engine.Scene;

namespace Ui;

/// <summary>Stripes of light that run over what they lie on, also while the game is paused. No screen has it.</summary>
public class ShineAnimation : VhoBehaviour
{
    private const double PERIOD = 0.4;
    private const float APART = 130f;
    private const int STRIPES_BEFORE = 4;

    public List<Node> children = [];

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => children = [.. Node.Children];

    public override void VhoUpdate(float dt)
    {
        float share = (float)(Clock.UnscaledTime % PERIOD / PERIOD);
        for (int i = 0; i < children.Count; i++)
        {
            float a = APART * (share + i - STRIPES_BEFORE);
            children[i].At = new Vector2(-a, a);
        }
    }
}
