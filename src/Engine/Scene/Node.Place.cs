using System.Numerics;

namespace Engine.Scene;

// Place and size. x points right, y up, rotation runs counter-clockwise in degrees.
public partial class Node
{
    private Vector2 at;
    private float depth;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 sizeDelta;
    private Vector3 scale = Vector3.One;
    private float rotation;
    private Vector2 turn = Vector2.UnitX;
    private bool anchorsMeet = true;

    /// <summary>The pivot's place, counted from the anchors.</summary>
    public Vector2 At
    {
        get => at;
        set
        {
            if (at != value)
                at = value;
        }
    }

    public float X
    {
        get => at.X;
        set => at.X = value;
    }

    public float Y
    {
        get => at.Y;
        set => at.Y = value;
    }

    /// <summary>The pivot's place in the parent, counted from the parent's pivot; Z is the depth, larger is farther away.</summary>
    public Vector3 LocalPosition
    {
        get => new(at + AnchorPoint, depth);
        set
        {
            at = new Vector2(value.X, value.Y) - AnchorPoint;
            depth = value.Z;
        }
    }

    /// <summary>The pivot's place in world units, those of the battle.</summary>
    public Vector3 Position
    {
        get
        {
            Matrix3x2 world = parent == null ? LocalMatrix : LocalMatrix * parent.WorldMatrix;
            return new Vector3(world.M31, world.M32, WorldDepth);
        }
        set => LocalPosition = parent?.ToLocal(value) ?? value;
    }

    public Vector3 Scale
    {
        get => scale;
        set => scale = value;
    }

    public float ScaleX
    {
        get => scale.X;
        set => scale.X = value;
    }

    public float ScaleY
    {
        get => scale.Y;
        set => scale.Y = value;
    }

    public float Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value)
                return;
            rotation = value;
            (float sin, float cos) = MathF.SinCos(value * (MathF.PI / 180f));
            turn = new Vector2(cos, sin);
        }
    }

    /// <summary>Turns on from frame to frame. A rotation that only grew would stand still after days.</summary>
    public void Turn(float degrees) => Rotation = (rotation + degrees) % 360f;

    public float WorldRotation
    {
        get
        {
            Matrix3x2 world = WorldMatrix;
            return MathF.Atan2(world.M12, world.M11) * (180f / MathF.PI);
        }
        set => Rotation = value - (parent?.WorldRotation ?? 0);
    }

    /// <summary>The node's own x and y direction in the world, one long.</summary>
    public Vector3 Right => Direction(Vector2.UnitX);
    public Vector3 Up => Direction(Vector2.UnitY);

    public Vector2 Pivot
    {
        get => pivot;
        set => pivot = value;
    }

    /// <summary>What the node holds on to. Set it before the size: along an axis that begins to stretch the size starts anew.</summary>
    public Anchor Anchor
    {
        get => new(anchorMin, anchorMax);
        set
        {
            if (anchorMin == value.Min && anchorMax == value.Max)
                return;
            // What begins to stretch begins as large as its parent.
            if (anchorMin.X == anchorMax.X && value.Min.X != value.Max.X)
                sizeDelta.X = 0;
            if (anchorMin.Y == anchorMax.Y && value.Min.Y != value.Max.Y)
                sizeDelta.Y = 0;
            anchorMin = value.Min;
            anchorMax = value.Max;
            bool met = anchorsMeet;
            anchorsMeet = anchorMin == anchorMax;
            if (!met || !anchorsMeet)
                SizeChanged();
        }
    }

    /// <summary>The size added to the distance between the anchors; the size itself where they meet.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            if (sizeDelta == value)
                return;
            sizeDelta = value;
            SizeChanged();
        }
    }

    /// <summary>The size as laid out.</summary>
    public Vector2 Size
    {
        get => anchorsMeet || parent == null ? sizeDelta : sizeDelta + (anchorMax - anchorMin) * parent.Size;
        set => SizeDelta = anchorsMeet || parent == null ? value : value - (anchorMax - anchorMin) * parent.Size;
    }

    public float Width
    {
        get => Size.X;
        set => Size = new Vector2(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new Vector2(Size.X, value);
    }

    /// <summary>The lower left corner, counted from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => at - sizeDelta * pivot;
        set
        {
            Vector2 change = value - OffsetMin;
            at += change * (Vector2.One - pivot);
            SizeDelta -= change;
        }
    }

    /// <summary>The upper right corner, counted from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => at + sizeDelta * (Vector2.One - pivot);
        set
        {
            Vector2 change = value - OffsetMax;
            at += change * pivot;
            SizeDelta += change;
        }
    }

    public Vector3 ToWorld(Vector3 local)
    {
        var point = Vector2.Transform(new Vector2(local.X, local.Y), WorldMatrix);
        return new Vector3(point, WorldDepth + local.Z);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Matrix3x2.Invert(WorldMatrix, out Matrix3x2 back);
        var point = Vector2.Transform(new Vector2(world.X, world.Y), back);
        return new Vector3(point, world.Z - WorldDepth);
    }

    /// <summary>Takes another node's rectangle on the screen: a child that changes between the two does not move.</summary>
    public void LieOver(Node other)
    {
        Pivot = other.pivot;
        Size = other.Size;
        PlaceInWorld(other.WorldMatrix, other.WorldDepth);
    }

    /// <summary>Whether a point of the world lies within the node's rectangle.</summary>
    public bool Covers(Vector3 world)
    {
        Vector3 local = ToLocal(world);
        Vector2 size = Size;
        float x = local.X + pivot.X * size.X;
        float y = local.Y + pivot.Y * size.Y;
        return x >= 0 && y >= 0 && x <= size.X && y <= size.Y;
    }

    internal Matrix3x2 WorldMatrix => parent == null ? LocalMatrix : LocalMatrix * parent.WorldMatrix;

    private float WorldDepth => parent == null ? depth : depth + parent.WorldDepth;

    private Matrix3x2 LocalMatrix => MatrixIn(parent == null ? Vector2.Zero : anchorsMeet && anchorMin == parent.pivot ? Vector2.Zero : parent.Size);

    private Vector2 AnchorPoint => parent == null ? Vector2.Zero : PointIn(parent.Size);

    private Vector2 PointIn(Vector2 parentSize) => parentSize * (anchorMin + (anchorMax - anchorMin) * pivot - parent!.pivot);

    private Matrix3x2 MatrixIn(Vector2 parentSize)
    {
        Vector2 point = parentSize == Vector2.Zero ? at : at + PointIn(parentSize);
        return new Matrix3x2(turn.X * scale.X, turn.Y * scale.X, -turn.Y * scale.Y, turn.X * scale.Y, point.X, point.Y);
    }

    private Vector3 Direction(Vector2 axis)
    {
        var direction = Vector2.TransformNormal(axis, WorldMatrix);
        float length = direction.Length();
        return length == 0 ? default : new Vector3(direction / length, 0);
    }

    private void PlaceInWorld(Matrix3x2 pose, float worldDepth)
    {
        float unit = 1f;
        if (parent != null)
        {
            Matrix3x2 above = parent.WorldMatrix;
            unit = MathF.Sqrt(MathF.Abs(above.GetDeterminant()));
            if (!Matrix3x2.Invert(above, out Matrix3x2 back))
                return;
            pose *= back;
            worldDepth -= parent.WorldDepth;
        }
        float width = MathF.Sqrt(pose.M11 * pose.M11 + pose.M12 * pose.M12);
        float height = width == 0 ? 0 : pose.GetDeterminant() / width;
        // Mirrored nodes stay mirrored along x, as screens do it.
        if (height < 0 && scale.X < 0)
            (width, height) = (-width, -height);
        scale = new Vector3(Coarse(width), Coarse(height), scale.Z);
        Rotation = width == 0 ? 0 : MathF.Round(MathF.Atan2(pose.M12 / width, pose.M11 / width) * (180f / MathF.PI) * 1024f) / 1024f;
        // Some elements change their parent twice a frame: rounding keeps them from creeping away.
        float step = MathF.Pow(2, MathF.Round(MathF.Log2(4e-6f / unit)));
        Vector2 point = new Vector2(pose.M31, pose.M32) - AnchorPoint;
        at = new Vector2(MathF.Round(point.X / step) * step, MathF.Round(point.Y / step) * step);
        depth = worldDepth;
    }

    private static float Coarse(float value) => BitConverter.Int32BitsToSingle((BitConverter.SingleToInt32Bits(value) + 0x40) & ~0x7F);

    private void SizeChanged()
    {
        OnSizeChanged();
        for (int i = 0; i < BehaviourCount; i++)
            behaviours![i].SizeChanged();
        for (int i = 0; i < ChildCount; i++)
            if (!children![i].anchorsMeet)
                children[i].SizeChanged();
        LayoutChanged();
        parent?.ChildrenChanged();
    }
}
