using Engine.Motion;
using Engine.Scene;

namespace Ui;

/// <summary>The sheet with a tab's content: it slides up over the battle and down again.</summary>
public class TabMenuAnim : VhoBehaviour
{
    private const float ABOVE = 113f;

    public float downPositionY = -1640f, upPositionY = 113f, upPositionFullscreenY = 180f, unitPerSec = 5000f;
    public bool isAnimating, isOpen;
    public Node canvasRecttransform;

    public override void Register() => AddToInits();

    public override void Init()
    {
        SetSize();
        Node.At = new Vector2(0f, downPositionY);
        Node.Active = false;
    }

    public void SetSize() => Node.Height = canvasRecttransform.Height - ABOVE;

    public void Open(bool fullScreen)
    {
        if (isOpen)
            return;
        isOpen = true;
        Node.Active = true;
        Slide(fullScreen ? upPositionFullscreenY : 0f, Ease.OutQuint);
    }

    public void Close()
    {
        if (!isOpen)
            return;
        isOpen = false;
        Slide(downPositionY, Ease.OutSine);
    }

    private void Slide(float y, Ease ease)
    {
        isAnimating = true;
        Tweens.Kill(Node);
        Node.MoveYTo(y, unitPerSec).AtSpeed().Ease(ease).OnComplete(() =>
        {
            isAnimating = false;
            Node.Active = isOpen;
        });
    }
}
