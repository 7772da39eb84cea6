using System.Numerics;

namespace Engine.Scene;

/// <summary>
/// Everything on the screen is a node: it has a place, children and behaviours, and may draw something.
/// A tree lives while it hangs under a <see cref="Stage"/>; a tree of its own is a template that waits to be copied.
/// </summary>
public partial class Node
{
    private Node? parent;
    private bool active = true;
    private NodeList? children;
    private BehaviourList? behaviours;

    public Node(string name = "") => Name = name;

    public string Name { get; set; }

    /// <summary>The node's own switch. Its children follow.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            RefreshActivity();
            parent?.ChildrenChanged();
        }
    }

    /// <summary>Whether the node and everything above it are switched on, up to a stage.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Whether this node itself draws and takes pointer events; children go on.</summary>
    public bool Enabled { get; set; } = true;

    public bool IsDestroyed { get; private set; }

    /// <summary>The stage that this tree hangs under, if any.</summary>
    public Stage? Stage { get; internal set; }

    /// <summary>Children from back to front.</summary>
    public NodeList Children => children ??= new NodeList(this);

    public int ChildCount => children?.Count ?? 0;

    public int BehaviourCount => behaviours?.Count ?? 0;

    public BehaviourList Behaviours => behaviours ??= new BehaviourList(this);

    /// <summary>Hangs the node under another one; its place within the parent stays as it was.</summary>
    public Node? Parent
    {
        get => parent;
        set => SetParent(value, keepWorld: false);
    }

    public int SiblingIndex
    {
        get => parent?.Children.IndexOf(this) ?? 0;
        set => parent?.Children.Move(this, value);
    }

    /// <summary>Draws the node over its siblings.</summary>
    public void ToFront() => SiblingIndex = int.MaxValue;

    /// <summary>Draws the node behind its siblings.</summary>
    public void ToBack() => SiblingIndex = 0;

    /// <summary>Hangs the node under another one, at the end. Keeping the world pose, it does not move on the screen.</summary>
    public void SetParent(Node? value, bool keepWorld = true)
    {
        if (parent == value)
            return;
        for (Node? node = value; node != null; node = node.parent)
            if (node == this)
                throw new InvalidOperationException($"'{Name}' cannot hang under itself.");
        Matrix3x2 pose = keepWorld ? WorldMatrix : default;
        float depth = keepWorld ? Position.Z : 0;
        Node? before = parent;
        before?.Children.Drop(this);
        parent = value;
        value?.Children.Take(this);
        if (keepWorld)
            PlaceInWorld(pose, depth);
        if (!anchorsMeet)
            SizeChanged();
        RefreshActivity();
        before?.ChildrenChanged();
        value?.ChildrenChanged();
    }

    /// <summary>Adds children in one go, so that fields can be filled on the way: <c>Add(title = new Label("..."))</c>.</summary>
    public Node Add(params ReadOnlySpan<Node> nodes)
    {
        foreach (Node node in nodes)
            node.Parent = this;
        return this;
    }

    /// <summary>Takes the node, its children and behaviours out of the stage for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Parent = null;
        MarkDestroyed();
    }

    /// <summary>This node or its first behaviour of that type, or none.</summary>
    public T? Get<T>() where T : class
    {
        if (this is T self)
            return self;
        for (int i = 0; i < BehaviourCount; i++)
            if (behaviours![i] is T found)
                return found;
        return null;
    }

    /// <summary>The first of that type on this node or, depth first, below it.</summary>
    public T? Find<T>() where T : class
    {
        T? found = Get<T>();
        for (int i = 0; found == null && i < ChildCount; i++)
            found = children![i].Find<T>();
        return found;
    }

    /// <summary>Adds everything of that type on this node and below it to the list, depth first.</summary>
    public void FindAll<T>(List<T> found) where T : class
    {
        if (this is T self)
            found.Add(self);
        for (int i = 0; i < BehaviourCount; i++)
            if (behaviours![i] is T behaviour)
                found.Add(behaviour);
        for (int i = 0; i < ChildCount; i++)
            children![i].FindAll(found);
    }

    /// <summary>Whether the node is this one or hangs somewhere below it.</summary>
    public bool Holds(Node? node)
    {
        for (; node != null; node = node.parent)
            if (node == this)
                return true;
        return false;
    }

    public override string ToString() => Name.Length > 0 ? Name : GetType().Name;

    /// <summary>Called when the node begins to be active in the hierarchy.</summary>
    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnSizeChanged() { }

    internal bool IsRoot { get; init; }

    internal void RefreshActivity()
    {
        Stage? stage = IsRoot ? Stage : parent?.Stage;
        bool now = active && (IsRoot || parent is { ActiveInHierarchy: true });
        if (now == ActiveInHierarchy && stage == Stage)
            return;
        if (now)
            Stage = stage;
        if (now != ActiveInHierarchy)
        {
            ActiveInHierarchy = now;
            Announce(now);
        }
        Stage = stage;
        // A child may leave while it wakes up.
        for (int i = 0; i < ChildCount;)
        {
            Node child = children![i];
            child.RefreshActivity();
            if (i < ChildCount && children[i] == child)
                i++;
        }
    }

    // Those that leave still know their old stage here.
    private void Announce(bool now)
    {
        if (now)
        {
            if (this is IFrameStep step)
                Stage!.AddStep(step);
            if (layoutWanted)
                Stage!.WantLayout(this);
            OnEnable();
        }
        else
        {
            if (this is IFrameStep step)
                Stage!.RemoveStep(step);
            OnDisable();
        }
        for (int i = 0; i < BehaviourCount; i++)
            behaviours![i].Refresh();
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        for (int i = 0; i < BehaviourCount; i++)
            behaviours![i].MarkDestroyed();
        for (int i = 0; i < ChildCount; i++)
            children![i].MarkDestroyed();
    }

    /// <summary>A copy begins without a tree; the copier hangs copies of children and behaviours into it.</summary>
    internal void ForgetTree()
    {
        parent = null;
        children = null;
        behaviours = null;
        Stage = null;
        ActiveInHierarchy = false;
        OnCopied();
    }

    /// <summary>Called on a fresh copy that still shares its fields with the template.</summary>
    protected virtual void OnCopied() { }
}
