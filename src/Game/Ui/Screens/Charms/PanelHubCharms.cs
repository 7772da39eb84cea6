using Engine.Scene;

namespace Ui;

/// <summary>The hub's page for the collection of charms.</summary>
public partial class PanelHubCharms : VhoBehaviour
{
    private const int CARDS_IN_ROW = 4;

    public List<CharmCard> charmCards = [];
    public Node mainBackground, bonusTabParent;

    /// <summary>The last card that can level up, or the first card, if any.</summary>
    public CharmCard? GetCharmReadyToUpgradeOrFirst(Simulator sim, out int row)
    {
        int index = charmCards.FindLastIndex(card => sim.allCharmEffects[card.charmId].CanLevelUp());
        index = Math.Max(0, index);
        row = index / CARDS_IN_ROW;
        return charmCards.Count > 0 ? charmCards[index] : null;
    }
}
