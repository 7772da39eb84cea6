using Engine.Scene;

namespace Render;

/// <summary>
/// Keeps view objects from frame to frame and hands them out in one order. Nothing is bound to a view:
/// whoever takes one sets everything visible on it.
/// </summary>
public abstract class RenderPool<T> : IRenderPool
{
    public List<T> instances = [];

    /// <summary>How many were handed out in this frame.</summary>
    public int atInstance;

    public Node parent;

    protected RenderPool(Node parent)
    {
        this.parent = parent;
        AllRenderPools.all.Add(this);
    }

    public void OnPreFrame() => atInstance = 0;

    /// <summary>The next view of this frame, in its template's own state. It is switched on when the frame ends.</summary>
    public virtual T GetInstance()
    {
        if (atInstance == instances.Count)
            instances.Add(Create());
        T instance = instances[atInstance++];
        Neutralise(instance);
        return instance;
    }

    public abstract void OnPostFrame();

    protected abstract T Create();

    protected abstract Node GetNode(T instance);

    /// <summary>Takes back what the last user may have set and the next one may not.</summary>
    protected virtual void Neutralise(T instance)
    {
        Node node = GetNode(instance);
        node.Rotation = 0f;
        node.Scale = Vector3.One;
    }

    protected virtual void Destroy(T instance) => GetNode(instance).Destroy();

    protected virtual void Activate(T instance) => GetNode(instance).Active = true;

    protected virtual void Deactivate(T instance) => GetNode(instance).Active = false;

    protected virtual bool IsActive(T instance) => GetNode(instance).Active;

    /// <summary>Those in use always stand first, so the walk ends at the first one that is off already.</summary>
    protected void DeactivateAllUnused()
    {
        for (int i = 0; i < atInstance; i++)
            Activate(instances[i]);
        for (int i = atInstance; i < instances.Count && IsActive(instances[i]); i++)
            Deactivate(instances[i]);
    }

    protected void DestroyAllUnused()
    {
        for (int i = atInstance; i < instances.Count; i++)
            Destroy(instances[i]);
        instances.RemoveRange(atInstance, instances.Count - atInstance);
    }
}
