using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A bar that grows along x.</summary>
public class Scaler : Behaviour
{
    public static readonly Color colorShield = Color.FromHex("18d3df");
    public static readonly Color colorTime = Color.FromHex("ffcb4a");

    /// <summary>The last scale that was set.</summary>
    public float scale;

    public Node scaled;
    public Graphic coloredBar;

    public void SetScale(float scale)
    {
        this.scale = float.IsNaN(scale) ? 0f : scale;
        scaled.ScaleX = this.scale;
    }

    public float GetScale() => scaled.ScaleX;
}
