/*
 * Arranges the heroes tab for the number of heroes and for a world with or without a ring.
 * Register enlists it for Init, which learns the first row's place and the distance between rows
 * from the layout. SetNumHeroes computes all later places from these two, so it needs Init first,
 * and isTotemSelected has to be set before it is called.
 */
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The heroes tab: the ring, the world upgrade and a row for every hero.</summary>
public partial class PanelHeroes : VhoBehaviour
{
    private const float BUTTON_BELOW_ROW = -230f;
    private const float BUTTON_WITHOUT_ROWS = -75f;
    private const float RAIL_BELOW_BUTTON = -178f;
    private const int MOST_BESIDE_RAIL = 2;

    /// <summary>The world has a ring, so the rows stand below it.</summary>
    public bool isTotemSelected;

    public PanelHero panelTotem;
    public PanelWorldUpgrade panelWorldUpgrade;
    public List<PanelHero> heroPanels = [];
    public ButtonUpgradeAnim buttonOpenNewHeroPanel;
    public Vector2 heroPanelFirstPos, heroPanelDeltaPos;
    public Node autoSkillParent;
    public Label textAutoSkillDesc;
    public ButtonOnOff autoSkillDistributionToggle;

    public override void Register() => AddToInits();

    public override void Init()
    {
        // Has to read the rows where the layout put them, before SetNumHeroes moves them, and
        // needs at least two. The layout gives -316 and a step of -180.
        heroPanelFirstPos = heroPanels[0].Node.At;
        heroPanelDeltaPos = heroPanels[1].Node.At - heroPanelFirstPos;
    }

    public void InitStrings()
    {
        buttonOpenNewHeroPanel.textDown.Text = LM.Get("UI_HEROES_GET_NEW");
        panelWorldUpgrade.buttonUpgradeAnim.textDown.Text = panelWorldUpgrade.textCantUpgrade.Text = LM.Get("UI_UPGRADE");
        panelTotem.textDmg!.Text = LM.Get("UI_HEROES_DMG");
        textAutoSkillDesc.Text = LM.Get("UI_AUTO_SKILL_DISTRIBUTE");
        foreach (PanelHero row in heroPanels)
        {
            row.textDmg!.Text = LM.Get("UI_HEROES_DMG");
            row.textHp!.Text = LM.Get("UI_HEROES_HP");
        }
    }

    public void SetNumHeroes(int numHeroes, int maxNumHeroes)
    {
        // Without a ring everything moves up into its place.
        int shift = isTotemSelected ? 0 : -1;
        for (int i = 0; i < heroPanels.Count; i++)
        {
            heroPanels[i].Node.Active = i < numHeroes;
            // With a ring, row 0 stays at -316; without one the shift of -1 lifts it by one step
            // to -136. Hidden rows are placed as well.
            heroPanels[i].Node.At = heroPanelFirstPos + heroPanelDeltaPos * (i + shift);
        }
        panelWorldUpgrade.Node.Y = autoSkillParent.Y = WORLD_UPGRADE_Y + heroPanelDeltaPos.Y * shift;
        Node button = buttonOpenNewHeroPanel.Node;
        button.Active = numHeroes < maxNumHeroes && TutorialManager.ShouldShowNewHeroButton();
        // Counts from the last visible row, so numHeroes may not exceed the number of rows. With a
        // ring, three heroes put it at -676 - 230 = -906; with none it hangs from row 0's place,
        // at -316 - 75 = -391.
        button.Y = heroPanels[Math.Max(0, numHeroes - 1)].Node.Y + (numHeroes > 0 ? BUTTON_BELOW_ROW : BUTTON_WITHOUT_ROWS);
        rail.Active = numHeroes <= MOST_BESIDE_RAIL;
        // Follows the button's place even while the button itself is hidden.
        rail.Y = button.Y + RAIL_BELOW_BUTTON;
    }
}
