/*
 * Keeps one node's behaviours in the order they were added and starts or ends their life with it.
 * Add goes through Behaviour.Attach, which sets the node and then calls Take, so both sides agree.
 */
using System.Collections;

namespace Engine.Scene;

public sealed class BehaviourList : IEnumerable<Behaviour>
{
    private readonly Node owner;
    private readonly List<Behaviour> items = [];

    internal BehaviourList(Node owner) => this.owner = owner;

    public int Count => items.Count;
    public Behaviour this[int index] => items[index];

    public void Add(Behaviour behaviour) => behaviour.Attach(owner);

    /// <summary>Takes a behaviour off for good.</summary>
    public void Destroy(Behaviour behaviour)
    {
        // A behaviour that is not in this list is left alone, so a second call does nothing.
        if (items.Remove(behaviour))
            behaviour.MarkDestroyed();
    }

    public List<Behaviour>.Enumerator GetEnumerator() => items.GetEnumerator();
    IEnumerator<Behaviour> IEnumerable<Behaviour>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();

    internal void Take(Behaviour behaviour)
    {
        // Listed first, because Refresh may run OnAwake and OnEnable at once.
        items.Add(behaviour);
        behaviour.Refresh();
    }
}
