/*
 * Hangs the parts of the heroes tab below each other: the ring, the world upgrade or auto-skill
 * board, the hero rows and the button for a new hero. The places are those of a tab with a ring.
 * PanelHeroes.Init reads the first two rows' places, and SetNumHeroes moves everything from there.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHeroes
{
    // A time challenge fields copies until all places are taken.
    private const int ROWS = 5;

    /// <summary>
    /// Shared by the world upgrade and the auto-skill board, which SetNumHeroes also moves
    /// together.
    /// </summary>
    private const float WORLD_UPGRADE_Y = -178f;
    /// <summary>
    /// Y falls going down: the upper edges are at -316, -496, -676 and so on, with 12 between rows
    /// of 168.
    /// </summary>
    private const float FIRST_ROW_Y = -316f;
    private const float ROWS_APART = -180f;

    // Pans on the bare wall, as long as there are few heroes.
    private readonly Image rail = Placing.Decor("screens/items#wall-rail");

    public PanelHeroes()
    {
        Hang(rail, 0f);
        panelTotem = new PanelHero(PanelHero.Kind.RING);
        Hang(panelTotem.Node, -160f);
        // Has to follow Hang, which puts the pivot at the top. From here on -160 is the ring's
        // lower edge.
        panelTotem.Node.Pivot = new Vector2(0.5f, 0f);
        panelWorldUpgrade = new PanelWorldUpgrade();
        Hang(panelWorldUpgrade.Node, WORLD_UPGRADE_Y);
        Hang(LayOutAutoSkill(), WORLD_UPGRADE_Y);
        // Hats rise over the row above.
        for (int i = 0; i < ROWS; i++)
        {
            heroPanels.Add(new PanelHero(PanelHero.Kind.HERO));
            Hang(heroPanels[i].Node, FIRST_ROW_Y + i * ROWS_APART);
        }
        // Only a first place; SetNumHeroes puts the button below the last visible row.
        Hang(LayOutNewHeroButton(), FIRST_ROW_Y);
    }

    private void Hang(Node row, float y)
    {
        row.Anchor = Anchor.Top;
        row.Pivot = new Vector2(0.5f, 1f);
        row.Y = y;
        Node.Add(row);
    }

    private Node LayOutAutoSkill()
    {
        autoSkillDistributionToggle = new ButtonOnOff();
        autoSkillParent = new Image("screens/widgets#panel-wood") { Size = new(790f, 126f) };
        autoSkillParent.Add(
            textAutoSkillDesc = new Label("", TextStyles.OnWood with { FontSize = 29f }) { Size = new(560f, 76f), Align = Align.Left, Wraps = true }.FromTop(322f, 58f),
            autoSkillDistributionToggle.Node.FromTop(690f, 58f));
        return autoSkillParent;
    }

    private Node LayOutNewHeroButton()
    {
        buttonOpenNewHeroPanel = Placing.NewcomerButton(ButtonUpgradeAnim.IconType.GOLD, 524f, 114f, 36f, 28f);
        Node button = buttonOpenNewHeroPanel.Node;
        button.Add(
            Placing.Decor("screens/heroes#new-hero-lid").FromTop(70f, 58f),
            new Label("?", TextStyles.Title with { FontSize = 40f, Color = Color.FromHex("BFEAFF") }).FromTop(70f, 62f),
            Placing.Decor("screens/heroes#plus").FromTop(452f, 50f));
        return button;
    }
}
