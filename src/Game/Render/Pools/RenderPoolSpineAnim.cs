using System.Runtime.CompilerServices;
using Engine.Drawing;
using Engine.Scene;

namespace Render;

/// <summary>Figures of any kind.</summary>
public abstract class RenderPoolSpineAnim(Node parent) : RenderPool<SpineAnim>(parent)
{
    protected override Node GetNode(SpineAnim instance) => instance.gameObject;

    protected override void Neutralise(SpineAnim instance)
    {
        base.Neutralise(instance);
        instance.SetColor(Color.White);
        instance.SetFlip(false);
    }
}

/// <summary>Figures of one kind.</summary>
public abstract class RenderPoolSpineAnim<T> : RenderPoolSpineAnim where T : SpineAnim, new()
{
    // The kind looks up its animations now, not in the frame that first shows one.
    protected RenderPoolSpineAnim(Node parent) : base(parent) => RuntimeHelpers.RunClassConstructor(typeof(T).TypeHandle);

    protected override SpineAnim Create()
    {
        var instance = new T();
        instance.gameObject.Parent = parent;
        return instance;
    }
}

public sealed class RenderPoolSpineAnimPostDeactivate<T>(Node parent) : RenderPoolSpineAnim<T>(parent) where T : SpineAnim, new()
{
    public override void OnPostFrame() => DeactivateAllUnused();
}

/// <summary>Nothing uses it.</summary>
public sealed class RenderPoolSpineAnimPostDestroy<T>(Node parent) : RenderPoolSpineAnim<T>(parent) where T : SpineAnim, new()
{
    public override void OnPostFrame() => DestroyAllUnused();
}
