/*
 * Connects a panel for making trinkets to a simulated game: both share the manager, and each step
 * takes a command from it, applies it to sim and rewrites the label.
 */
using DevTools;
using Engine.Scene;
using Engine.Widgets;
using Simulation;
using Ui;

namespace Workbench.Tools;

/// <summary>Trinkets by hand, and a game of some weeks that receives them.</summary>
internal sealed class TrinketPage : Node, IFrameStep
{
    private const int FREE_PLACES = 100;

    private readonly Simulator sim = MiddleGame.Create(1);
    private readonly UiManager manager = new();
    private readonly TrinketDebug panel = new();
    private readonly Label owned;

    public TrinketPage() : base("Trinkets")
    {
        // Leaves 100 slots beyond the trinkets already owned.
        sim.numTrinketSlots = sim.allTrinkets.Count + FREE_PLACES;
        manager.sim = sim;
        panel.Init(manager);
        Size = new(804f, 720f);
        Add(
            ToolsPage.Sheet(panel.Node, 720f),
            owned = new Label("", TextStyles.Value with { FontSize = 26f }) { Anchor = Anchor.Bottom, Y = 60f, Size = new(700f, 40f) });
    }

    void IFrameStep.Step(float dt)
    {
        // Applied before the label is built, so the text shows the change in the same step; null
        // means nothing to do.
        manager.GetCommand()?.Apply(sim);
        // Needs at least one trinket, since [^1] throws on an empty list.
        string last = string.Join(", ", sim.allTrinkets[^1].effects.Select(effect => effect.GetDebugName()));
        owned.Text = $"The game owns {sim.allTrinkets.Count}, the last with: {last}";
    }
}
