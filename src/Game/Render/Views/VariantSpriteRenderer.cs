/*
 * Looks up its named pictures once, on construction, and shows the first, so at least one name is
 * needed; SetSkin indexes them in the order given.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>A shot that shows one of several pictures.</summary>
public sealed class VariantSpriteRenderer : Behaviour
{
    public Picture[] sprites;
    public Sprite spriteRenderer;

    public VariantSpriteRenderer(params string[] sprites)
    {
        this.sprites = [.. sprites.Select(Pictures.Get)];
        spriteRenderer = new Sprite(this.sprites[0]) { Behaviours = { this } };
    }

    public void SetSkin(int index) => spriteRenderer.Picture = sprites[index];
}
