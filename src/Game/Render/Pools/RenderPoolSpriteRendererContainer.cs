/*
 * Builds containers from nothing, with no template to copy. Reuse resets only rotation and scale,
 * so a container may still hold its last picture until the taker sets a new one, as `PutTrinket`
 * does.
 */
using Engine.Scene;

namespace Render;

public abstract class RenderPoolSpriteRendererContainer(Node parent) : RenderPool<SpriteRendererContainer>(parent)
{
    protected override SpriteRendererContainer Create()
    {
        var container = new SpriteRendererContainer();
        container.gameObject.Parent = parent;
        return container;
    }

    protected override Node GetNode(SpriteRendererContainer instance) => instance.gameObject;
}

public sealed class RenderPoolSpriteRendererContainerPostDeactivate(Node parent) : RenderPoolSpriteRendererContainer(parent)
{
    public override void OnPostFrame() => DeactivateAllUnused();
}
