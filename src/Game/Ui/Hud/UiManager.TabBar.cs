/*
 * Builds the bar of tabs and moves between screens by setting state. LayOutTabBar has to come
 * first, then InitTabBarButtons with the handlers and texts; UpdateTabBar then refreshes locks,
 * badges and the fourth tab. Tabs are addressed by their fixed place throughout, and a tap reads
 * the target from the button's uiState, which UpdateThirdTab changes with the mode.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The five tabs at the bottom.
public partial class UiManager
{
    /// <summary>Hub, mode, heroes, artifacts or charms, shop.</summary>
    public List<ButtonTabBar> tabBarButtons = [];

    public Node tabBar;

    /// <summary>Lies over the bar and takes its taps while a reward rains.</summary>
    public Node tabBarBlocker;

    private Node LayOutTabBar()
    {
        const float BELOW = 80f;
        tabBar = new Node("TabBar") { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 0f), Height = TAB_BAR_HEIGHT };
        // It goes on below for tall screens.
        tabBar.Add(new Image(Drawn.Boards(848f, TAB_BAR_HEIGHT + 24f + BELOW, 4, Palette.BeamBoards)) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), At = new(0f, -3f) });
        // The order is a rule: the other methods reach the tabs by index, 3 being the one that
        // changes with the mode and the last one being the target for flying shop pickups. The
        // symbols have to match it entry by entry.
        UiState[] states = [UiState.HUB, UiState.MODE, UiState.HEROES, UiState.ARTIFACTS, UiState.SHOP];
        string[] symbols = ["tabIcons-0", "tabIcons-1", "tabIcons-2", "alchemyTabSymbolUp", "tabIcons-4"];
        for (int i = 0; i < states.Length; i++)
        {
            // The tabs stand at 85, 247, 409, 571 and 733 from the left.
            var tab = new ButtonTabBar(states[i], Pictures.Get("icons/interface#" + symbols[i])) { Node = { Anchor = Anchor.BottomLeft, Pivot = new(0.5f, 0f), At = new(85f + i * 162f, 8f) } };
            tabBarButtons.Add(tab);
            tabBar.Add(tab.Node);
        }
        // Added last, so that it lies over the tabs.
        tabBar.Add(tabBarBlocker = new Node("Blocker") { Anchor = Anchor.Fill, HitTarget = true, Active = false });
        return tabBar;
    }

    private void InitTabBarButtons()
    {
        buttonMenuBack.onClick = OnClickedMenuBack;
        buttonMenuTopBack.onClick = () => state = UiState.NONE;
        // The hub tab answers to a full click, the others already when pressed; hence the loop
        // starts at 1.
        tabBarButtons[0].gameButton.onClick = () => OnClickedButtonTabBar(0);
        for (int i = 1; i < tabBarButtons.Count; i++)
        {
            // A copy for the handler, which would otherwise see the loop's final value.
            int tab = i;
            tabBarButtons[i].gameButton.onDown = () => OnClickedButtonTabBar(tab);
        }
        InitStringsTabBarButtons();
        openTab = -1;
    }

    /// <summary>
    /// The fourth tab is missing here because UpdateThirdTab names it by the mode.
    /// </summary>
    private void InitStringsTabBarButtons()
    {
        tabBarButtons[1].text.Text = LM.Get("UI_TAB_MODE");
        tabBarButtons[2].text.Text = LM.Get("UI_TAB_HEROES");
        tabBarButtons[4].text.Text = LM.Get("UI_TAB_SHOP");
    }

    private void OnClickedButtonTabBar(int buttonIndex)
    {
        if (tabBarButtons[buttonIndex].gameButton.isSecondClick)
            return;
        UiState tabState = tabBarButtons[buttonIndex].uiState;
        // A tap on the tab of the open screen closes it and leads back to the battle.
        if (tabState == state)
        {
            state = UiState.NONE;
            return;
        }
        // The hub is reached through the transition, so state isn't set here. Running sounds are
        // cancelled and the world is marked for a soft save on the way out.
        if (tabState == UiState.HUB)
        {
            sounds.Add(new SoundEventCancelAll());
            panelTransitionSpine.StartAnim(UiState.HUB);
            sim.activeWorld.shouldSoftSave = true;
            return;
        }
        // Sounds only when changing from one open screen to another; from the battle this method
        // adds none.
        if (state != UiState.NONE)
            AddUiSound(SoundArchieve.inst.uiOpenTabClick);
        state = tabState;
    }

    private void UpdateTabBar(World activeWorld)
    {
        tabBar.Active = TutorialManager.IsHeroesTabUnlocked();
        // While the bar is hidden the rest can wait, the blocker too, since it is a child of the
        // bar.
        if (!tabBar.Active)
            return;
        // The locks come before the badges, because SetTabBarNotification reads interactable and
        // would otherwise go by the last frame's value.
        tabBarButtons[0].gameButton.interactable = TutorialManager.IsHubTabUnlocked();
        tabBarButtons[1].gameButton.interactable = TutorialManager.IsModeTabUnlocked();
        tabBarButtons[2].gameButton.interactable = true;
        // In a rift this tab holds the charms, so it opens there even before artifacts are
        // unlocked.
        tabBarButtons[3].gameButton.interactable = TutorialManager.IsArtifactsTabUnlocked() || sim.currentGameMode == GameMode.RIFT;
        tabBarButtons[4].gameButton.interactable = TutorialManager.IsShopTabUnlocked();
        SetTabBarNotification(0, GetNumAchievementNotifications());
        SetTabBarNotification(2, sim.GetNumNotificationsHeroesTab(activeWorld));
        SetTabBarNotification(4, sim.GetNumNotificationsShop());
        UpdateThirdTab();
        tabBarBlocker.Active = activeWorld.isRainingGlory || activeWorld.isRainingDuck;
    }

    /// <summary>
    /// Changes text, badge, icons and also uiState, so the same button opens the charms in a rift
    /// and the artifacts elsewhere. Both branches have to set all four, or something of the other
    /// mode would remain.
    /// </summary>
    private void UpdateThirdTab()
    {
        ButtonTabBar tab = tabBarButtons[3];
        if (sim.currentGameMode == GameMode.RIFT)
        {
            tab.text.Text = LM.Get("UI_CHARMS");
            SetTabBarNotification(3, 0);
            tab.uiState = UiState.RIFT_RUN_CHARMS;
            tab.SetIconSprites(uiData.charmTabSymbolUp, uiData.charmTabSymbolDown);
            return;
        }
        tab.text.Text = LM.Get("UI_TAB_ARTIFACTS");
        // One for each kind that can be crafted now, so 0, 1 or 2.
        SetTabBarNotification(3, (sim.CanCraftRegularArtifact() ? 1 : 0) + (sim.CanCraftMythicalArtifact() ? 1 : 0));
        tab.uiState = UiState.ARTIFACTS;
        tab.SetIconSprites(uiData.alchemyTabSymbolUp, uiData.alchemyTabSymbolDown);
    }

    /// <summary>
    /// A locked tab shows no count, whatever is waiting behind it.
    /// </summary>
    private void SetTabBarNotification(int tabButtonIndex, int numNotifications) =>
        tabBarButtons[tabButtonIndex].notificationBadge.numNotifications = tabBarButtons[tabButtonIndex].gameButton.interactable ? numNotifications : 0;
}
