namespace Engine.Host;

/// <summary>The keys that have a meaning; <see cref="Back"/> is Escape and the back key of a mouse or phone.</summary>
public enum Key
{
    Back,
    Enter,
    Space,
    Tab,
    Up,
    Down,
    Left,
    Right,
    F1,
    F2,
    F3,
    F4,
    F5,
    F6,
    F7,
    F8,
    F9,
    F10,
    F11,
    F12
}
