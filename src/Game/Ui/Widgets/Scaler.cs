using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A bar that grows along x.</summary>
public class Scaler : Behaviour
{
    public static readonly Color colorShield = Palette.ShieldBar;
    public static readonly Color colorTime = Palette.TimeBar;

    /// <summary>The last scale that was set.</summary>
    public float scale;

    public Node scaled;
    public Graphic coloredBar;

    public Scaler()
    {
    }

    /// <summary>For a bar that keeps its round ends while it grows.</summary>
    public Scaler(Bar bar)
    {
        scaled = coloredBar = bar;
        bar.Behaviours.Add(this);
    }

    public void SetScale(float scale)
    {
        this.scale = float.IsNaN(scale) ? 0f : scale;
        if (scaled is Bar bar)
            bar.Value = this.scale;
        else
            scaled.ScaleX = this.scale;
    }

    /// <summary>A full bar turns green.</summary>
    public void SetProgress(float progress)
    {
        SetScale(progress);
        coloredBar.Color = progress >= 1f ? Palette.FullBar : Palette.LevelBar;
    }

    public float GetScale() => scaled is Bar bar ? bar.Value : scaled.ScaleX;
}
