using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Cards for currencies, runes and trinkets.
public partial class ShopLootpackOpening
{
    private const float CARD_SCALE = 0.8f;
    private const float FLIES = 0.3f;
    private const float TURNS = 0.6f;
    private const float RUNE_SCALE = 1.7f;

    public float periodSmallCardAppear = 0.65f, periodSmallCardFadeOut = 0.12f;

    public Node smallCard, smallCardInfoParent, smallCardEmptyParent, canvasGroupSmallCard;
    public Image smallCardEmptyGlowOrnament;
    public MenuShowCurrency menuShowCurrencySmallCard;
    public Image imageSmallCardRuneIcon;
    public Label textSmallCard, textSmallCardDesc;
    public Engine.Drawing.Picture spriteRewardCurrencyToken, spriteRewardCurrencyScrap, spriteRewardCurrencyCredit;

    public Node trinketCard, trinketCardInfoParent, trinketCardEmptyParent, canvasGroupTrinketCard;
    public Image trinketCardEmptyGlowOrnament, imageTrinketCardTrinketBg, imageTrinketCardTrinketIcon;
    public TrinketUi? trinketUi;
    public Label textTrinketCard;
    public LootPackTrinketCard lootpackTrinketCard;

    public CurrencyType currencyType;
    public List<Rune> runesEarned = [];
    public int runeIndex;
    public List<Trinket> trinketsEarned = [];
    public int trinketIndex;
    public Dictionary<string, Engine.Drawing.Picture> spritesRune;

    private Vector2 lootFirstPos, smallCardFirstPos, trinketCardFirstPos;

    private void BeginCurrencyCard()
    {
        (imageSmallCardRuneIcon.Picture, string title, double amount) = currencyType switch
        {
            CurrencyType.SCRAPS => (spriteRewardCurrencyScrap, "UI_SCRAPS_ALONE", amountScraps),
            CurrencyType.CREDITS => (spriteRewardCurrencyCredit, "UI_GEMS_ALONE", amountCredits),
            CurrencyType.TOKENS => (spriteRewardCurrencyToken, "UI_TOKENS_ALONE", amountTokens),
            _ => throw new NotImplementedException(currencyType.ToString()),
        };
        ShowSmallIcon(1f);
        runeStone.Active = false;
        menuShowCurrencySmallCard.Node.Active = true;
        menuShowCurrencySmallCard.SetCurrency(currencyType, GameMath.GetDoubleString(amount), true, GameMode.STANDARD);
        textSmallCard.Text = LM.Get(title);
        textSmallCardDesc.Active = false;
        BeginSmallCard(SoundArchieve.inst.uiLootpackCurrency);
    }

    private void BeginRuneCard()
    {
        Rune rune = runesEarned[runeIndex];
        imageSmallCardRuneIcon.Picture = spritesRune.GetValueOrDefault(rune.id);
        ShowSmallIcon(RUNE_SCALE);
        runeStone.Active = true;
        menuShowCurrencySmallCard.Node.Active = false;
        textSmallCard.Text = LM.Get(rune.nameKey);
        textSmallCardDesc.Active = true;
        textSmallCardDesc.Text = Wuxe.OnCream(rune.GetDesc());
        BeginSmallCard(SoundArchieve.inst.uiLootpackRune);
    }

    private void ShowSmallIcon(float scale)
    {
        imageSmallCardRuneIcon.SetNativeSize();
        imageSmallCardRuneIcon.Scale = new Vector3(scale);
    }

    private void BeginSmallCard(Engine.Sound.AudioClip sound)
    {
        period = periodSmallCardAppear;
        ShowBack(smallCard, smallCardInfoParent, smallCardEmptyParent, canvasGroupSmallCard, smallCardEmptyGlowOrnament);
        UiManager.AddUiSound(sound);
    }

    private void BeginTrinketCard()
    {
        period = periodSmallCardAppear;
        Trinket trinket = trinketsEarned[trinketIndex];
        imageTrinketCardTrinketBg.Active = true;
        imageTrinketCardTrinketIcon.Enabled = false;
        if (trinketUi == null)
        {
            trinketUi = new TrinketUi { Node = { Scale = new(0.8f, 0.8f, 1f) } };
            imageTrinketCardTrinketIcon.Add(trinketUi.Node);
        }
        trinketUi.Init(trinket);
        textTrinketCard.Text = LM.Get("UI_NEW_TRINKET");
        lootpackTrinketCard.SetTrinkets(trinket.effects);
        ShowBack(trinketCard, trinketCardInfoParent, trinketCardEmptyParent, canvasGroupTrinketCard, trinketCardEmptyGlowOrnament);
        UiManager.AddUiSound(SoundArchieve.inst.uiLootpackRune);
    }

    // Every card leaves the chest face down.
    private void ShowBack(Node card, Node front, Node back, Node group, Image glow)
    {
        card.Active = back.Active = true;
        front.Active = false;
        group.Alpha = 1f;
        glow.Alpha = 0f;
        card.At = lootFirstPos;
        card.Scale = Vector3.Zero;
        chestSpine.NewItemAppears();
        numItemsLeft--;
    }

    private void AnimSmallCardAppearing(float r) =>
        AnimAppearing(smallCard, smallCardFirstPos, smallCardInfoParent, smallCardEmptyParent, smallCardEmptyGlowOrnament, r, 2f * (r - TURNS) / (1f - TURNS));

    private void AnimTrinketCardAppearing(float r) =>
        AnimAppearing(trinketCard, trinketCardFirstPos, trinketCardInfoParent, trinketCardEmptyParent, trinketCardEmptyGlowOrnament, r, 2f * (r - FLIES) / (1f - FLIES));

    private void AnimSmallCardAppeared() => AnimAppeared(smallCard, smallCardFirstPos, smallCardInfoParent, smallCardEmptyParent, canvasGroupSmallCard);

    private void AnimTrinketCardAppeared() => AnimAppeared(trinketCard, trinketCardFirstPos, trinketCardInfoParent, trinketCardEmptyParent, canvasGroupTrinketCard);

    // It flies up, glows, and turns over.
    private void AnimAppearing(Node card, Vector2 goal, Node front, Node back, Image glow, float r, float turn)
    {
        if (r < FLIES)
        {
            float e = Easing.SineEaseOut(r / FLIES, 0f, 1f, 1f);
            card.At = lootFirstPos + (goal - lootFirstPos) * e;
            card.Scale = new Vector3(CARD_SCALE * e, CARD_SCALE * e, CARD_SCALE);
            return;
        }
        card.At = goal;
        if (r < TURNS)
        {
            card.Scale = new Vector3(CARD_SCALE);
            glow.Alpha = MathF.Min(1f, (r - FLIES) / (1f - FLIES) * 3f);
            return;
        }
        float f = Easing.CircEaseInOut(turn, 0f, 1f, 2f);
        Turn(card, CARD_SCALE, f);
        front.Active = f >= 0.5f;
        back.Active = f < 0.5f;
    }

    private static void AnimAppeared(Node card, Vector2 goal, Node front, Node back, Node group)
    {
        card.At = goal;
        card.Scale = new Vector3(CARD_SCALE);
        group.Alpha = 1f;
        front.Active = true;
        back.Active = false;
    }

    private void CountCurrency()
    {
        switch (currencyType)
        {
            case CurrencyType.CREDITS: CountCurrency(ref totalCreditsBeforeBeginning, amountCredits); break;
            case CurrencyType.TOKENS: CountCurrency(ref totalTokensBeforeBeginning, amountTokens); break;
            case CurrencyType.SCRAPS: CountCurrency(ref totalScrapsBeforeBeginning, amountScraps); break;
        }
    }

    private void CountCurrency(ref double balance, double amount)
    {
        StartPanelSideCurrencyAnim(currencyType, balance, amount);
        balance += amount;
    }
}
