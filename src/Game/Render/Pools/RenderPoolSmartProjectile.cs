/*
 * Pools renderers that sit on a node. The template is copied together with that node, through
 * which the base class resets and switches the view; spare ones wait, switched off, for later
 * frames.
 */
using Engine.Scene;

namespace Render;

public abstract class RenderPoolSmartProjectile(SmartProjectileRenderer prefab, Node parent) : RenderPool<SmartProjectileRenderer>(parent)
{
    public SmartProjectileRenderer prefab = prefab;

    protected override SmartProjectileRenderer Create() => prefab.CopyWithNode(parent);

    protected override Node GetNode(SmartProjectileRenderer instance) => instance.Node;
}

public sealed class RenderPoolSmartProjectilePostDeactivate(SmartProjectileRenderer prefab, Node parent) : RenderPoolSmartProjectile(prefab, parent)
{
    public override void OnPostFrame() => DeactivateAllUnused();
}
