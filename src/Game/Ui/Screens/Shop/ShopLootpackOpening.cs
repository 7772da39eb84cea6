using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;

namespace Ui;

/// <summary>
/// A chest gives away what it holds, piece by piece. The player owns everything already; this only shows it.
/// Each phase ends by itself or with a tap, and a card that was turned over waits for a tap.
/// </summary>
public partial class ShopLootpackOpening : VhoBehaviour
{
    public enum State { Begin, OpenChest, GearBegin, GearOpen, GearReceive, GearScraps, GearFadeOut, CurrencyCard, CurrencyCardFadeOut, RuneCard, RuneCardFadeOut, TrinketCard, TrinketCardFadeOut }
    public enum SubState { None, LootSimpleGearFadeOut }

    public float periodChestFirst = 0.6f, periodOpenChest = 0.8f;
    public bool clicked;
    public State state;
    public bool animating;
    public float timer, period;
    public bool finished, resultsReceived;

    public Node canvasGroup;
    public GameButton gameButton;
    public Node chestTransform;
    public ChestSpine chestSpine;

    /// <summary>The chest on the list that follows.</summary>
    public ChestSpine chestSpineSummary;

    public NotificationBadge notificationBadge;
    public PanelCurrencySide panelCurrencySide;

    public double totalCreditsBeforeBeginning, totalTokensBeforeBeginning, totalScrapsBeforeBeginning;
    public bool creditsWillDrop, tokensWillDrop, scrapsWillDrop;
    public double amountCredits, amountTokens, amountScraps;
    public int numItemsLeft;
    public ShopPack selectedShopPack;
    public float panelSideCurrencyTimer = 1f;
    public CurrencyType panelSideCurrencyType;
    public double panelSideCurrencyAmountStart, panelSideCurrencyAmountAdd;

    private float step;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        gameButton.onDown = OnClicked;
        RememberPlaces();
        ResetStuff();
    }

    public void OnClicked() => clicked = true;

    public void ResetStuff()
    {
        gearParent.Scale = Vector3.Zero;
        heroRow.Alpha = 0f;
        gearCanvasGroup.Alpha = 0f;
        smallCard.Active = trinketCard.Active = false;
    }

    public void SetLootpack(ShopPack pack)
    {
        selectedShopPack = pack;
        chestSpine.SetSkin(pack, true);
        chestSpineSummary.Node.Scale = Vector3.One;
        chestSpineSummary.SetSkin(pack, false);
        chestSpine.Spawn();
        chestSpine.Node.Scale = Vector3.Zero;
        canvasGroup.Alpha = 0f;
        finished = resultsReceived = clicked = false;
        // The last pack may have ended with the purse still out.
        panelCurrencySide.Hide();
        HideCoins();
        textLootSimpleCount.Color = Color.White.WithAlpha(0f);
        runeIndex = trinketIndex = gearIndex = 0;
        numItemsLeft = 0;
        ResetStuff();
        Enter(State.Begin);
        EnterSub(SubState.None);
    }

    public static float GetChestScale(ShopPack pack) => pack is ShopPackLootpackRare or ShopPackLootpackEpic or ShopPackCurrency or ShopPackRune or ShopPackStarter or ShopPackToken ? 0.8f : 1f;

    public override void VhoUpdate(float dt)
    {
        step = dt;
        UpdateCoins(dt);
        UpdateState(dt);
        notificationBadge.numNotifications = numItemsLeft;
        UpdateSideCurrency(dt);
        clicked = false;
    }

    private void UpdateState(float dt)
    {
        if (!animating)
        {
            Advance();
            return;
        }
        timer += dt;
        if (timer <= period && !clicked)
        {
            Animate(timer / period);
            return;
        }
        animating = false;
        Complete();
    }

    private void Enter(State next)
    {
        state = next;
        timer = 0f;
        animating = true;
        switch (next)
        {
            case State.Begin:
                period = periodChestFirst;
                panelSideCurrencyTimer = 1f;
                break;
            case State.OpenChest:
                period = periodOpenChest;
                chestSpine.Open();
                break;
            case State.CurrencyCard: BeginCurrencyCard(); break;
            case State.RuneCard: BeginRuneCard(); break;
            case State.TrinketCard: BeginTrinketCard(); break;
            case State.CurrencyCardFadeOut or State.RuneCardFadeOut or State.TrinketCardFadeOut:
                period = periodSmallCardFadeOut;
                break;
            case State.GearBegin: BeginGear(); break;
            case State.GearOpen: BeginGearOpen(); break;
            case State.GearReceive: BeginGearReceive(); break;
            case State.GearScraps: BeginGearScraps(); break;
            case State.GearFadeOut: period = periodGearFadeOut; break;
        }
    }

    private void Animate(float r)
    {
        switch (state)
        {
            case State.Begin:
                canvasGroup.Alpha = r;
                if (r > 0.5f)
                    ShowChest();
                break;
            case State.CurrencyCard or State.RuneCard: AnimSmallCardAppearing(r); break;
            case State.CurrencyCardFadeOut or State.RuneCardFadeOut: canvasGroupSmallCard.Alpha = 1f - r; break;
            case State.TrinketCard: AnimTrinketCardAppearing(r); break;
            case State.TrinketCardFadeOut: canvasGroupTrinketCard.Alpha = 1f - r; break;
            case State.GearBegin: AnimGearBegin(); break;
            case State.GearOpen: AnimGearOpen(r); break;
            case State.GearReceive: AnimGearReceive(r); break;
            case State.GearScraps: AnimGearScraps(r); break;
            case State.GearFadeOut when gearCanvasGroup.Alpha > 0f: gearCanvasGroup.Alpha = heroRow.Alpha = 1f - r; break;
        }
    }

    // The last pose of a phase, however it ended.
    private void Complete()
    {
        switch (state)
        {
            case State.Begin:
                canvasGroup.Alpha = 1f;
                ShowChest();
                break;
            case State.CurrencyCard:
                CountCurrency();
                AnimSmallCardAppeared();
                break;
            case State.RuneCard: AnimSmallCardAppeared(); break;
            case State.CurrencyCardFadeOut or State.RuneCardFadeOut: canvasGroupSmallCard.Alpha = 0f; break;
            case State.TrinketCard: AnimTrinketCardAppeared(); break;
            case State.TrinketCardFadeOut: canvasGroupTrinketCard.Alpha = 0f; break;
            case State.GearBegin: PlaceGear(1f); break;
            case State.GearOpen: CompleteGearOpen(); break;
            case State.GearReceive: CompleteGearReceive(); break;
            case State.GearScraps: CompleteGearScraps(); break;
            case State.GearFadeOut: gearCanvasGroup.Alpha = heroRow.Alpha = 0f; break;
        }
    }

    // What follows a phase that has ended. Cards that were turned over wait for a tap.
    private void Advance()
    {
        switch (state)
        {
            case State.Begin: Enter(State.OpenChest); break;
            case State.OpenChest or State.CurrencyCardFadeOut: RevealNext(); break;
            case State.RuneCardFadeOut: RevealNextRune(); break;
            case State.TrinketCardFadeOut: RevealNextTrinket(); break;
            case State.GearBegin: Enter(State.GearOpen); break;
            case State.GearFadeOut: RevealNextGear(); break;
            case var _ when !clicked: break;
            case State.CurrencyCard: Enter(State.CurrencyCardFadeOut); break;
            case State.RuneCard: Enter(State.RuneCardFadeOut); break;
            case State.TrinketCard: Enter(State.TrinketCardFadeOut); break;
            case State.GearOpen: Enter(lootGearChanges[gearIndex].scraps != 0.0 ? State.GearScraps : State.GearReceive); break;
            case State.GearReceive: Enter(State.GearFadeOut); break;
            case State.GearScraps: PutCoinsAway(); break;
        }
    }

    // Currencies first, then runes, trinkets and gear.
    private void RevealNext()
    {
        if (creditsWillDrop)
            ShowCurrency(ref creditsWillDrop, CurrencyType.CREDITS);
        else if (tokensWillDrop)
            ShowCurrency(ref tokensWillDrop, CurrencyType.TOKENS);
        else if (scrapsWillDrop)
            ShowCurrency(ref scrapsWillDrop, CurrencyType.SCRAPS);
        else if (runeIndex < runesEarned.Count)
            Enter(State.RuneCard);
        else
            RevealTrinketsAndGears();
    }

    private void ShowCurrency(ref bool willDrop, CurrencyType currency)
    {
        willDrop = false;
        currencyType = currency;
        Enter(State.CurrencyCard);
    }

    private void RevealNextRune()
    {
        runeIndex++;
        if (runeIndex < runesEarned.Count)
            Enter(State.RuneCard);
        else
            RevealTrinketsAndGears();
    }

    private void RevealNextTrinket()
    {
        trinketIndex++;
        RevealTrinketsAndGears();
    }

    private void RevealNextGear()
    {
        gearIndex++;
        RevealTrinketsAndGears();
    }

    private void RevealTrinketsAndGears()
    {
        if (trinketIndex < trinketsEarned.Count)
            Enter(State.TrinketCard);
        else if (gearIndex < lootGears.Count)
            Enter(State.GearBegin);
        else
            Finish();
    }

    private void Finish()
    {
        if (finished)
            return;
        finished = true;
        chestSpineSummary.NewItemAppears();
        chestSpineSummary.skeletonGraphic.Color = Color.White;
        // The counter shows its final value before the list covers it.
        if (panelSideCurrencyTimer < 1f)
            panelSideCurrencyTimer = 1f - 0.5f * step;
    }

    private void ShowChest()
    {
        if (chestSpine.Node.Scale.X != 0f)
            return;
        chestSpine.Node.Scale = new Vector3(GetChestScale(selectedShopPack));
        chestSpine.Spawn();
    }

    /// <summary>The counter at the side runs from the old balance to the new one.</summary>
    public void StartPanelSideCurrencyAnim(CurrencyType currency, double start, double add)
    {
        panelCurrencySide.SetCurrency(currency, GameMath.GetDoubleString(start));
        (panelSideCurrencyType, panelSideCurrencyAmountStart, panelSideCurrencyAmountAdd, panelSideCurrencyTimer) = (currency, start, add, 0f);
    }

    private void UpdateSideCurrency(float dt)
    {
        const float BEGIN = 0.5f;
        if (panelSideCurrencyTimer >= 1f)
            return;
        panelSideCurrencyTimer += dt;
        double share = panelSideCurrencyTimer >= 1f ? 1.0
            : panelSideCurrencyTimer < BEGIN ? 0.0
            : Easing.SineEaseOut(panelSideCurrencyTimer - BEGIN, 0f, 1f, BEGIN);
        panelCurrencySide.SetCurrency(panelSideCurrencyType, GameMath.GetDoubleString(panelSideCurrencyAmountStart + panelSideCurrencyAmountAdd * share));
    }

    // There is no third dimension: a card that turns gets narrow and wide again.
    private static void Turn(Node card, float scale, float f) => card.Scale = new Vector3(scale * MathF.Abs(MathF.Cos(MathF.PI * f)), scale, scale);
}
