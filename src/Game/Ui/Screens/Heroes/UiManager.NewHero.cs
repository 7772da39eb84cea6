using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// Choosing a new hero: for the gold of a run, or for a place at its start.
public partial class UiManager
{
    private const float AVATARS_APART = 160f;
    private const float AVATARS_MARGIN = 120f;
    private const float AVATAR_UPPER_Y = 110f;
    private const float AVATAR_LOWER_Y = -85f;

    private void InitNewHero()
    {
        panelNewHero.buttonNewHeroBuy.gameButton.onClick = OnClickedBuyNewHero;
        panelNewHero.buttonSelectHero.onClick = () => OnClickedSelectNewHero();
        foreach (GameButton button in panelNewHero.buttonsClose)
            button.onClick = OnClickedHeroNewMenuClose;
        int count = sim.allHeroes.Count;
        panelNewHero.scrollContent.Width = (MathF.Ceiling(count * 0.5f) - 1f) * AVATARS_APART + 2f * AVATARS_MARGIN;
        for (int i = 0; i < count; i++)
        {
            int index = i;
            var button = new ButtonNewHeroSelect();
            button.Node.Anchor = Anchor.Left;
            button.Node.At = new Vector2(i / 2 * AVATARS_APART + AVATARS_MARGIN, i % 2 == 0 ? AVATAR_UPPER_Y : AVATAR_LOWER_Y);
            button.gameButton.text!.Text = LM.Get("UI_NEW");
            button.gameButton.onClick = () => OnClickedNewHero(index);
            panelNewHero.newHeroButtons.Add(button);
            panelNewHero.scrollContent.Add(button.Node);
        }
        RegisterObjects(panelNewHero.scrollContent);
        panelNewHero.initializedHeroButtons = true;
    }

    private void UpdateHeroesNewScreen()
    {
        if (!stateJustChanged)
            return;
        PanelNewHero panel = panelNewHero;
        bool isModeSetup = state == UiState.HUB_MODE_SETUP_HERO;
        panel.ShowOverRun(!isModeSetup);
        List<HeroDataBase> heroes = SortHeroesByUnlocked(sim.allHeroes, sim.unlockedHeroIds);
        Dictionary<string, GameMode> fielded = sim.GetBoughtHeroIdsWithModes();
        for (int i = panel.newHeroButtons.Count - 1; i >= 0; i--)
            ShowAvatar(panel.newHeroButtons[i], i < heroes.Count ? heroes[i] : null, fielded, isModeSetup);
        if (panel.selected < 0)
        {
            panel.SelectHero(null, isModeSetup ? HasHeroForTable() : sim.CanGetNewHero(), false);
        }
        else
        {
            HeroDataBase hero = panel.newHeroButtons[panel.selected].hero!;
            panel.heroAnimation.SetHeroAnimation(hero.id, hero.equippedSkin.index, false);
            bool isUnlocked = sim.IsHeroUnlocked(hero.id);
            panel.SelectHero(hero, true, !isUnlocked);
            bool canAfford = sim.CanAffordNewHero();
            panel.buttonNewHeroBuy.gameButton.interactable = isUnlocked && canAfford;
            panel.buttonNewHeroBuy.textUpNoCantAffordColorChangeForced = canAfford;
            panel.buttonSelectHero.interactable = isUnlocked;
        }
        panel.buttonNewHeroBuy.textUp.Text = GameMath.GetDoubleString(sim.GetNewHeroCost());
        panel.SetSelected();
    }

    // Whoever has another place there is not free any more.
    private bool HasHeroForTable() =>
        sim.GetAvailableHeroes().Exists(hero => sim.IsHeroUnlocked(hero.id) && Array.IndexOf(panelHubModeSetup.heroDatabases, hero) < 0);

    private void ShowAvatar(ButtonNewHeroSelect button, HeroDataBase? hero, Dictionary<string, GameMode> fielded, bool isModeSetup)
    {
        if (hero == null)
        {
            button.hero = null;
            button.SetButtonState(false, false, false, false, 0, null);
            return;
        }
        GameMode? busyIn = fielded.TryGetValue(hero.id, out GameMode mode) ? mode
            : isModeSetup && Array.IndexOf(panelHubModeSetup.heroDatabases, hero) >= 0 ? panelHubModeSetup.mode
            : null;
        ShowAvatar(button, hero, busyIn, busyIn == null);
    }

    /// <summary>A hero with the flag of the mode that he fights in; who is locked tells when he comes.</summary>
    private void ShowAvatar(ButtonNewHeroSelect button, HeroDataBase hero, GameMode? busyIn, bool isFree)
    {
        button.hero = hero;
        button.spriteHeroPortrait = GetSpriteHeroPortrait(hero.id);
        bool isUnlocked = sim.unlockedHeroIds.Contains(hero.id);
        Picture? flag = busyIn is { } busyMode ? GetSpriteModeFlag(busyMode) : null;
        button.SetButtonState(true, isFree, isUnlocked, sim.newHeroIconSelectedHeroIds.Contains(hero.id), hero.evolveLevel, flag);
        if (isUnlocked)
            return;
        HeroUnlockDescKey hint = heroUnlockHintKeys[hero.id];
        button.unlockLevelLabel.Active = !hint.isAmountHidden;
        button.unlockLevelLabel.Text = hint.amount.ToString();
    }

    public void OnClickedOpenNewHeroPanel() => state = UiState.HEROES_NEW;

    public void OnClickedNewHero(int index)
    {
        PanelNewHero panel = panelNewHero;
        // A quick finger meets the page before it is filled.
        if (panel.newHeroButtons[index].hero is not { } hero)
            return;
        stateJustChanged = true;
        if (panel.selected == index)
        {
            if (!panel.newHeroButtons[index].gameButton.isSecondClick)
                panel.selected = -1;
            return;
        }
        if (panel.selected >= 0)
            sounds.Add(new SoundEventCancelBy(panel.newHeroButtons[panel.selected].hero!.id));
        panel.selected = index;
        IntroduceHero(hero);
    }

    // He says a word, and does not count as new from now on.
    private void IntroduceHero(HeroDataBase hero)
    {
        if (!sim.unlockedHeroIds.Contains(hero.id))
            return;
        sounds.Add(new SoundEventUiVariedVoiceSimple(hero.soundVoSelected, hero.id, 1f));
        command = new UiCommandNewHeroIconSelected { heroId = hero.id };
    }

    public void OnClickedBuyNewHero()
    {
        command = new UiCommandBuyNewHero { heroId = panelNewHero.newHeroButtons[panelNewHero.selected].hero!.id };
        GoTo(UiState.NONE, SoundArchieve.inst.uiNewHeroBuy);
    }

    public void OnClickedHeroNewMenuClose()
    {
        AddUiSound(SoundArchieve.inst.uiPopupDisappear);
        state = state switch
        {
            UiState.HUB_MODE_SETUP_HERO => UiState.HUB_MODE_SETUP,
            UiState.HEROES_NEW => UiState.HEROES,
            _ => throw new NotImplementedException(),
        };
    }
}
