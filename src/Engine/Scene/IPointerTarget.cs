namespace Engine.Scene;

/// <summary>
/// Takes presses and clicks on its node and what hangs below it. The nearest target at or above the topmost node gets them.
/// Order on release: up, click (only over the pressed target, and only if no drag began), exit.
/// </summary>
public interface IPointerTarget
{
    void OnPointerDown(Pointer pointer) { }
    void OnPointerUp(Pointer pointer) { }
    void OnPointerEnter(Pointer pointer) { }
    void OnPointerExit(Pointer pointer) { }
    void OnPointerClick(Pointer pointer) { }
}

/// <summary>Takes over a pressed pointer once it has moved far enough. The pressed target then gets its up without a click.</summary>
public interface IDragTarget
{
    /// <summary>Whether it wants this drag; otherwise the next one above is asked.</summary>
    bool OnDragBegin(Pointer pointer) => true;
    void OnDrag(Pointer pointer);
    void OnDragEnd(Pointer pointer) { }
}

/// <summary>Takes the wheel.</summary>
public interface IWheelTarget
{
    /// <summary>Answers whether it used the wheel; otherwise the next one above is asked.</summary>
    bool OnWheel(System.Numerics.Vector2 notches);
}
