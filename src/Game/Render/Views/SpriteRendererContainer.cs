using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>An object that shows whatever picture it is given.</summary>
public sealed class SpriteRendererContainer
{
    public Node gameObject;
    public Sprite spriteRenderer = new() { Name = "SpriteRendererContainer" };

    public SpriteRendererContainer() => gameObject = spriteRenderer;
}
