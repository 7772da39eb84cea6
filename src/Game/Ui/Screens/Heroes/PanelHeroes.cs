using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The heroes tab: the ring, the world upgrade and a row for every hero.</summary>
public partial class PanelHeroes : VhoBehaviour
{
    public bool isTotemSelected;
    public PanelHero panelTotem;
    public PanelWorldUpgrade panelWorldUpgrade;
    public List<PanelHero> heroPanels = [];
    public ButtonUpgradeAnim buttonOpenNewHeroPanel;
    public Vector2 heroPanelFirstPos, heroPanelDeltaPos;
    public Node autoSkillParent;
    public Label textAutoSkillDesc;
    public ButtonOnOff autoSkillDistributionToggle;

    public void InitStrings() { }

    public void SetNumHeroes(int numHeroes, int maxNumHeroes) { }
}
