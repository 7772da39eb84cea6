namespace Engine.Scene;

/// <summary>Trees as templates: what hangs under no stage waits, and can be copied as often as wanted.</summary>
public static class Templates
{
    /// <summary>A copy of the whole tree, hung under a parent with its place kept.</summary>
    public static T Copy<T>(this T template, Node? parent = null) where T : Node
    {
        var copy = (T)Copier.Copy(template, out _);
        copy.Parent = parent;
        return copy;
    }

    /// <summary>Copies the behaviour's node with everything below it, and answers the copy of the behaviour.</summary>
    public static T CopyWithNode<T>(this T template, Node? parent = null) where T : Behaviour
    {
        Node node = Copier.Copy(template.Node, out Copier? copier);
        node.Parent = parent;
        return (T)copier.Of(template);
    }
}
