using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Some copies of a charm that the player owns. They fly from their stamp to the charm's card.</summary>
public partial class PanelBuyCharmFlashOffer : VhoBehaviour
{
    public enum State { COMING_IN, SHOWN, BUYING, BOUGHT }

    /// <summary>Seconds in which the tap that opened the popup cannot buy.</summary>
    public const float MinTimeToAllowToBuy = 0.5f;

    private const int COPIES_SHOWN = 5;
    private const float COPIES_APART = 0.1f;
    private const float FLIES_FOR = 0.3f;

    public CharmOptionCard charmOptionCard;
    public ButtonUpgradeAnim buttonBuy;
    public GameButton buttonClose, buttonCloseX;
    public Image cardFront, cardIcon, glowFirst, glowSecond;
    public Label dupplicateCount, nameText, purchasedText;
    public Node popupParent, counterCardPositioner;
    public MenuShowCurrency menuShowCurrency;

    /// <summary>Copies of the charm: after the purchase, as counted so far, and needed for its next level (0 if there is none).</summary>
    public int targetDupplicate, oldDupplicateCount, neededCount;

    public float timeInPanel;
    public int selectedOfferIndex;
    public List<CharmCard> counterCharmCards = [];
    public State state;

    /// <summary>The stamp takes the buy button's place.</summary>
    public bool isAnimatingBuyButton;

    private readonly Image purchased;
    private Sequence? seq, counting, stamping;

    public override void Register() => AddToUpdates();

    public override void VhoUpdate(float dt) => timeInPanel += dt;

    public void InitStrings() => purchasedText.Text = LM.Get("UI_PURCHASED");

    public void DoComeIn()
    {
        const float COMES_FOR = 0.4f, ABOVE = 1000f, BELOW = -1200f;
        seq?.Kill();
        counting?.Complete();
        stamping?.Complete();
        timeInPanel = 0f;
        state = State.COMING_IN;
        charmOptionCard.Node.Y = ABOVE;
        popupParent.Y = BELOW;
        seq = new Sequence()
            .Append(charmOptionCard.Node.MoveYTo(CARD_Y, COMES_FOR).Ease(Ease.OutCubic))
            .Join(popupParent.MoveYTo(POPUP_Y, COMES_FOR).Ease(Ease.OutCubic))
            .Call(() => state = State.SHOWN)
            .Start();
    }

    /// <summary>Shows whether the offer can still be bought.</summary>
    public void SetBought(bool isBought)
    {
        purchased.Active = isBought;
        buttonBuy.Node.Active = !isBought;
    }

    public void DoBuyCount()
    {
        const float COUNTS_FROM = 0.3f, GLOWS_BEFORE_END = 0.2f;
        state = State.BUYING;
        counting = new Sequence();
        for (int i = 0; i < counterCharmCards.Count; i++)
            AddFlight(counterCharmCards[i].Node, i * COPIES_APART);
        float landed = counting.Duration;
        counting
            .Insert(COUNTS_FROM, Tweens.To(() => oldDupplicateCount, SetSliderAndText, targetDupplicate, landed - COUNTS_FROM))
            .Insert(landed - GLOWS_BEFORE_END, GetGlowSequence())
            .OnComplete(() => state = State.BOUGHT);
        counting.Start();
        UiManager.AddUiSound(SoundArchieve.inst.uiFlashOfferPurchase);
    }

    public void DoButtonDisappear()
    {
        const float SHRINKS_FOR = 0.2f, STAMPS_FOR = 0.4f, SHAKES_FOR = 0.3f;
        float deltaScale = buttonBuy.gameButton.deltaScaleOnDown;
        isAnimatingBuyButton = true;
        buttonBuy.gameButton.deltaScaleOnDown = 0f;
        purchased.Scale = new Vector3(2f);
        purchased.Rotation = 15f;
        purchased.Alpha = 0f;
        purchased.Active = true;
        stamping = new Sequence()
            .Append(buttonBuy.Node.ScaleTo(0f, SHRINKS_FOR).Ease(Ease.OutCubic))
            .Call(() => buttonBuy.Node.Active = false)
            .Append(purchased.ScaleTo(1f, STAMPS_FOR).Ease(Ease.InCirc))
            .Join(purchased.TurnTo(0f, STAMPS_FOR).Ease(Ease.InCirc))
            .Join(purchased.FadeTo(1f, STAMPS_FOR).Ease(Ease.InCubic))
            .Append(purchased.ShakePosition(10f, SHAKES_FOR, vibrato: 20));
        stamping.OnComplete(() =>
        {
            isAnimatingBuyButton = false;
            buttonBuy.Node.Scale = Vector3.One;
            buttonBuy.gameButton.deltaScaleOnDown = deltaScale;
        });
        stamping.Start();
    }

    private void AddFlight(Node copy, float start)
    {
        const float PUNCHES_AFTER = 0.1f, PUNCHES_FOR = 0.1f;
        copy.Position = counterCardPositioner.Position;
        copy.Rotation = -charmOptionCard.charmCard.Node.Parent!.Rotation;
        counting!
            .Call(start, () => copy.Active = true)
            .Insert(start, copy.MoveTo(Vector2.Zero, FLIES_FOR).Ease(Ease.InOutCubic))
            .Insert(start, copy.TurnTo(0f, FLIES_FOR))
            .Call(start + FLIES_FOR, () => copy.Active = false)
            .Insert(start + PUNCHES_AFTER, charmOptionCard.charmCard.Node.PunchScale(new Vector3(0.1f), PUNCHES_FOR));
    }

    private Sequence GetGlowSequence() => new Sequence()
        .Insert(0f, glowFirst.FadeTo(1f, 0.3f).Ease(Ease.OutCubic))
        .Insert(0.2f, glowSecond.FadeTo(1f, 0.2f).Ease(Ease.InCubic))
        .Insert(0.4f, glowFirst.FadeTo(0f, 0.5f).Ease(Ease.OutCubic))
        .Insert(0.4f, glowSecond.FadeTo(0f, 0.4f).Ease(Ease.OutCubic));

    private void SetSliderAndText(int count)
    {
        oldDupplicateCount = count;
        charmOptionCard.charmCard.ShowCopies(count, neededCount);
    }
}
