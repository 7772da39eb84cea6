using Engine.Scene;

namespace Ui;

// Charms: choosing one, the collection, packs and levels.
public static partial class TutorialManager
{
    private const int TAB_RUNNING_CHARMS = 3;
    private const float SHOP_SCROLLS = 0.2f;
    private const float CHARM_PACKS_IN_SIGHT = 0.65f;

    /// <summary>Seconds until the shop has scrolled to the charm packs.</summary>
    private static float waitTime;

    private static Node[] liftedCards = [];

    public static void OnCharmSelectionAvailable()
    {
        if (firstCharm != FirstCharm.BEFORE_BEGIN)
            return;
        if (uiManager != null)
            uiManager.state = UiState.NONE;
        NextFirstCharmState();
    }

    public static void CharmCollectionReady()
    {
        if (charmHub == CharmHub.BEFORE_BEGIN)
            NextCharmHubState();
    }

    public static void CharmsPackAvailable()
    {
        if (firstCharmPack == FirstCharmPack.BEFORE_BEGIN)
            NextFirstCharmPackState();
    }

    public static void CharmUpgradeAvailable()
    {
        if (charmLevelUp == CharmLevelUp.BEFORE_BEGIN)
            NextCharmLevelUpState();
    }

    public static void NextFirstCharmState() => firstCharm += firstCharm < FirstCharm.FIN ? 1 : 0;
    public static void NextCharmHubState() => charmHub += charmHub < CharmHub.FIN ? 1 : 0;
    public static void NextFirstCharmPackState() => firstCharmPack += firstCharmPack < FirstCharmPack.FIN ? 1 : 0;
    public static void NextCharmLevelUpState() => charmLevelUp += charmLevelUp < CharmLevelUp.FIN ? 1 : 0;

    private static void AdvanceCharms(float dt)
    {
        UiState shown = uiManager!.state;
        // The way out of the rift may have begun before the charm came, or the rift has ended behind a page.
        if (firstCharm is not (FirstCharm.BEFORE_BEGIN or FirstCharm.FIN)
            && (shown == UiState.HUB || sim!.activeWorld.activeChallenge is not ChallengeRift { state: Challenge.State.ACTION }))
            firstCharm = FirstCharm.BEFORE_BEGIN;
        if (firstCharm switch
        {
            FirstCharm.WARNING => shown == UiState.CHARM_SELECTING,
            // The curtain waits until the new charm has flown to its place.
            FirstCharm.WAIT_SELECT => shown == UiState.NONE && !uiManager.charmEffectsPanel.isAnimatingNewCharm,
            FirstCharm.SHOW_COLLECTION => shown == UiState.RIFT_RUN_CHARMS,
            FirstCharm.EXPLAIN_EFFECTS or FirstCharm.EXPLAIN_TRIGGER => pressedOkay,
            _ => false,
        })
            NextFirstCharmState();

        if (charmHub == CharmHub.OPEN_COLLECTION && shown is not (UiState.HUB or UiState.HUB_CHARMS))
            charmHub = CharmHub.BEFORE_BEGIN;
        else if (charmHub switch
        {
            CharmHub.OPEN_COLLECTION => shown == UiState.HUB_CHARMS,
            CharmHub.MESSAGE_1 or CharmHub.MESSAGE_2 => pressedOkay,
            _ => false,
        })
            NextCharmHubState();

        AdvanceFirstCharmPack(shown, dt);
        if (charmLevelUp switch
        {
            CharmLevelUp.EXIT_SHOP => shown == UiState.HUB,
            CharmLevelUp.OPEN_COLLECTION => shown == UiState.HUB_CHARMS,
            CharmLevelUp.SELECT_CHARM => shown == UiState.CHARM_INFO_POPUP,
            CharmLevelUp.EXPLAIN_LEVELUP => pressedOkay || shown == UiState.HUB_CHARMS,
            _ => false,
        })
            NextCharmLevelUpState();
    }

    private static void AdvanceFirstCharmPack(UiState shown, float dt)
    {
        switch (firstCharmPack)
        {
            case FirstCharmPack.OPEN_SHOP when shown == UiState.HUB_SHOP:
                waitTime = SHOP_SCROLLS;
                NextFirstCharmPackState();
                break;
            case FirstCharmPack.OPEN_SHOP when shown != UiState.HUB:
                firstCharmPack = FirstCharmPack.BEFORE_BEGIN;
                break;
            case FirstCharmPack.WAIT_TO_OPEN:
                waitTime -= dt;
                if (waitTime <= 0f)
                    NextFirstCharmPackState();
                break;
            case FirstCharmPack.OPEN_PACK when shown == UiState.SHOP_CHARM_PACK_OPENING:
                NextFirstCharmPackState();
                break;
        }
    }

    private static bool UpdateAndCheckFirstCharmComplete()
    {
        switch (firstCharm)
        {
            case FirstCharm.BEFORE_BEGIN or FirstCharm.FIN or FirstCharm.WAIT_SELECT:
                return false;
            case FirstCharm.WARNING:
                Tell("TUTO_RIFT_03");
                SetArrow(pt, uiManager!.charmSelectWidget.Node, isUp: true, isBlackCurtain: true, -0.1f);
                break;
            case FirstCharm.SHOW_COLLECTION:
                ptActive = uiManager!.state == UiState.NONE;
                if (!ptActive)
                    break;
                Tell("TUTO_RIFT_04", -220f);
                PointAtTab(TAB_RUNNING_CHARMS);
                break;
            case FirstCharm.EXPLAIN_EFFECTS:
                CharmCardInfo info = GetFirstRunningCharm();
                TellWithOkay("TUTO_RIFT_05", -19.5f);
                info.descBackground.Color = info.background.Color;
                MaskElements(info.descBackground);
                break;
            case FirstCharm.EXPLAIN_TRIGGER:
                TellWithOkay("TUTO_RIFT_06", -19.5f);
                MaskElements(GetFirstRunningCharm().activationBackground);
                break;
            default:
                throw new NotImplementedException();
        }
        return true;
    }

    private static CharmCardInfo GetFirstRunningCharm() => uiManager!.panelRunningCharms.runningCharmCards[0].charmCardInfo;

    private static bool UpdateAndCheckCharmHubComplete()
    {
        switch (charmHub)
        {
            case CharmHub.BEFORE_BEGIN or CharmHub.FIN:
                return false;
            case CharmHub.OPEN_COLLECTION:
                Tell("TUTO_RIFT_07", -318f);
                PointAtHubButton(uiManager!.panelHub.buttonCharms);
                break;
            case CharmHub.MESSAGE_1 or CharmHub.MESSAGE_2 when uiManager!.state != UiState.HUB_CHARMS:
                ptActive = false;
                break;
            case CharmHub.MESSAGE_1:
                TellWithOkay("TUTO_RIFT_08", -290f);
                MaskElements();
                break;
            case CharmHub.MESSAGE_2:
                TellAtRight("TUTO_RIFT_09", 320f);
                MaskElements(uiManager!.panelHubCharms.bonusTabParent);
                ptOkayActive = true;
                break;
            default:
                throw new NotImplementedException();
        }
        return true;
    }

    private static void PointAtHubButton(GameButton button) => SetArrow(pt, button.Node, isUp: true, isBlackCurtain: true, -0.15f);

    private static bool UpdateAndCheckFirstCharmPackComplete()
    {
        switch (firstCharmPack)
        {
            case FirstCharmPack.BEFORE_BEGIN or FirstCharmPack.FIN:
                return false;
            case FirstCharmPack.OPEN_SHOP when uiManager!.state == UiState.HUB:
                Tell("TUTO_RIFT_10", -168f);
                PointAtHubButton(uiManager.panelHub.buttonShop);
                return true;
            case FirstCharmPack.OPEN_SHOP:
                break;
            case FirstCharmPack.WAIT_TO_OPEN:
                uiManager!.panelHubShop.MoveScrollTo(CHARM_PACKS_IN_SIGHT);
                MaskElements();
                break;
            case FirstCharmPack.OPEN_PACK when uiManager!.state == UiState.HUB_SHOP:
                uiManager.panelHubShop.MoveScrollTo(CHARM_PACKS_IN_SIGHT);
                SetArrow(pt, uiManager.panelShop.shopCharmPacks[0].Node, isUp: false, isBlackCurtain: true, BELOW_TILE);
                break;
            case FirstCharmPack.OPEN_PACK:
                break;
            default:
                throw new NotImplementedException();
        }
        ptActive = false;
        return true;
    }

    private static bool UpdateAndCheckCharmLevelUpComplete()
    {
        UiManager ui = uiManager!;
        switch (charmLevelUp)
        {
            case CharmLevelUp.BEFORE_BEGIN or CharmLevelUp.FIN:
                return false;
            case CharmLevelUp.EXIT_SHOP when ui.state == UiState.HUB_SHOP:
                TellAtRight("TUTO_RIFT_11", 0f);
                SetArrow(pt, [ui.panelHubShop.buttonBack.Node, ui.panelHubShop.headerParent], isUp: false, isBlackCurtain: true, 0.1f, xOffset: 0.05f);
                break;
            case CharmLevelUp.OPEN_COLLECTION when ui.state == UiState.HUB:
                Tell("TUTO_RIFT_12", -318f);
                PointAtHubButton(ui.panelHub.buttonCharms);
                break;
            case CharmLevelUp.SELECT_CHARM when ui.state == UiState.HUB_CHARMS:
                LeadToCharm(ui.panelHubCharms);
                break;
            case CharmLevelUp.EXPLAIN_LEVELUP:
                TellWithOkay("TUTO_RIFT_14", 300f);
                break;
            case > CharmLevelUp.FIN or < CharmLevelUp.BEFORE_BEGIN:
                throw new NotImplementedException();
            default:
                ptActive = false;
                break;
        }
        return true;
    }

    // The whole collection lies above the curtain; only the arrow tells which card is meant.
    private static void LeadToCharm(PanelHubCharms page)
    {
        CharmCard? chosen = page.GetCharmReadyToUpgradeOrFirst(sim!, out int row);
        Tell("TUTO_RIFT_13", row > 1 ? 70f : -310f);
        if (chosen == null)
        {
            MaskElements();
            return;
        }
        int count = page.charmCards.Count;
        if (liftedCards.Length != count + 2)
            liftedCards = new Node[count + 2];
        int next = 0;
        liftedCards[next++] = chosen.Node;
        for (int i = count - 1; i >= 0; i--)
        {
            if (page.charmCards[i] != chosen)
                liftedCards[next++] = page.charmCards[i].Node;
        }
        liftedCards[next++] = page.lines;
        liftedCards[next] = page.mainBackground;
        SetArrow(pt, liftedCards, isUp: false, isBlackCurtain: true, 0.16f);
    }
}
