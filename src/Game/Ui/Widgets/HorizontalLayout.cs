using Engine.Widgets;

namespace Ui;

/// <summary>A row of equal pictures, as many as wanted, from the left edge on.</summary>
public partial class HorizontalLayout : VhoBehaviour
{
    public Func<Image> childPrefab;
    public List<Image> children = [];

    /// <summary>Squeeze or stretch the pictures until the row is as wide as its rectangle.</summary>
    public bool scaleChildren;

    public float spacing;
    public float scaleX = 1f;
}
