using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page for the collection of charms, hung up to dry.</summary>
public partial class PanelHubCharms : VhoBehaviour
{
    private const int CARDS_IN_ROW = 4;
    private const int STAGE_OF_RIFTS = 350;
    private const float COLUMN = 200f;
    private const float ROW = 300f;

    private static readonly Vector2 first = new(105f, -130f);

    public GameButton backButton;
    public ScrollView scrollRect;
    public Node mainBackground, bonusTabParent;

    /// <summary>What the cards hang on.</summary>
    public Node lines;

    public Label header;
    public UniversalBonusUnitWidget bonusDamage, bonusHealth, bonusGold;

    /// <summary>Shown instead of the collection shortly before the first rift.</summary>
    public Node noCharmsParent;
    public Label noCharmsHint;

    /// <summary>In the order in which they hang.</summary>
    public List<CharmCard> charmCards = [];

    /// <summary>Refreshes the page in the next frame.</summary>
    public bool forceUpdate;

    public void InitStrings()
    {
        header.Text = LM.Get("UI_CHARMS");
        noCharmsHint.Text = string.Format(LM.Get("UNLOCK_REQ_PRESTIGE_STAGE"), STAGE_OF_RIFTS);
        foreach (CharmCard card in charmCards)
            card.InitStrings();
    }

    public void FillCharmsScroll(int count, Action<int> onClicked)
    {
        Utility.FillUiElementList(MakeHangingCard, scrollRect.Content!, count, charmCards);
        for (int i = 0; i < count; i++)
        {
            CharmCard card = charmCards[i];
            card.SetSoloCard();
            card.InitStrings();
            card.InitButton();
            card.onClicked = onClicked;
            card.Node.At = first + new Vector2(i % CARDS_IN_ROW * COLUMN, -(i / CARDS_IN_ROW) * ROW);
            card.Node.Rotation = GetTilt(i);
        }
        int rows = (count + CARDS_IN_ROW - 1) / CARDS_IN_ROW;
        scrollRect.Content!.Height = rows * ROW - first.Y;
        HangLines(rows);
    }

    public void SetCollectionShown(bool isShown)
    {
        scrollRect.Active = bonusTabParent.Active = isShown;
        noCharmsParent.Active = !isShown;
    }

    /// <summary>The last card that can level up, or the first card, if any.</summary>
    public CharmCard? GetCharmReadyToUpgradeOrFirst(Simulator sim, out int row)
    {
        int index = charmCards.FindLastIndex(card => sim.allCharmEffects[card.charmId] is var charm && charm.CanLevelUp() && !charm.IsMaxed());
        index = Math.Max(0, index);
        row = index / CARDS_IN_ROW;
        return charmCards.Count > 0 ? charmCards[index] : null;
    }

    // No two neighbours hang alike.
    private static float GetTilt(int index) => index * 7 % 5 * 0.8f - 1.6f;
}
