using System.Numerics;
using Engine.Motion;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>Makes its node a plain button that shrinks a little while it is pressed.</summary>
public class Button(Action? clicked = null) : Behaviour, IPointerTarget
{
    private const float PRESSED = 0.93f;

    private Vector3 rest;

    /// <summary>What a click does.</summary>
    public Action? Clicked { get; set; } = clicked;

    public bool Interactable { get; set; } = true;

    void IPointerTarget.OnPointerDown(Pointer pointer)
    {
        if (Interactable)
            Scale(rest * PRESSED, 0.05f, Ease.Linear);
    }

    void IPointerTarget.OnPointerClick(Pointer pointer)
    {
        if (Interactable)
            Clicked?.Invoke();
    }

    void IPointerTarget.OnPointerExit(Pointer pointer) => Scale(rest, 0.12f, Ease.OutBack);

    protected override void OnAwake() => rest = Node.Scale;

    protected override void OnDisable()
    {
        Tweens.Kill(this);
        Node.Scale = rest;
    }

    private void Scale(Vector3 scale, float seconds, Ease ease)
    {
        Tweens.Kill(this);
        if (Node.Scale != scale)
            Node.ScaleTo(scale, seconds).Ease(ease).For(this);
    }
}
