using Engine.Drawing;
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
    public Node? objectButton;
    public ButtonUpgradeAnim buttonNewHeroBuy;
    public GameButton buttonSelectHero;
    public HeroAnimation heroAnimation;
    public Image imageHeroName;
    public Color[] heroNameLevelColors = [Color.FromHex("B8995F"), Color.FromHex("CC9547"), Color.FromHex("5F9C00"), Color.FromHex("0092DB"), Color.FromHex("743B8B"), Color.FromHex("FF8300"), Color.FromHex("EF3C8D")];
    public EvolveStars evolveStars;
    public PanelHeroClass panelHeroClass;
    public Label textSelectedHeroDesc;
    public Node noHeroSelectedObject, heroInfosParent;
    public Label textNoHeroDesc;
    public GameButton[] buttonsClose;
    public UiManager? uiManager;
    public bool initializedHeroButtons;

    public void InitStrings() { }

    public void SetScrollToZero() { }

    public void SetSelected() { }

    public void SelectHero(HeroDataBase hero, bool heroAvailable, bool onlyHint) { }
}
