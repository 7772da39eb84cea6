using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Who joins next: all heroes to look at, and the button that hires.</summary>
public partial class PanelNewHero : VhoBehaviour
{
    public int selected = -1;
    public Label textTitle, textHeroName;
    public List<ButtonNewHeroSelect> newHeroButtons = [];
    public Node scrollContent;
    public ScrollView scrollRect;

    /// <summary>The button that hires: one buys for a run, the other fills a place at its start.</summary>
    public Node? objectButton;

    public ButtonUpgradeAnim buttonNewHeroBuy;
    public GameButton buttonSelectHero;
    public HeroAnimation heroAnimation;
    public Image imageHeroName;
    public EvolveStars evolveStars;
    public PanelHeroClass panelHeroClass;
    public Label textSelectedHeroDesc;
    public Node noHeroSelectedObject, heroInfosParent;
    public Label textNoHeroDesc;
    public GameButton[] buttonsClose;
    public UiManager? uiManager;
    public bool initializedHeroButtons;

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_NEW_HERO_HEADER");
        buttonNewHeroBuy.textDown.Text = LM.Get("UI_BUY");
        buttonSelectHero.text!.Text = LM.Get("UI_NEW_HERO_SELECT");
        foreach (ButtonNewHeroSelect button in newHeroButtons)
            button.gameButton.text!.Text = LM.Get("UI_NEW");
    }

    public void SetScrollToZero() => scrollRect.HorizontalPosition = 0f;

    public void SetSelected()
    {
        for (int i = 0; i < newHeroButtons.Count; i++)
            newHeroButtons[i].SetSelected(i == selected);
    }

    /// <summary>Of a hero who is not unlocked yet only the hint is told.</summary>
    public void SelectHero(HeroDataBase? hero, bool heroAvailable, bool onlyHint)
    {
        buttonNewHeroBuy.Node.Active = buttonSelectHero.Node.Active = false;
        noHeroSelectedObject.Active = hero == null || onlyHint;
        catVolunteer.Active = hero == null;
        heroInfosParent.Active = !noHeroSelectedObject.Active;
        if (hero == null)
        {
            // One hero comes with a time challenge, whose number stays hidden.
            bool isNextAtStage = uiManager!.heroUnlockHintKeys.Any(hint => !hint.Value.isAmountHidden && !uiManager.sim.IsHeroUnlocked(hint.Key));
            textNoHeroDesc.Text = LM.Get(heroAvailable ? "UI_NEW_HERO_DESC" : isNextAtStage ? "UI_NEW_HERO_NO_HEROES" : "UI_NEW_HERO_ALL_BUSY");
            textHeroName.Text = "";
            return;
        }
        if (onlyHint)
        {
            textNoHeroDesc.Text = uiManager!.heroUnlockHintKeys[hero.id].GetStringDarkBrownAmount();
        }
        else
        {
            textHeroName.Text = LM.Get(hero.nameKey);
            imageHeroName.Picture = HeroPortrait.GetNamePlate(hero.evolveLevel);
            evolveStars.SetNumberOfStars(hero.evolveLevel, 6);
            textSelectedHeroDesc.Text = LM.Get(hero.descKey);
        }
        panelHeroClass.SetIcon(hero.heroClass);
        objectButton!.Active = true;
    }
}
