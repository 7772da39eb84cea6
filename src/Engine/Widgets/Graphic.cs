using Engine.Drawing;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>A node that shows something in a colour of its own.</summary>
public abstract class Graphic : Node
{
    /// <summary>Multiplies the picture; for texts it is the colour itself.</summary>
    public Color Color { get; set; } = Color.White;
}
