using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The frame around a screen: the sheet, its header, and the places that screens hang in.
public partial class UiManager
{
    /// <summary>Everything between the insets at the top and bottom of tall screens.</summary>
    public Node uiElementsRect;

    /// <summary>The open tab; -1 for none.</summary>
    public int openTab = -1;

    public TabMenuAnim uiTabMenuAnim;
    public ScrollView scrollView;
    public Label textMenuHeader;
    public Node tabMenuHeader;
    public GameButton buttonMenuBack, buttonMenuTopBack;
    public TopBarIcon topBarIcon;
    public Image uiBg;

    /// <summary>The wall behind each tab's content, then that of a rift's charms.</summary>
    public Color[] colorTabBgs = [Color.White, Palette.ModeWall, Palette.HeroesWall, Palette.ArtifactsWall, Palette.ShopWall, Palette.CharmsWall];

    public MenuShowCurrency[] menuShowCurrency;

    /// <summary>By <see cref="MenuContent"/>.</summary>
    private Node[] menuContents;

    /// <summary>By <see cref="SubContent"/>.</summary>
    private Node[] menuSubContents;

    public bool isScrollViewLocked, isMenuUpForSound, isMenuHubStateForSound;

    private const float VISIBLE_ROW = 450f;

    /// <summary>Symbol and name stand in the middle as one.</summary>
    private void ShowMenuHeader(string text)
    {
        const float ROOM = 340f, GAP = 14f;
        float icon = topBarIcon.Node.Active ? topBarIcon.Node.Width + GAP : 0f;
        textMenuHeader.Text = text;
        textMenuHeader.Width = MathF.Min(textMenuHeader.PreferredWidth, ROOM - icon);
        textMenuHeader.X = icon / 2f;
        topBarIcon.Node.X = -(textMenuHeader.Width + GAP) / 2f;
    }

    private void OpenMenu(UiState screen, bool isHubState, int buttonIndex, MenuContent content, params ReadOnlySpan<SubContent> panels)
    {
        MenuOpenCloseAnim(buttonIndex >= 0, isHubState);
        if (buttonIndex >= 0 && !isHubState)
            uiBg.Picture = Drawn.Wall(colorTabBgs[content switch { MenuContent.RIFT_CHARMS => 5, MenuContent.UNLOCKS => 2, _ => buttonIndex }]);
        openTab = buttonIndex;
        for (int i = 0; i < tabBarButtons.Count; i++)
            tabBarButtons[i].isDown = i == buttonIndex;
        EnableSingleMenuContent(content, panels);
        bool isTabItself = buttonIndex >= 0 && buttonIndex == (int)content && !isHubState;
        bool isCharmsTab = content == MenuContent.RIFT_CHARMS;
        topBarIcon.Node.Active = isTabItself || isCharmsTab;
        if (topBarIcon.Node.Active)
            topBarIcon.SetImage(isTabItself ? buttonIndex : 5);
        buttonMenuBack.Node.Active = !isCharmsTab && buttonIndex < (int)content;
        if (isHubState && sim.currentGameMode != GameMode.STANDARD)
            sim.TrySwitchGameMode(GameMode.STANDARD);
    }

    private void MenuOpenCloseAnim(bool isUp, bool isHubState)
    {
        if ((isUp && !isMenuUpForSound) || (isHubState && !isMenuHubStateForSound))
            AddUiSound(SoundArchieve.inst.uiMenuUp);
        else if ((!isUp && isMenuUpForSound) || (!isHubState && isMenuHubStateForSound))
            AddUiSound(SoundArchieve.inst.uiMenuDown);
        isMenuUpForSound = isUp;
        isMenuHubStateForSound = isHubState;
        if (isUp)
            uiTabMenuAnim.Open(isHubState);
        else
            uiTabMenuAnim.Close();
        buttonMenuTopBack.Node.Active = isUp;
    }

    /// <summary>The tab that a page of the run belongs to.</summary>
    private static int GetTab(MenuContent content) => content switch
    {
        MenuContent.HERO_SUB_SCREENS or MenuContent.RUNES => (int)MenuContent.HEROES,
        MenuContent.UNLOCKS => (int)MenuContent.MODE,
        MenuContent.RIFT_CHARMS => (int)MenuContent.ARTIFACTS,
        _ => (int)content,
    };

    private void EnableSingleMenuContent(MenuContent shown, params ReadOnlySpan<SubContent> panels)
    {
        for (int i = menuContents.Length - 1; i >= 0; i--)
        {
            if (menuContents[i] is not { } content)
                continue;
            if (i == (int)shown)
            {
                scrollView.Content = content;
                if (zeroScrollViewContentY)
                    content.Y = 0f;
            }
            content.Active = i == (int)shown;
        }
        for (int i = menuSubContents.Length - 1; i >= 0; i--)
            menuSubContents[i]?.Active = panels.Contains((SubContent)i);
    }

    private static string GetMenuHeaderText(UiState screen) => screen switch
    {
        UiState.MODE or UiState.MODE_PRESTIGE => LM.Get("UI_TAB_MODE"),
        UiState.HEROES or UiState.HEROES_NEW => LM.Get("UI_TAB_HEROES"),
        UiState.ARTIFACTS or UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL or UiState.ARTIFACTS_INFO => LM.Get("UI_TAB_ARTIFACTS"),
        UiState.SHOP => LM.Get("UI_TAB_SHOP"),
        UiState.HEROES_GEAR => LM.Get("UI_TAB_GEAR"),
        UiState.HEROES_SKILL => LM.Get("UI_TAB_SKILLS"),
        UiState.MODE_UNLOCKS => LM.Get("UI_TAB_UNLOCKS"),
        UiState.HEROES_RUNES => LM.Get("UI_TAB_RUNES"),
        UiState.HEROES_TRINKETS or UiState.SELECT_TRINKET => LM.Get("UI_TAB_TRINKETS"),
        UiState.HUB_ACHIEVEMENTS => LM.Get("UI_OPTIONS_ACHIEVEMENTS"),
        UiState.RIFT_RUN_CHARMS => LM.Get("UI_CHARMS"),
        _ => "",
    };

    /// <summary>Glides to a row of the shown page unless it can be seen already.</summary>
    public void SetScrollViewContentY(float y) => SetScrollViewContentY(scrollView.Content!, y);

    public static void SetScrollViewContentY(Node content, float y)
    {
        if (content.Y > -y - VISIBLE_ROW && content.Y < -y)
            return;
        Log.Message("scrollPosSet");
        content.MoveYTo(MathF.Max(0f, -y - VISIBLE_ROW), 0.2f).Ease(Ease.OutCirc);
    }

    public static void SetScrollViewContentYIm(Node content, float y) => content.Y = MathF.Max(0f, -y - VISIBLE_ROW);

    private void OnClickedMenuBack()
    {
        // Each tab's own state follows its place in the bar.
        if (openTab >= 0)
            state = (UiState)(openTab + 1);
        AddUiSound(SoundArchieve.inst.uiMenuBack);
    }

    /// <summary>Makes the scrolled page as high as what it shows.</summary>
    private void FitScrollViewContent()
    {
        const float HEROES_HEIGHT = 1230f;
        if (scrollView.Content is not { } content)
            return;
        if (isScrollViewLocked)
        {
            content.At = Vector2.Zero;
            return;
        }
        if (state == UiState.HEROES)
            content.Height = HEROES_HEIGHT;
        else if (state != UiState.MODE_UNLOCKS)
            GetFitter(content).SetSize(0f, false);
    }

    private static ChildrenContentSizeFitter GetFitter(Node content)
    {
        if (content.Get<ChildrenContentSizeFitter>() is { } fitter)
            return fitter;
        content.Behaviours.Add(fitter = new ChildrenContentSizeFitter());
        return fitter;
    }
}
