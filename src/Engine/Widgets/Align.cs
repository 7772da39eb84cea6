namespace Engine.Widgets;

/// <summary>Where something stands in its rectangle.</summary>
public enum Align { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }
