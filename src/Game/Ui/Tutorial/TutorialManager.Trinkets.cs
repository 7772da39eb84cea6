using Engine.Host;
using Engine.Scene;

namespace Ui;

// The first trinket, the drawers and the daily quest.
public static partial class TutorialManager
{
    /// <summary>From above, the arrow would stand in the speaker's bubble.</summary>
    private const float ON_BUTTON = -0.13f;

    public static void HasTrinketAndFirstHeroThatCanEquipIt()
    {
        if (trinketHeroTab == TrinketHeroTab.BEFORE_BEGIN)
            trinketHeroTab = TrinketHeroTab.UNLOCKED;
    }

    public static void MineUnlocked()
    {
        if (mineUnlock == MineUnlock.BEFORE_BEGIN && sim!.CanCollectMine(sim.mineScrap))
            mineUnlock = MineUnlock.UNLOCKED;
    }

    public static void DailyUnlocked()
    {
        if (dailyUnlock != DailyUnlock.BEFORE_BEGIN || !sim!.hasDailies || sim.dailyQuest == null)
            return;
        Log.Message("DAILY UNLOCKED");
        dailyUnlock = DailyUnlock.UNLOCKED;
    }

    public static void DailyCompleted()
    {
        if (dailyComplete == DailyComplete.BEFORE_BEGIN && sim!.hasDailies && sim.CanCollectDailyQuest())
            dailyComplete = DailyComplete.UNLOCKED;
    }

    private static void AdvanceTrinkets(float dt)
    {
        UiState shown = uiManager!.state;
        if (trinketHeroTab is not (TrinketHeroTab.BEFORE_BEGIN or TrinketHeroTab.FIN))
        {
            trinketHeroTabPeriod += dt;
            bool isWorn = sim!.allHeroes.Exists(static hero => hero.trinket != null);
            // Whoever dressed any hero while a boss kept the lesson silent has found the way.
            if (trinketHeroTab == TrinketHeroTab.UNLOCKED && isWorn)
                trinketHeroTab = TrinketHeroTab.EQUIP;
            if (trinketHeroTab switch
            {
                TrinketHeroTab.UNLOCKED => shown == UiState.SELECT_TRINKET,
                TrinketHeroTab.EQUIP => isWorn,
                // Other lessons end with an "Okay", too, while this one waits for its page.
                TrinketHeroTab.EFFECTS => pressedOkay && shown == UiState.HEROES_TRINKETS && IsShownHeroDressed(),
                TrinketHeroTab.TIMER_WARNING => pressedOkay || shown != UiState.HEROES_TRINKETS,
                _ => pressedOkay,
            })
                trinketHeroTab++;
        }
        // The only trinket can be taken apart in the hub while a boss keeps the lesson silent.
        if (trinketHeroTab == TrinketHeroTab.UNLOCKED && !sim!.HasAnyTrinket())
            trinketHeroTab = TrinketHeroTab.BEFORE_BEGIN;
        if (mineUnlock == MineUnlock.UNLOCKED && IsReadOn(UiState.SHOP_MINE))
            mineUnlock = MineUnlock.FIN;
        // Whoever has collected the quest while a boss kept the lesson silent knows the way, and the note is gone.
        if (dailyUnlock == DailyUnlock.UNLOCKED && (pressedOkay || sim!.dailyQuest == null))
            dailyUnlock = DailyUnlock.FIN;
        if (dailyComplete == DailyComplete.UNLOCKED && !sim!.CanCollectDailyQuest())
            dailyComplete = DailyComplete.FIN;
    }

    private static bool IsShownHeroDressed() => uiManager!.selectedHeroGearSkills?.GetData().GetDataBase().trinket != null;

    private static bool UpdateAndCheckActiveTrinketHeroTab()
    {
        PanelTrinketsScreen page = uiManager!.panelTrinketsScreen, choice = uiManager.panelSelectTrinket;
        UiState shown = uiManager.state;
        switch (trinketHeroTab)
        {
            case TrinketHeroTab.BEFORE_BEGIN or TrinketHeroTab.FIN:
            // Whoever went elsewhere is left in peace until he comes back.
            case TrinketHeroTab.EQUIP or TrinketHeroTab.EFFECTS when shown is not (UiState.HEROES_TRINKETS or UiState.SELECT_TRINKET):
            case TrinketHeroTab.EFFECTS when !IsShownHeroDressed():
                return false;
            case TrinketHeroTab.UNLOCKED:
            case TrinketHeroTab.EQUIP when shown == UiState.HEROES_TRINKETS:
                LeadToTrinkets(page);
                break;
            case TrinketHeroTab.EQUIP when choice.selected < 0:
                Tell("TUTO_TRINKET_HERO_TAB_4", -250f);
                PointAtTrinketButton(choice.buttonSelectTrinkets![0].gameButton, isUp: false);
                break;
            case TrinketHeroTab.EQUIP:
                Tell("TUTO_TRINKET_HERO_TAB_5", 430f);
                PointAtTrinketButton(choice.buttonEquip!, isUp: true);
                break;
            case TrinketHeroTab.EFFECTS when shown == UiState.HEROES_TRINKETS:
                TellWithOkay("TUTO_TRINKET_HERO_TAB_7", 350f);
                PointAtLastEffect(page);
                break;
            case TrinketHeroTab.EFFECTS:
                Tell("TUTO_TRINKET_HERO_TAB_6");
                SetArrow(pt, choice.buttonCloses![0].Node, isUp: false, isBlackCurtain: true);
                break;
            case TrinketHeroTab.QUEST:
                TellWithOkay("TUTO_TRINKET_HERO_TAB_8", -70f);
                if (shown == UiState.HEROES_TRINKETS && page.parentSelected.Active)
                    SetArrow(pt, page.selectedTrinketStateParent, isUp: true, isBlackCurtain: true);
                break;
            case TrinketHeroTab.TIMER_WARNING:
                TellWithOkay("TUTO_TRINKET_HERO_TAB_9", -70f);
                break;
            default:
                throw new NotImplementedException();
        }
        return true;
    }

    // The curtain takes all other taps, so it stays up while this button cannot be pressed.
    private static void PointAtTrinketButton(GameButton button, bool isUp)
    {
        if (button.Node.Active && button.interactable)
            SetArrow(pt, button.Node, isUp, isBlackCurtain: true, isUp ? ON_BUTTON : 0f);
    }

    private static void PointAtLastEffect(PanelTrinketsScreen page)
    {
        PanelTrinketEffect[] lines = page.panelTrinketEffects;
        ReadOnlySpan<Node> lastFirst = [lines[2].Node, lines[1].Node, lines[0].Node];
        if (page.parentSelected.Active)
            SetArrow(pt, lastFirst[(2 - Array.FindLastIndex(lines, line => line.Node.Active))..], isUp: false, isBlackCurtain: true);
    }

    private static void LeadToTrinkets(PanelTrinketsScreen page)
    {
        switch (uiManager!.state)
        {
            case UiState.HEROES_GEAR or UiState.HEROES_SKILL:
                Tell("TUTO_TRINKET_HERO_TAB_2", -100f);
                PointAtSubTab(page.buttonTab!);
                break;
            case UiState.HEROES:
                Tell("TUTO_TRINKET_HERO_TAB_1", -350f);
                PointAtFirstPortrait();
                break;
            case UiState.HEROES_TRINKETS:
                Tell("TUTO_TRINKET_HERO_TAB_3", 100f);
                PointAtTrinketButton(page.buttonEquip!, isUp: true);
                break;
            default:
                Tell("TUTO_TRINKET_HERO_TAB_0");
                PointAtTab(TAB_HEROES);
                break;
        }
    }

    private static bool UpdateAndCheckActiveMineShop()
    {
        if (!IsUnlocked((int)mineUnlock, (int)MineUnlock.FIN))
            return false;
        switch (uiManager!.state)
        {
            case UiState.NONE:
                Tell("TUTO_MINE_SHOP1", -150f);
                PointAtTab(TAB_SHOP);
                break;
            case UiState.SHOP:
                Tell("TUTO_MINE_SHOP2", 370f);
                SetArrow(pt, uiManager.panelShop.panelMineScrap.Node, isUp: true, isBlackCurtain: true);
                break;
            case UiState.SHOP_MINE:
                TellWithOkay("TUTO_MINE_SHOP3", -200f);
                break;
        }
        return true;
    }

    private static bool UpdateAndCheckDailyUnlock()
    {
        if (!IsUnlocked((int)dailyUnlock, (int)DailyUnlock.FIN))
            return false;
        switch (uiManager!.state)
        {
            case UiState.NONE:
                Tell("TUTO_DAILY_QUEST_START_1", -150f);
                PointAtDailyQuest();
                break;
            case UiState.HUB_ACHIEVEMENTS:
                TellWithOkay("TUTO_DAILY_QUEST_START_2", -200f);
                SetArrow(pt, uiManager.panelAchievements.panelDailyQuest.Node, isUp: false, isBlackCurtain: true, -0.25f);
                break;
        }
        return true;
    }

    private static bool UpdateAndCheckDailyComplete()
    {
        if (!IsUnlocked((int)dailyComplete, (int)DailyComplete.FIN))
            return false;
        switch (uiManager!.state)
        {
            case UiState.NONE:
                Tell("TUTO_DAILY_QUEST_COMPLETE_1", -150f);
                PointAtDailyQuest();
                break;
            case UiState.HUB_ACHIEVEMENTS:
                Tell("TUTO_DAILY_QUEST_COMPLETE_2", -200f);
                SetArrow(pt, uiManager.panelAchievements.panelDailyQuest.buttonCollect.Node, isUp: false, isBlackCurtain: true);
                break;
        }
        return true;
    }

    // Its note is hidden while a reward rains.
    private static void PointAtDailyQuest()
    {
        ptActive = !sim!.activeWorld.IsRaining();
        // It is flat: from the usual distance the arrow would point at the stage below it.
        if (ptActive)
            SetArrow(pt, uiManager!.dailyQuestIndicatorWidget.Node, isUp: false, isBlackCurtain: true, 0.08f);
    }
}
