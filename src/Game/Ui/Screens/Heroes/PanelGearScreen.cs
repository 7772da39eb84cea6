/*
 * Shows a hero's evolution on the gear page. SetDetails hands the evolve level to the alcove, the
 * stars and the plates on every call, fits the hero only when his animation has changed, and
 * restarts the figure under him only when the level differs from oldEvolveLevel. InitStrings sets
 * the fixed texts, those of the gear rows' buttons included; the rest of each row is filled
 * through panelGears.
 */
using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero at the table: the evolution and three pieces of gear.</summary>
public partial class PanelGearScreen : VhoBehaviour
{
    private const int STARS = 6;

    /// <summary>By evolve level, from 1 on.</summary>
    public static readonly string[] evolveSkins = ["common", "uncommon", "rare", "epic", "legendary", "mythical"];

    /// <summary>
    /// No real level is -1, so the first SetDetails sets up the figure even for level 0.
    /// </summary>
    public int oldEvolveLevel = -1;
    public HeroAnimation heroAnimation;
    public PanelGear[] panelGears;
    public ButtonUpgradeAnim buttonEvolve;
    public EvolveStars evolveStars;
    public Label textEvolveDesc;
    public Image imageMaxEvolve;
    public Figure spineAnimCharBase;
    public GameButton? buttonTab;
    public Image imageShopBg;
    public Label textShopBg;
    public GameButton buttonShop, buttonSkin;
    public HeroPentagram heroPentagram;
    public NotificationBadge skinsNotificationBadge;

    public void InitStrings()
    {
        foreach (PanelGear panel in panelGears)
            panel.buttonUpgrade.textDown.Text = LM.Get("UI_UPGRADE");
        textShopBg.Text = LM.Get("UI_GEAR_SHOP_DESC");
        buttonShop.text!.Text = LM.Get("UI_GO_TO_SHOP");
        buttonTab?.text!.Text = LM.Get("UI_TAB_GEAR");
    }

    public void SetDetails(string heroName, int evolveLevel, int skinIndex)
    {
        heroPentagram.SetSprite(evolveLevel);
        heroAnimation.SetHeroAnimation(heroName, skinIndex, false);
        // Read after SetHeroAnimation, since FitHero measures the rig that call has put in place.
        if (heroAnimation.justChanged)
            FitHero();
        evolveStars.SetNumberOfStars(evolveLevel, STARS);
        ShowPlates(evolveLevel);
        if (evolveLevel == oldEvolveLevel)
            return;
        oldEvolveLevel = evolveLevel;
        spineAnimCharBase.Play("animation", loop: true);
        spineAnimCharBase.Active = evolveLevel > 0;
        // Level 0 has no skin and would index -1; level 1 takes common and level 6 mythical.
        if (evolveLevel > 0)
            spineAnimCharBase.Rig!.SetSkin(evolveSkins[evolveLevel - 1]);
    }

    /// <summary>Whoever is large or carries large things is shown smaller, and in the middle of what he fills.</summary>
    private void FitHero()
    {
        const float WIDTH = 404f, HEIGHT = 318f, LARGEST = 1.8f;
        SkiaSharp.SKRect filled = heroAnimation.skeletonGraphic.Rig!.Measure();
        // Top is negative above the origin, so -Top is the height over the feet. A hero 300 wide
        // and 250 high gets min(1.8, 404 / 300, 318 / 250), about 1.27; one of 200 by 150 is
        // capped at 1.8.
        float scale = MathF.Min(LARGEST, MathF.Min(WIDTH / filled.Width, HEIGHT / -filled.Top));
        heroAnimation.scale = new Vector3(scale);
        // Moves him by only 70 percent of his offset: with MidX 40 and scale 1.5 that is -42, not
        // -60.
        heroAnimation.skeletonGraphic.X = -filled.MidX * scale * 0.7f;
    }

    /// <summary>The china that the hero stands on, and what he would get next.</summary>
    private void ShowPlates(int evolveLevel)
    {
        bool isLast = evolveLevel == STARS;
        evolveStep.Active = !isLast;
        imagePlate.Picture = Pictures.Get("screens/widgets#plate-evolve-" + evolveLevel);
        // Before the last level the plate stands 76 left of the step's centre, mirroring the next
        // plate 76 to the right. At the last level it stands alone in the middle.
        imagePlate.X = evolveStep.X + (isLast ? 0f : -76f);
        if (!isLast)
            imagePlateNext.Picture = Pictures.Get("screens/widgets#plate-evolve-" + (evolveLevel + 1));
    }
}
