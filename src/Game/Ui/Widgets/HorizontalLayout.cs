using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A row of equal pictures, as many as wanted, from the left edge on.</summary>
public class HorizontalLayout : VhoBehaviour
{
    /// <summary>Makes one more picture.</summary>
    public Func<Image> childPrefab;

    public List<Image> children = [];

    /// <summary>Squeeze or stretch the pictures until the row is as wide as its rectangle.</summary>
    public bool scaleChildren;

    public float spacing;
    public float scaleX = 1f;

    private int _childCount;

    public int childCount
    {
        get => _childCount;
        set
        {
            _childCount = Math.Max(0, value);
            SetChildren();
        }
    }

    public void SetChildren()
    {
        if (_childCount == children.Count)
            return;
        while (children.Count > _childCount)
        {
            children[^1].Destroy();
            children.RemoveAt(children.Count - 1);
        }
        while (children.Count < _childCount)
        {
            Image child = childPrefab();
            Node.Add(child);
            children.Add(child);
        }
        scaleX = scaleChildren && _childCount > 0
            ? (Node.Width - spacing * (_childCount - 1)) / (children[0].Width * _childCount)
            : 1f;
        for (int i = 0; i < _childCount; i++)
            ScaleAndPositionChild(children[i], i);
    }

    private void ScaleAndPositionChild(Node rect, int index)
    {
        float width = rect.Width * scaleX;
        rect.At = new Vector2(width / 2f + (width + spacing) * index - Node.Width / 2f, 0f);
        rect.Scale = new Vector3(scaleX, 1f, 1f);
    }
}
