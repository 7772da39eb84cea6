using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The charms of a rift run, the newest first, below the rules of its gate.</summary>
public partial class PanelRunningCharms : VhoBehaviour
{
    private const float CARD_STEP = 230f;
    private const float FIRST_CARD = 140f;
    private const float CARD_SCALE = 0.9f;

    public List<RiftEffectImage> riftEffectImages = [];
    public List<CharmOptionCard> runningCharmCards = [];
    public Node charmCardsParent, riftEffectsParent;
    public GameButton buttonRiftEffectsInfo;
    public ScrollView scrollView;
    public ChildrenContentSizeFitter sizeFitter;
    public Label riftName;

    /// <summary>Shown until the first charm is chosen.</summary>
    public Node noCharmParent;
    public Label noCharmWarning;

    public void InitStrings() => noCharmWarning.Text = LM.Get("UI_NO_CHARMS_SUMMONED");

    public void SetRiftEffects(ChallengeRift riftChallenge, UiManager uiManager) =>
        uiManager.ShowRiftEffects(riftEffectImages, riftEffectsParent, riftChallenge.riftEffects);

    /// <summary>Gives every charm its card, or tells that there is none.</summary>
    public void SetCount(int count)
    {
        noCharmParent.Active = count == 0;
        if (count == runningCharmCards.Count)
            return;
        Utility.FillUiElementList(static () => new CharmOptionCard(), charmCardsParent, count, runningCharmCards);
        for (int i = 0; i < count; i++)
        {
            CharmOptionCard card = runningCharmCards[i];
            card.Node.Anchor = Anchor.Top;
            card.Node.At = new Vector2(0f, -CARD_STEP * i - FIRST_CARD);
            card.charmCard.Node.Scale = new Vector3(CARD_SCALE);
            card.button.raycastTarget.Active = false;
        }
        sizeFitter.SetSize(0f, false);
    }
}
