namespace Ui;

// The way into a screen, the first time it is of use.
public static partial class TutorialManager
{
    private const float SKILL_SCREEN_WAITS = 2f;
    private const int NO_SKILL_SELECTED = -2;

    private static void AdvanceScreens(float dt)
    {
        if (skillScreen == SkillScreen.UNLOCKED)
        {
            skillScreenPeriod += dt;
            skillScreenTimer += dt;
            // Whoever has gone to the hub before it spoke hears it when he is back.
            if (uiManager!.IsInHubMenus())
                skillScreen = SkillScreen.BEFORE_BEGIN;
        }
        if (gearScreen == GearScreen.UNLOCKED)
        {
            gearScreenPeriod += dt;
            // The scraps may have gone into a feast while a boss kept the lesson silent.
            if (!uiManager!.CanShowTutorialGearScreen())
                gearScreen = GearScreen.BEFORE_BEGIN;
        }
        if (runeScreen == RuneScreen.UNLOCKED)
            runeScreenPeriod += dt;
        if (mythicalArtifactsTab == MythicalArtifactsTab.UNLOCKED)
        {
            mythicalArtifactsTabPeriod += dt;
            // Whoever has filled it without reading to the end need not hear of room.
            if (IsReadOn(UiState.ARTIFACTS) || (uiManager!.state == UiState.NONE && !sim!.HaveRoomToCraftMythicalArtifact()))
                mythicalArtifactsTab = MythicalArtifactsTab.FIN;
        }
        if (trinketShop == TrinketShop.UNLOCKED)
        {
            trinketShopPeriod += dt;
            if (pressedOkay)
                trinketShop = TrinketShop.FIN;
        }
    }

    private static bool UpdateAndCheckActiveSkillScreen()
    {
        if (!IsUnlocked((int)skillScreen, (int)SkillScreen.FIN))
            return false;
        if (skillScreenTimer < SKILL_SCREEN_WAITS)
        {
            ptActive = false;
            return true;
        }
        switch (uiManager!.state)
        {
            case UiState.HEROES:
                Tell("TUTO_SKILL_SCREEN1", -300f);
                PointAtFirstPortrait();
                break;
            case UiState.HEROES_GEAR:
                Tell("TUTO_SKILL_SCREEN2", -200f);
                PointAtSubTab(uiManager.panelSkillsScreen.buttonTab!);
                break;
            case UiState.HEROES_SKILL:
                Tell(uiManager.panelSkillsScreen.selectedBranchIndex == NO_SKILL_SELECTED ? "TUTO_SKILL_SCREEN3" : "TUTO_SKILL_SCREEN4", 450f);
                break;
            default:
                Tell("TUTO_SKILL_SCREEN0");
                PointAtTab(TAB_HEROES);
                break;
        }
        return true;
    }

    private static bool UpdateAndCheckActiveGearScreen()
    {
        if (!IsUnlocked((int)gearScreen, (int)GearScreen.FIN))
            return false;
        switch (uiManager!.state)
        {
            case UiState.HEROES:
                Tell("TUTO_GEAR_SCREEN3", -300f);
                PointAtFirstPortrait();
                break;
            // A portrait leads to what waits behind it.
            case UiState.HEROES_SKILL or UiState.HEROES_TRINKETS:
                Tell("TUTO_GEAR_SCREEN2", -200f);
                PointAtSubTab(uiManager.panelGearScreen.buttonTab!);
                break;
            case UiState.HEROES_GEAR:
                Tell("TUTO_GEAR_SCREEN1", 450f);
                SetArrow(pt, uiManager.panelGearScreen.panelGears[0].buttonUpgrade.Node, isUp: false, isBlackCurtain: true);
                break;
            default:
                Tell("TUTO_GEAR_SCREEN0");
                PointAtTab(TAB_HEROES);
                break;
        }
        return true;
    }

    private static bool UpdateAndCheckActiveRuneScreen()
    {
        if (!IsUnlocked((int)runeScreen, (int)RuneScreen.FIN))
            return false;
        switch (uiManager!.state)
        {
            case UiState.HEROES_RUNES:
                PanelRune rune = uiManager.panelHeroesRunes.panelRunes[0];
                Tell("TUTO_RUNE_SCREEN2", -400f);
                SetArrow(pt, [rune.buttonUse.Node, rune.buttonRemove.Node], isUp: false, isBlackCurtain: true);
                break;
            case UiState.HEROES:
                Tell("TUTO_RUNE_SCREEN1", -100f);
                SetArrow(pt, uiManager.panelHeroes.panelTotem.buttonHeroPortrait!.Node, isUp: false, isBlackCurtain: true);
                break;
            default:
                Tell("TUTO_RUNE_SCREEN0");
                PointAtTab(TAB_HEROES);
                break;
        }
        return true;
    }

    private static bool UpdateAndCheckActiveMythicalArtifacts()
    {
        if (!IsUnlocked((int)mythicalArtifactsTab, (int)MythicalArtifactsTab.FIN))
            return false;
        PanelArtifactScroller list = uiManager!.panelArtifactScroller;
        if (uiManager.state != UiState.ARTIFACTS)
        {
            Tell("TUTO_MYTHICAL_ARTIFACTS_0");
            PointAtTab(TAB_ARTIFACTS, isBlackCurtain: false);
        }
        else if (list.isLookingAtMythical)
        {
            TellWithOkay("TUTO_MYTHICAL_ARTIFACTS_2", -420f);
        }
        else
        {
            Tell("TUTO_MYTHICAL_ARTIFACTS_1", -200f);
            SetArrow(pt, list.buttonTabMythical.Node, isUp: false, isBlackCurtain: true);
        }
        return true;
    }

    private static bool UpdateAndCheckActiveTrinketShop()
    {
        if (!IsUnlocked((int)trinketShop, (int)TrinketShop.FIN))
            return false;
        if (uiManager!.state == UiState.SHOP)
        {
            TellWithOkay("TUTO_TRINKET_SHOP_1", 350f);
            SetArrow(pt, uiManager.panelShop.panelTrinket.Node, isUp: false, isBlackCurtain: true, BELOW_TILE);
        }
        else
        {
            Tell("TUTO_TRINKET_SHOP_0");
            PointAtTab(TAB_SHOP);
        }
        return true;
    }

    // Most short tracks: not begun, running, over.
    private static bool IsUnlocked(int state, int end)
    {
        if (state < 0 || state > end)
            throw new NotImplementedException();
        return state > 0 && state < end;
    }
}
