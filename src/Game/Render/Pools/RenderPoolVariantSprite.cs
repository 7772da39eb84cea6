/*
 * Copies a two-picture template with its node when the pool runs out, and keeps spare views
 * switched off. Reuse resets rotation and scale only; the rest is the taker's to set.
 */
using Engine.Scene;

namespace Render;

public abstract class RenderPoolVariantSprite(VariantSpriteRenderer prefab, Node parent) : RenderPool<VariantSpriteRenderer>(parent)
{
    public VariantSpriteRenderer prefab = prefab;

    protected override VariantSpriteRenderer Create() => prefab.CopyWithNode(parent);

    protected override Node GetNode(VariantSpriteRenderer instance) => instance.Node;
}

public sealed class RenderPoolVariantSpriteDeactivate(VariantSpriteRenderer prefab, Node parent) : RenderPoolVariantSprite(prefab, parent)
{
    public override void OnPostFrame() => DeactivateAllUnused();
}
