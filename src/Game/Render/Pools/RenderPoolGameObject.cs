/*
 * Serves views that are plain nodes. The template is copied only when the pool runs out, and the
 * two sealed kinds differ in what the end of the frame does to spare copies: switch them off or
 * destroy them.
 */
using Engine.Scene;

namespace Render;

/// <summary>Copies of a template node.</summary>
public abstract class RenderPoolGameObject(Node prefab, Node parent) : RenderPool<Node>(parent)
{
    public Node Prefab = prefab;

    protected override Node Create() => Prefab.Copy(parent);

    protected override Node GetNode(Node instance) => instance;
}

public sealed class RenderPoolGameObjectPostDeactivate(Node prefab, Node parent) : RenderPoolGameObject(prefab, parent)
{
    public override void OnPostFrame() => DeactivateAllUnused();
}

/// <summary>Nothing in the game uses it.</summary>
public sealed class RenderPoolGameObjectPostDestroy(Node prefab, Node parent) : RenderPoolGameObject(prefab, parent)
{
    public override void OnPostFrame() => DestroyAllUnused();
}
