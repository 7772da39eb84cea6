/*
 * Decides which totals stand in the beam of the menus and runs the side counters that count what
 * was collected. UpdateMenuCurrencies turns the open screen into one or two totals, and
 * ShowMenuCurrencies shows them and remembers them in menuCurrencies, so that a state without a
 * case of its own can show them again. UpdateDrops hands landed drops to one of two sets of side
 * counters, and UpdateSideCurrency keeps the totals on the running ones current. The counters come
 * from LayOutSideCurrencies, so the layout has to run before updates and before ReceivePickups.
 */
using Engine.Scene;

namespace Ui;

// Totals in the beam of the menus, and those that show themselves where something is collected.
public partial class UiManager
{
    private const int SIDE_CURRENCIES = 2;
    private const float SIDE_CURRENCY_Y = 640f;
    private const float SIDE_CURRENCIES_APART = 70f;
    private const float SIDE_CURRENCY_ICON_X = 34f;

    // At rest not even their ink is seen.
    private const float SIDE_CURRENCIES_BEYOND = 14f;

    /// <summary>What the beam shows; nothing leaves its place to the gold and the mode's name.</summary>
    private (Currency? First, Currency? Second, GameMode CoinType) menuCurrencies;

    /// <summary>Behind the menus.</summary>
    public PanelCurrencySide[] panelCurrencySides;

    /// <summary>Over everything, for what flies over the menus.</summary>
    public PanelCurrencySide[] panelCurrencyOnTop;

    /// <summary>
    /// Chooses by state alone, and passes the totals again on each call, so a changed amount or a
    /// currency that became null shows on the next one.
    /// </summary>
    private void UpdateMenuCurrencies()
    {
        switch (state)
        {
            case UiState.NONE or UiState.HUB:
                ShowMenuCurrencies(null, null);
                break;
            case UiState.MODE:
                // With only a first total the gold gives way, but the mode's name stays.
                ShowMenuCurrencies(sim.tokens, null);
                break;
            case UiState.HEROES or UiState.HEROES_NEW:
                // The mode goes along as the coin type and is remembered with it, so a popup over
                // this page draws the gold with the same type.
                ShowMenuCurrencies(sim.GetGold(), null, sim.currentGameMode);
                break;
            case UiState.ARTIFACTS:
                ShowMenuCurrencies(sim.credits, sim.mythstones);
                break;
            case UiState.SHOP:
                // Without dailies the second total is null, which leaves the mode's name in its
                // place.
                ShowMenuCurrencies(sim.credits, sim.hasDailies ? sim.aeons : null);
                break;
            case UiState.HEROES_GEAR or UiState.HEROES_SKILL or UiState.HEROES_TRINKETS or UiState.SELECT_TRINKET:
                ShowMenuCurrencies(sim.scraps, null);
                break;
            case UiState.MODE_UNLOCKS:
                ShowMenuCurrencies(sim.scraps, sim.mythstones);
                break;
            case UiState.HEROES_RUNES:
                ShowMenuCurrencies(sim.GetGold(), null);
                break;
            case UiState.HUB_ACHIEVEMENTS:
                ShowMenuCurrencies(sim.credits, sim.aeons);
                break;
            case UiState.HUB_ARTIFACTS:
                // These hub pages carry counters of their own, so the beam and menuCurrencies stay
                // as the state before left them.
                panelHubartifacts.menuShowCurrencyCredits.SetCurrency(sim.credits);
                panelHubartifacts.menuShowCurrencyMythstone.SetCurrency(sim.mythstones);
                break;
            case UiState.HUB_SHOP:
                panelHubShop.menuShowCurrencyCredits.SetCurrency(sim.credits);
                panelHubShop.menuShowCurrencyAeons.Node.Active = sim.hasDailies;
                if (sim.hasDailies)
                    panelHubShop.menuShowCurrencyAeons.SetCurrency(sim.aeons);
                break;
            // From the shop with dailies, for example, a state without a case repeats credits and
            // aeons. Outside the menus the call with two nulls also wipes the memory, so old
            // totals don't come back later.
            default:
                // A popup covers a page, but not its totals; over the battle there is its gold.
                if (isMenuUpForSound || isMenuHubStateForSound)
                    ShowMenuCurrencies(menuCurrencies.First, menuCurrencies.Second, menuCurrencies.CoinType);
                else
                    ShowMenuCurrencies(null, null);
                break;
        }
    }

    /// <summary>
    /// Each total and what it replaces are switched as opposites: the first against the gold, the
    /// second against the mode's name. Both the beam and the challenge's top hud are switched,
    /// whichever of them is in use.
    /// </summary>
    private void ShowMenuCurrencies(Currency? first, Currency? second, GameMode coinType = GameMode.STANDARD)
    {
        menuCurrencies = (first, second, coinType);
        menuShowCurrency[0].Node.Active = first != null;
        beamGold.Active = panelTopHudChallengeTimeWave.gold.Active = first == null;
        menuShowCurrency[1].Node.Active = second != null;
        textModeName.Active = panelTopHudChallengeTimeWave.textModeName.Active = second == null;
        if (first != null)
            menuShowCurrency[0].SetCurrency(first, coinType);
        if (second != null)
            menuShowCurrency[1].SetCurrency(second);
    }

    /// <summary>
    /// Looks for currency drops that have left the air and starts or renews a side counter for
    /// them. The text given here is the total at this moment; UpdateSideCurrency replaces it while
    /// the counter runs.
    /// </summary>
    private void UpdateDrops(World activeWorld)
    {
        // One bit for each currency, so many drops of one kind ask for a counter once per pass. A
        // currency with the value 3 sets 1 << 3 = 8, and the next drop of that kind finds the bit
        // and is passed over. This holds for enum values below 32, since an int shift wraps beyond
        // that.
        int shown = 0;
        List<Drop> drops = activeWorld.drops;
        for (int i = 0; i < drops.Count; i++)
        {
            // Gold is left out because it is counted in its own place in the beam, not in a side
            // counter.
            if (drops[i] is not DropCurrency drop || drop.state == Drop.State.AIR || drop.currencyType == CurrencyType.GOLD)
                continue;
            CurrencyType currency = drop.currencyType;
            // Only a drop that belongs to a screen and also wants a side counter goes to the set
            // on top. One that has a screen but not the wish falls to the next branch and is
            // counted behind the menus.
            if (drop.uiState != UiState.NONE && drop.showSideCurrency)
            {
                SetPanelCurrencySideTop(currency, sim.GetCurrency(currency).GetString());
            }
            else if (HasAccount(currency) && (shown & 1 << (int)currency) == 0)
            {
                shown |= 1 << (int)currency;
                SetPanelCurrencySide(currency, sim.GetCurrency(currency).GetString());
            }
        }
    }

    /// <summary>
    /// The currencies besides gold that a side counter can show. One that is missing here is
    /// skipped by the second branch of UpdateDrops and makes UpdateSideCurrency throw, so a new
    /// currency has to be added here first.
    /// </summary>
    private static bool HasAccount(CurrencyType currency) =>
        currency is CurrencyType.CREDITS or CurrencyType.MYTHSTONES or CurrencyType.SCRAPS or CurrencyType.TOKENS or CurrencyType.AEONS;

    public void SetPanelCurrencySide(CurrencyType currencyType, string text) => SetPanelCurrency(panelCurrencySides, currencyType, text);

    public void SetPanelCurrencySideTop(CurrencyType currencyType, string text) => SetPanelCurrency(panelCurrencyOnTop, currencyType, text);

    // The counter that shows this currency already, else a free one.
    private static void SetPanelCurrency(PanelCurrencySide[] panels, CurrencyType currencyType, string text)
    {
        // Remembers the first idle counter, but the search goes on, since a later one may show
        // this currency already. With the first idle and the second showing scraps, new scraps
        // renew the second instead of opening a twin.
        PanelCurrencySide? free = null;
        foreach (PanelCurrencySide panel in panels)
        {
            bool isShowing = panel.timer < PanelCurrencySide.Period;
            if (isShowing && panel.currencyType == currencyType)
            {
                panel.SetCurrency(currencyType, text);
                return;
            }
            if (!isShowing)
                free ??= panel;
        }
        // When all counters are busy with other currencies, free is null and the request is
        // dropped. A drop that is still in the list asks again at the next UpdateDrops.
        free?.SetCurrency(currencyType, text);
    }

    private void UpdateSideCurrency(World activeWorld, PanelCurrencySide[] panels)
    {
        foreach (PanelCurrencySide panel in panels)
        {
            // A timer at or past Period means the counter is idle, the same test by which
            // SetPanelCurrency finds a free one.
            if (panel.timer >= PanelCurrencySide.Period)
                continue;
            if (panel.currencyType != CurrencyType.GOLD && !HasAccount(panel.currencyType))
                throw new NotImplementedException();
            // Gold belongs to the active world, the other totals to the sim.
            Currency total = panel.currencyType == CurrencyType.GOLD ? activeWorld.gold : sim.GetCurrency(panel.currencyType);
            panel.panelCurrency.SetCurrency(total);
        }
    }

    /// <summary>Tells the battle where its pickups are counted, and takes those that fly over the screens.</summary>
    public void ReceivePickups(RenderManager renderManager)
    {
        // The targets are nodes made by the layout, so this has to come after it.
        renderManager._goldFlyTarget = imageGold;
        renderManager._goldTimeChallengeFlyTarget = panelTopHudChallengeTimeWave.imageGold;
        renderManager._dailyQuestFlyTarget = dailyQuestIndicatorWidget.dailyIcon;
        renderManager._shopFlyTarget = tabBarButtons[^1].imageSymbol;
        // The side counters rest beyond the edge; this is where the first one's sign stands when it has slid in.
        renderManager._currencySideFlyTarget.At = new(SIDE_CURRENCIES_BEYOND + PanelCurrencySide.XOffset + SIDE_CURRENCY_ICON_X, -SIDE_CURRENCY_Y);
        // The lists are read once, here; timers or counters made later would not be among these
        // nodes.
        renderManager.keptFree = [panelNextUnlockStage.Node, .. merchantItemTimers.Select(timer => timer.Node), .. panelCurrencySides.Select(panel => panel.Node)];
        flyingDrops.Add(renderManager._uiSceneRenderers);
    }

    private void LayOutMenuCurrencies(Node hud)
    {
        menuShowCurrency = [new MenuShowCurrency(isLarge: true), new MenuShowCurrency(isLarge: true)];
        // The first total stands exactly where LayOutBeam puts the gold's plate, the second by the
        // mode's name, so each can take the other's place.
        hud.Add(menuShowCurrency[0].Node.FromTop(140f, 42f), menuShowCurrency[1].Node.FromTop(444f, 42f));
    }

    private void LayOutCurrenciesOnTop(Node layer) => panelCurrencyOnTop = LayOutSideCurrencies(layer);

    private static PanelCurrencySide[] LayOutSideCurrencies(Node parent)
    {
        var panels = new PanelCurrencySide[SIDE_CURRENCIES];
        for (int i = 0; i < panels.Length; i++)
        {
            panels[i] = new PanelCurrencySide();
            // The edge node holds the resting place, and the counter's own node hangs in it and
            // can move without knowing its row. Y counts upwards, so the first row lies at -640
            // and the second at -710.
            var edge = new Node("SideCurrency") { Anchor = Anchor.TopRight, At = new(SIDE_CURRENCIES_BEYOND, -SIDE_CURRENCY_Y - i * SIDE_CURRENCIES_APART) };
            edge.Add(panels[i].Node);
            parent.Add(edge);
        }
        return panels;
    }
}
