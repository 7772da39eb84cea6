using Engine.Scene;

namespace Ui;

/// <summary>Makes its node so high that everything below the upper edge finds room.</summary>
public class ChildrenContentSizeFitter : VhoBehaviour
{
    public bool callOnUpdate;

    /// <summary>Room below the lowest child.</summary>
    public float yOffset = 100f;

    public override void Register()
    {
        if (callOnUpdate)
            AddToUpdates();
    }

    public override void VhoUpdate(float dt) => SetSize(0f, false);

    public void SetSize(float forceAdd, bool dontIgnoreDisableds) =>
        Node.Height = MathF.Max(0f, yOffset - GetMinY(Node, dontIgnoreDisableds)) + forceAdd;

    public static float GetMinY(Node rect, bool dontIgnoreDisableds)
    {
        float lowest = 0f;
        for (int i = 0; i < rect.ChildCount; i++)
        {
            Node child = rect.Children[i];
            if ((!child.Active && !dontIgnoreDisableds) || child.Get<DoNotCountInSizeFitter>() != null)
                continue;
            lowest = MathF.Min(lowest, child.Y + MathF.Min(GetMinY(child, dontIgnoreDisableds), -child.Height * child.ScaleY));
        }
        return lowest * rect.ScaleY;
    }
}
