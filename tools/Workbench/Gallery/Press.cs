using Engine.Motion;
using Engine.Scene;

namespace Workbench.Gallery;

/// <summary>Lets a button of the gallery be pressed.</summary>
internal sealed class Press(Action? clicked = null) : Behaviour, IPointerTarget
{
    void IPointerTarget.OnPointerDown(Pointer pointer) => Node.ScaleTo(0.93f, 0.05f).Ease(Ease.InSine);

    void IPointerTarget.OnPointerClick(Pointer pointer) => clicked?.Invoke();

    void IPointerTarget.OnPointerExit(Pointer pointer) => Node.ScaleTo(1, 0.12f).Ease(Ease.OutBack);
}
