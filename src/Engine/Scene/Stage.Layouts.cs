namespace Engine.Scene;

// Layouts that changed are arranged together, before the next drawing.
public sealed partial class Stage
{
    private const int MAX_ROUNDS = 20;

    /// <summary>Arranges everything that changed now.</summary>
    public void ArrangeLayouts()
    {
        // Arranging a node can change the size of those above and below, which then queue up again.
        for (int from = 0, round = 0; from < layouts.Count && round < MAX_ROUNDS; round++)
        {
            int to = layouts.Count;
            // Those that came last hang deepest when a tree is switched on.
            for (int i = to - 1; i >= from; i--)
                if (layouts[i].ActiveInHierarchy)
                    layouts[i].Arrange();
            from = to;
        }
        layouts.Clear();
    }

    internal void WantLayout(Node node) => layouts.Add(node);
}
