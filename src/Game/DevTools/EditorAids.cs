using System.Reflection;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

// Notes for a scene editor. Nothing uses them.

/// <summary>Wants a button for a member.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class InspectButtonAttribute(string buttonName = InspectButtonAttribute.DefaultButtonNameKey) : Attribute
{
    public const string DefaultButtonNameKey = "NONE";

    public string buttonName = buttonName;
    public MethodInfo? methodInfo;
}

/// <summary>Wants a choice of the texts in a folder.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TextAssetBrowserAttribute(string path) : Attribute
{
    public string path = path;
}

/// <summary>Holds a place for the frame rate.</summary>
public class FPSDisplay : Behaviour
{
    public Label? main;
}
