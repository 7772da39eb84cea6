using Engine.Scene;

namespace Ui;

/// <summary>Makes its node as large as its content, up to a limit.</summary>
public class LimittedContentSizeFitter : Behaviour, IFrameStep
{
    public enum FitMode { Unconstrained = 0, MinSize = 1, PreferredSize = 2 }

    public FitMode horizontalFit, verticalFit;

    /// <summary>The largest preferred size along either axis; none below or at 0.</summary>
    public float maxWidth = -1f;

    public void Step(float dt)
    {
        if (horizontalFit != FitMode.Unconstrained)
            Node.Width = Limit(Node.PreferredWidth, horizontalFit);
        if (verticalFit != FitMode.Unconstrained)
            Node.Height = Limit(Node.PreferredHeight, verticalFit);
    }

    private float Limit(float size, FitMode fit) => fit == FitMode.PreferredSize && maxWidth > 0f ? MathF.Min(size, maxWidth) : size;
}
