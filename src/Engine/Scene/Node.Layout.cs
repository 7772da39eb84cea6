using System.Numerics;

namespace Engine.Scene;

/// <summary>What a node's size follows along one axis.</summary>
public enum Fit { None, Min, Preferred }

// Sizes that follow content, and children in rows.
public partial class Node
{
    private Layout? layout;
    private Fit fitWidth;
    private Fit fitHeight;
    private Vector2 minSize = new(-1);
    private Vector2 wishedSize = new(-1);
    private bool layoutWanted;

    /// <summary>Arranges the children, if set.</summary>
    public Layout? Layout
    {
        get => layout;
        set
        {
            layout = value;
            if (value != null)
                value.Owner = this;
            LayoutChanged();
        }
    }

    public Fit FitWidth
    {
        get => fitWidth;
        set
        {
            fitWidth = value;
            LayoutChanged();
        }
    }

    public Fit FitHeight
    {
        get => fitHeight;
        set
        {
            fitHeight = value;
            LayoutChanged();
        }
    }

    /// <summary>The least size that layouts give it; an axis below 0 means that the content decides.</summary>
    public Vector2 MinSize
    {
        get => new(minSize.X >= 0 ? minSize.X : 0, minSize.Y >= 0 ? minSize.Y : 0);
        set
        {
            if (minSize == value)
                return;
            minSize = value;
            ContentChanged();
        }
    }

    /// <summary>The size that the content would like; an axis set to 0 or more wins over the content, below 0 gives it back.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            Vector2 content = wishedSize.X >= 0 && wishedSize.Y >= 0 ? default : layout is { Enabled: true } ? layout.Measure(this) : ContentSize;
            return Vector2.Max(MinSize, new Vector2(wishedSize.X >= 0 ? wishedSize.X : content.X, wishedSize.Y >= 0 ? wishedSize.Y : content.Y));
        }
        set
        {
            if (wishedSize == value)
                return;
            wishedSize = value;
            ContentChanged();
        }
    }

    /// <summary>Whether a layout above leaves the node where it is.</summary>
    public bool IgnoresLayout { get; set; }

    public float PreferredWidth => PreferredSize.X;
    public float PreferredHeight => PreferredSize.Y;

    /// <summary>The size of the node's own content, such as a text; plain nodes answer their size.</summary>
    protected virtual Vector2 ContentSize => Size;

    /// <summary>To be called when <see cref="ContentSize"/> changes.</summary>
    protected void ContentChanged()
    {
        LayoutChanged();
        parent?.ChildrenChanged();
    }

    /// <summary>The size that a layout above gives to it.</summary>
    internal Vector2 LayoutSize
    {
        get
        {
            Vector2 size = Size;
            if (fitWidth == Fit.None && fitHeight == Fit.None)
                return size;
            Vector2 preferred = PreferredSize;
            return new Vector2(
                fitWidth == Fit.Preferred ? preferred.X : fitWidth == Fit.Min ? MinSize.X : size.X,
                fitHeight == Fit.Preferred ? preferred.Y : fitHeight == Fit.Min ? MinSize.Y : size.Y);
        }
    }

    internal void Arrange()
    {
        // Changes that it makes itself need no second round.
        layoutWanted = true;
        if (fitWidth != Fit.None || fitHeight != Fit.None)
            Size = LayoutSize;
        if (layout is { Enabled: true })
            layout.Arrange(this);
        layoutWanted = false;
    }

    /// <summary>Children came, went, moved in their order or changed their size.</summary>
    internal void ChildrenChanged()
    {
        if (layout == null)
            return;
        LayoutChanged();
        if (fitWidth != Fit.None || fitHeight != Fit.None)
            return;
        parent?.ChildrenChanged();
    }

    private void LayoutChanged()
    {
        if (layoutWanted || (layout == null && fitWidth == Fit.None && fitHeight == Fit.None))
            return;
        layoutWanted = true;
        if (ActiveInHierarchy)
            Stage!.WantLayout(this);
    }
}
