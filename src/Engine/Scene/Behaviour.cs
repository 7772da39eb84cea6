using Engine.Host;

namespace Engine.Scene;

/// <summary>Something that a node does. Several may sit on one node; they are called in their order.</summary>
public abstract class Behaviour
{
    private bool enabled = true;
    private bool woken;
    private int firstFrame;
    private Node? node;

    /// <summary>The node it sits on; made on first use when it was not added to one.</summary>
    public Node Node => node ?? Attach(new Node(GetType().Name));

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Enabled, on a node that is active in the hierarchy.</summary>
    public bool IsLive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>It came to life in this frame, which nobody has seen yet.</summary>
    internal bool IsUnseen => firstFrame == Clock.FrameCount;

    public T? Get<T>() where T : class => Node.Get<T>();

    public T? Find<T>() where T : class => Node.Find<T>();

    /// <summary>Called once, before the first <see cref="OnEnable"/>.</summary>
    protected virtual void OnAwake() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnSizeChanged() { }

    /// <summary>Called at the end of a life that began with <see cref="OnAwake"/>.</summary>
    protected virtual void OnDestroy() { }

    internal void SizeChanged() => OnSizeChanged();

    internal Node Attach(Node target)
    {
        if (node != null)
            throw new InvalidOperationException($"{GetType().Name} already sits on '{node}'.");
        node = target;
        target.Behaviours.Take(this);
        return target;
    }

    internal void Refresh()
    {
        bool now = enabled && !IsDestroyed && node is { ActiveInHierarchy: true };
        if (now == IsLive)
            return;
        IsLive = now;
        if (this is IFrameStep step)
        {
            if (now)
                node!.Stage!.AddStep(step);
            else
                node!.Stage?.RemoveStep(step);
        }
        if (!now)
        {
            OnDisable();
            return;
        }
        firstFrame = Clock.FrameCount;
        if (!woken)
        {
            woken = true;
            OnAwake();
        }
        OnEnable();
    }

    internal void MarkDestroyed()
    {
        IsDestroyed = true;
        Refresh();
        if (woken)
            OnDestroy();
    }

    internal void ForgetTree()
    {
        node = null;
        woken = false;
        IsLive = false;
    }
}
