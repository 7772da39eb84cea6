using Engine.Widgets;

namespace Ui;

/// <summary>A hero at the table: the evolution and three pieces of gear.</summary>
public partial class PanelGearScreen : VhoBehaviour
{
    public static readonly string[] evolveSkins = ["common", "uncommon", "rare", "epic", "legendary", "mythical"];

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

    public void InitStrings() { }

    public void SetDetails(string heroName, int evolveLevel, int skinIndex) { }
}
