using System.Numerics;
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Engine.Motion;

/// <summary>The usual movements of nodes: <c>panel.MoveYTo(0, 0.3f).Ease(Ease.OutBack)</c>.</summary>
public static class NodeTweens
{
    /// <summary>Moves the place counted from the anchors.</summary>
    public static EasedTween MoveTo(this Node node, Vector2 at, float duration) => Tweens.To(() => node.At, v => node.At = v, at, duration).For(node);
    public static EasedTween MoveXTo(this Node node, float x, float duration) => Tweens.To(() => node.X, v => node.X = v, x, duration).For(node);
    public static EasedTween MoveYTo(this Node node, float y, float duration) => Tweens.To(() => node.Y, v => node.Y = v, y, duration).For(node);
    public static EasedTween MoveWorldTo(this Node node, Vector3 position, float duration) => Tweens.To(() => node.Position, v => node.Position = v, position, duration).For(node);
    public static EasedTween JumpTo(this Node node, Vector2 at, float height, int jumps, float duration) => Tweens.Jump(() => new(node.At, 0), v => node.At = new(v.X, v.Y), new(at, 0), height, jumps, duration).For(node);

    public static EasedTween ScaleTo(this Node node, float scale, float duration) => node.ScaleTo(new Vector3(scale), duration);
    public static EasedTween ScaleTo(this Node node, Vector3 scale, float duration) => Tweens.To(() => node.Scale, v => node.Scale = v, scale, duration).For(node);
    public static EasedTween ScaleXTo(this Node node, float scale, float duration) => Tweens.To(() => node.ScaleX, v => node.ScaleX = v, scale, duration).For(node);
    public static EasedTween ScaleYTo(this Node node, float scale, float duration) => Tweens.To(() => node.ScaleY, v => node.ScaleY = v, scale, duration).For(node);

    /// <summary>Turns to an angle in degrees, straight through the numbers.</summary>
    public static EasedTween TurnTo(this Node node, float degrees, float duration) => Tweens.To(() => node.Rotation, v => node.Rotation = v, degrees, duration).For(node);

    public static EasedTween SizeTo(this Node node, Vector2 size, float duration) => Tweens.To(() => node.SizeDelta, v => node.SizeDelta = v, size, duration).For(node);

    /// <summary>Fades the node with everything below it.</summary>
    public static EasedTween FadeTo(this Node node, float alpha, float duration) => Tweens.To(() => node.Alpha, v => node.Alpha = v, alpha, duration).For(node);

    /// <summary>Changes the colour of the picture or text itself.</summary>
    public static EasedTween ColorTo(this Graphic graphic, Color color, float duration) => Tweens.To(() => graphic.Color, v => graphic.Color = v, color, duration).For(graphic);

    public static EasedTween PunchScale(this Node node, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) => Tweens.Punch(() => node.Scale, v => node.Scale = v, strength, duration, vibrato, elasticity).For(node);
    public static EasedTween PunchRotation(this Node node, float degrees, float duration, int vibrato = 10, float elasticity = 1) => Tweens.Punch(() => new(0, 0, node.Rotation), v => node.Rotation = v.Z, new(0, 0, degrees), duration, vibrato, elasticity).For(node);
    public static EasedTween ShakePosition(this Node node, float strength, float duration, int vibrato = 10, float randomness = 90, bool fadeOut = true) => Tweens.Shake(() => new(node.At, 0), v => node.At = new(v.X, v.Y), new(strength), duration, vibrato, randomness, fadeOut).For(node);
}
