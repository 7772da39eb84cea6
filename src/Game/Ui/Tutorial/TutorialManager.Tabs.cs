using Engine.Scene;

namespace Ui;

// A lesson for every tab, once there is a reason to open it.
public static partial class TutorialManager
{
    private const int TAB_MODE = 1;
    private const int TAB_HEROES = 2;
    private const int TAB_ARTIFACTS = 3;
    private const int TAB_SHOP = 4;

    /// <summary>Where the new artifact lies in the list.</summary>
    private const float CRAFT_IN_SIGHT = 0.68f;

    private const int FIRST_STAGES = 5;

    /// <summary>The shop's tiles are taller than buttons.</summary>
    private const float BELOW_TILE = -0.13f;

    private static void AdvanceTabs(float dt)
    {
        UiState shown = uiManager!.state;
        if (modeTab is ModeTab.UNLOCKED or ModeTab.IN_TAB)
        {
            modeTabPeriod += dt;
            if (modeTab == ModeTab.UNLOCKED ? shown == UiState.MODE : pressedOkay || shown != UiState.MODE)
                NextModeTabState();
        }
        if (shopTab is not (ShopTab.BEFORE_BEGIN or ShopTab.FIN))
        {
            shopTabPeriod += dt;
            if (shopTab switch
            {
                ShopTab.UNLOCKED or ShopTab.LOOTPACK_OPENED => shown == UiState.SHOP,
                // After a prestige there is nobody whose gear could be shown.
                ShopTab.GO_TO_GEARS => shown == UiState.HEROES_GEAR || sim!.activeWorld.heroes.Count == 0,
                _ => false,
            })
                NextShopTabState();
        }
        if (artifactsTab is not (ArtifactsTab.BEFORE_BEGIN or ArtifactsTab.FIN))
        {
            artifactsTabPeriod += dt;
            if (artifactsTab switch
            {
                ArtifactsTab.UNLOCKED or ArtifactsTab.CRAFTING_ARTIFACT => shown == UiState.ARTIFACTS,
                ArtifactsTab.SELECT_ARTIFACT => uiManager.panelArtifactScroller.selectedArtifactIndex >= 0,
                ArtifactsTab.SELECTED_ARTIFACT => pressedOkay || shown != UiState.ARTIFACTS,
                _ => false,
            })
                NextArtifactsTabState();
        }
        if (prestige is Prestige.UNLOCKED or Prestige.IN_TAB)
        {
            prestigePeriod += dt;
            // How long the player was away is known a moment after the first lessons begin, or the computer has slept with this one open.
            if (uiManager.IsGoldWaiting)
                prestige = Prestige.BEFORE_BEGIN;
            else if (prestige == Prestige.UNLOCKED && shown == UiState.MODE)
                NextPrestigeState();
        }
        // Else he would be told again after every page, and whenever he comes from the hub.
        if (postPrestige == PostPrestige.IN_TAB && HadTimeFor("TUTO_POST_PRESTIGE_1") && (shown != UiState.NONE || uiManager.IsNewsDue))
            NextPostPrestigeState();
    }

    private static bool UpdateAndCheckActiveModeTab()
    {
        switch (modeTab)
        {
            case ModeTab.BEFORE_BEGIN or ModeTab.FIN:
                return false;
            case ModeTab.UNLOCKED:
                Tell("TUTO_MODE_TAB0");
                PointAtTab(TAB_MODE);
                return true;
            case ModeTab.IN_TAB:
                TellWithOkay("TUTO_MODE_TAB1", -200f);
                return true;
            default:
                throw new NotImplementedException();
        }
    }

    private static bool UpdateAndCheckActiveShopTab()
    {
        switch (shopTab)
        {
            case ShopTab.BEFORE_BEGIN or ShopTab.FIN:
                return false;
            case ShopTab.UNLOCKED:
            // He left the tab while a boss kept the lesson silent.
            case ShopTab.IN_TAB when uiManager!.state == UiState.NONE:
                Tell("TUTO_SHOP_TAB0");
                PointAtTab(TAB_SHOP);
                return true;
            case ShopTab.IN_TAB:
                if (uiManager!.state == UiState.SHOP)
                {
                    Tell("TUTO_SHOP_TAB1", -400f);
                    SetArrow(pt, uiManager.panelShop.shopLootPacks[0].Node, isUp: false, isBlackCurtain: true, BELOW_TILE);
                }
                ptActive = uiManager.state != UiState.SHOP_LOOTPACK_SELECT;
                return true;
            case ShopTab.LOOTPACK_OPENED:
                ptActive = false;
                return true;
            case ShopTab.GO_TO_GEARS:
                LeadToGear();
                return true;
            default:
                throw new NotImplementedException();
        }
    }

    private static void LeadToGear()
    {
        switch (uiManager!.state)
        {
            case UiState.HEROES:
                Tell("TUTO_SHOP_TAB4", -300f);
                PointAtFirstPortrait();
                break;
            case UiState.HEROES_SKILL:
                Tell("TUTO_SHOP_TAB3", -200f);
                PointAtSubTab(uiManager!.panelGearScreen.buttonTab!);
                break;
            default:
                Tell("TUTO_SHOP_TAB2");
                PointAtTab(TAB_HEROES);
                break;
        }
    }

    private static void PointAtFirstPortrait() =>
        SetArrow(pt, uiManager!.panelHeroes.heroPanels[0].buttonHeroPortrait!.Node, isUp: false, isBlackCurtain: true);

    private static void PointAtSubTab(GameButton tab) => SetArrow(pt, tab.Node, isUp: false, isBlackCurtain: true);

    private static bool UpdateAndCheckActiveArtifactsTab()
    {
        if (artifactsTab is ArtifactsTab.BEFORE_BEGIN or ArtifactsTab.FIN)
            return false;
        spriteTutoChar = pt.spriteTutoCharAlchemist;
        PanelArtifactScroller list = uiManager!.panelArtifactScroller;
        switch (artifactsTab)
        {
            case ArtifactsTab.UNLOCKED:
                Tell("TUTO_ARTIFACTS_TAB0");
                PointAtTab(TAB_ARTIFACTS);
                break;
            case ArtifactsTab.IN_TAB:
                Tell("TUTO_ARTIFACTS_TAB1", -400f);
                PointAmongArtifacts(list.craftButton.Node);
                break;
            case ArtifactsTab.CRAFTING_ARTIFACT:
                ptActive = false;
                break;
            case ArtifactsTab.SELECT_ARTIFACT:
                Tell("TUTO_ARTIFACTS_TAB2", 200f);
                PointAmongArtifacts(list.buttonArtifacts[0].Node);
                break;
            case ArtifactsTab.SELECTED_ARTIFACT:
                TellWithOkay("TUTO_ARTIFACTS_TAB3", 200f);
                break;
            default:
                throw new NotImplementedException();
        }
        return true;
    }

    // While a boss keeps the lesson silent, the player can leave the tab.
    private static void PointAmongArtifacts(Node button)
    {
        if (uiManager!.state == UiState.ARTIFACTS)
            SetArrow(pt, button, isUp: false, isBlackCurtain: true);
        else
            PointAtTab(TAB_ARTIFACTS);
    }

    private static bool UpdateAndCheckActivePrestige()
    {
        switch (prestige)
        {
            case Prestige.BEFORE_BEGIN or Prestige.FIN:
                return false;
            case Prestige.UNLOCKED:
            case Prestige.IN_TAB when uiManager!.state == UiState.NONE:
                Tell("TUTO_PRESTIGE0");
                PointAtTab(TAB_MODE);
                return true;
            case Prestige.IN_TAB:
                if (uiManager!.state == UiState.MODE)
                {
                    Tell("TUTO_PRESTIGE1", -300f);
                    SetArrow(pt, uiManager.panelMode.buttonPrestige.Node, isUp: false, isBlackCurtain: true);
                }
                ptActive = uiManager.state != UiState.MODE_PRESTIGE;
                return true;
            default:
                throw new NotImplementedException();
        }
    }

    private static bool UpdateAndCheckActivePostPrestige()
    {
        if (postPrestige is PostPrestige.BEFORE_BEGIN or PostPrestige.FIN)
            return false;
        switch (postPrestige)
        {
            case PostPrestige.PRESTIGED:
                LeadToNextArtifact();
                return true;
            case PostPrestige.IN_TAB:
                SendOnNextRun();
                return true;
            default:
                throw new NotImplementedException(postPrestige.ToString());
        }
    }

    private static void LeadToNextArtifact()
    {
        UiState shown = uiManager!.state;
        bool isCraftable = sim!.CanCraftRegularArtifact();
        if (!isCraftable || IsReadOn(UiState.ARTIFACTS))
        {
            NextPostPrestigeState();
            ptActive = isCraftable;
        }
        else if (shown == UiState.ARTIFACTS)
        {
            spriteTutoChar = pt.spriteTutoCharAlchemist;
            TellWithOkay("TUTO_POST_PRESTIGE_3", -350f);
            uiManager.scrollView.VerticalPosition = CRAFT_IN_SIGHT;
        }
        else if (shown == UiState.NONE)
        {
            spriteTutoChar = pt.spriteTutoCharAlchemist;
            Tell("TUTO_POST_PRESTIGE_2");
            PointAtTab(TAB_ARTIFACTS);
        }
        else
        {
            ptActive = false;
        }
    }

    private static void SendOnNextRun()
    {
        if (uiManager!.state != UiState.NONE || uiManager.IsNewsDue)
            ptActive = false;
        else if (sim!.activeWorld.IsRaining())
            return;
        // It speaks of the first stage, which the heroes soon leave behind, also while the player only watches or is away.
        else if (pressedOkay || sim.activeWorld.GetStageNumber() > FIRST_STAGES)
            NextPostPrestigeState();
        else
            TellWithOkay("TUTO_POST_PRESTIGE_1");
    }
}
