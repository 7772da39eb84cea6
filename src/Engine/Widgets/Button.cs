using System.Numerics;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>Makes its node a plain button.</summary>
public class Button(Action? clicked = null) : Behaviour, IPointerTarget, IFrameStep
{
    private const float PRESSED = 0.93f;
    private const float SPEED = 25f;

    private Vector3 rest;
    private float size = 1;
    private bool isPressed;

    /// <summary>What a click does.</summary>
    public Action? Clicked { get; set; } = clicked;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether it gets a little smaller while it is pressed.</summary>
    public bool Shrinks { get; init; } = true;

    void IPointerTarget.OnPointerDown(Pointer pointer) => isPressed = Interactable && Shrinks;

    void IPointerTarget.OnPointerClick(Pointer pointer)
    {
        if (Interactable)
            Clicked?.Invoke();
    }

    void IPointerTarget.OnPointerExit(Pointer pointer) => isPressed = false;

    void IFrameStep.Step(float dt)
    {
        float goal = isPressed ? PRESSED : 1;
        if (size == goal)
            return;
        size += (goal - size) * MathF.Min(1, dt * SPEED);
        if (MathF.Abs(size - goal) < 0.002f)
            size = goal;
        Node.Scale = rest * size;
    }

    protected override void OnAwake() => rest = Node.Scale;

    protected override void OnDisable()
    {
        isPressed = false;
        size = 1;
        Node.Scale = rest;
    }
}
