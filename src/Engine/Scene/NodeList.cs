using System.Collections;

namespace Engine.Scene;

/// <summary>The children of a node, from back to front.</summary>
public sealed class NodeList : IEnumerable<Node>
{
    private readonly Node owner;
    private readonly List<Node> items = [];

    internal NodeList(Node owner) => this.owner = owner;

    public int Count => items.Count;
    public Node this[int index] => items[index];

    public void Add(Node node) => node.Parent = owner;

    /// <summary>Adds the node that the behaviour sits on.</summary>
    public void Add(Behaviour behaviour) => behaviour.Node.Parent = owner;

    public int IndexOf(Node node) => items.IndexOf(node);

    public List<Node>.Enumerator GetEnumerator() => items.GetEnumerator();
    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();

    internal void Take(Node node) => items.Add(node);
    internal void Drop(Node node) => items.Remove(node);

    internal void Move(Node node, int index)
    {
        int from = items.IndexOf(node);
        int to = Math.Clamp(index, 0, items.Count - 1);
        if (from == to)
            return;
        items.RemoveAt(from);
        items.Insert(to, node);
        owner.ChildrenChanged();
    }
}
