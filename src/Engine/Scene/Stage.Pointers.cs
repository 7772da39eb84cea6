using System.Numerics;
using Engine.Host;

namespace Engine.Scene;

// Pointer events, mouse and fingers alike. Pixels are those of the view, y up from its lower left corner.
public sealed partial class Stage
{
    private readonly List<Pointer> pointers = [];

    /// <summary>Pointers that were seen: the mouse, and fingers while they touch.</summary>
    public IReadOnlyList<Pointer> Pointers => pointers;

    /// <summary>The topmost node that stops pointer events at a pixel of the view, or none. Looks below one node only when told.</summary>
    public Node? TargetAt(Vector2 pixel, Node? within = null)
    {
        if (within is { ActiveInHierarchy: false })
            return null;
        return (within ?? Root).TargetAt(ToWorld(pixel));
    }

    /// <summary>Hands the frame's pointer events to the nodes that they meet. To be called before the model's step.</summary>
    public void TakeInput()
    {
        for (int i = 0; i < Input.Pointers.Count; i++)
        {
            try
            {
                Take(Input.Pointers[i]);
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
        }
        if (Input.Wheel != 0)
            Wheel(Input.MousePosition, new Vector2(0, Input.Wheel));
    }

    public void PointerDown(int id, Vector2 pixel) => Find(id).Press(this, pixel);

    public void PointerMove(int id, Vector2 pixel) => Find(id).Move(this, pixel);

    public void PointerUp(int id, Vector2 pixel) => Find(id).Release(this, pixel, cancelled: false);

    /// <summary>The system took the pointer away, or it left the window: nothing is clicked.</summary>
    public void PointerCancel(int id) => Find(id).Release(this, Find(id).Pixel, cancelled: true);

    /// <summary>The wheel over a pixel; a notch counts 1, up and right are positive.</summary>
    public void Wheel(Vector2 pixel, Vector2 notches)
    {
        for (Node? node = TargetAt(pixel); node != null; node = node.Parent)
            if (Pointer.On<IWheelTarget>(node) is { } target && target.OnWheel(notches))
                return;
    }

    private void Take(in PointerEvent e)
    {
        switch (e.Phase)
        {
            case PointerPhase.Began: PointerDown(e.Id, e.Position); break;
            case PointerPhase.Moved: PointerMove(e.Id, e.Position); break;
            case PointerPhase.Ended: PointerUp(e.Id, e.Position); break;
            case PointerPhase.Cancelled: PointerCancel(e.Id); break;
        }
    }

    private Pointer Find(int id)
    {
        foreach (Pointer pointer in pointers)
            if (pointer.Id == id)
                return pointer;
        var made = new Pointer(id);
        pointers.Add(made);
        return made;
    }
}
