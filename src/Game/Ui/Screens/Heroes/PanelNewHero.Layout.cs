using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelNewHero
{
    private const float WIDTH = 784f;
    private const float HEIGHT = 1120f;
    private const float GRID_HEIGHT = 424f;

    // Hats need more room above than there is below.
    private const float SHIFT = 20f;

    /// <summary>The beam with the gold that a hero costs.</summary>
    private const float BEAM_HEIGHT = 100f;

    private readonly Backdrop backdrop = new();

    // Sits where the button that hires stands.
    private readonly Image catVolunteer = Placing.Decor("screens/mode#cat-volunteer");

    public PanelNewHero()
    {
        var frame = new PopupFrame(WIDTH, HEIGHT, 470f) { Y = -22f };
        textTitle = frame.Title;
        buttonsClose = [frame.CloseButton!];
        frame.Add(LayOutInfos(), LayOutNoHero(), LayOutGrid());
        buttonNewHeroBuy = new ButtonUpgradeAnim(300f, 118f, 37f, 28f) { iconUpType = ButtonUpgradeAnim.IconType.GOLD };
        buttonSelectHero = Placing.GreenButton(300f, 106f, 38f);
        frame.Add(buttonNewHeroBuy.Node.FromTop(WIDTH / 2f, 988f), buttonSelectHero.Node.FromTop(WIDTH / 2f, 988f));
        Node.Add(backdrop, frame);
    }

    /// <summary>In a run the beam stays bright: it tells whether the gold suffices.</summary>
    public void ShowOverRun(bool isInRun) => backdrop.OffsetMax = new Vector2(0f, isInRun ? -BEAM_HEIGHT : BEAM_HEIGHT);

    private Node LayOutInfos()
    {
        heroAnimation = new HeroAnimation(1.16f);
        evolveStars = new EvolveStars(46f);
        panelHeroClass = new PanelHeroClass(220f);
        heroInfosParent = new Node("Infos") { Anchor = Anchor.Fill };
        heroInfosParent.Add(
            new Image("screens/widgets#panel-alcove") { Scale = new(1.14f), HitTarget = false }.FromTop(216f, 262f),
            heroAnimation.Node.FromTop(196f, 366f),
            imageHeroName = new Image(HeroPortrait.GetNamePlate(0)) { Size = new(332f, 54f), HitTarget = false }.FromTop(572f, 134f),
            textHeroName = new Label("", TextStyles.Name with { FontSize = 31f }) { Size = new(280f, 44f), Align = Align.Left }.FromTop(560f, 133f),
            evolveStars.Node.FromTop(545f, 190f),
            panelHeroClass.Node.FromTop(518f, 248f),
            textSelectedHeroDesc = new Label("", TextStyles.Sentence with { FontSize = 23f }) { Size = new(330f, 132f), Wraps = true, Align = Align.TopLeft }.FromTop(575f, 352f));
        return heroInfosParent;
    }

    private Node LayOutNoHero()
    {
        noHeroSelectedObject = new Node("NoHero") { Anchor = Anchor.Fill };
        noHeroSelectedObject.Add(
            new Image("icons/interface#spriteLockedPortrait") { Size = new(150f, 150f), HitTarget = false }.FromTop(WIDTH / 2f, 172f),
            textNoHeroDesc = new Label("", TextStyles.Sentence with { FontSize = 27f }) { Size = new(560f, 160f), Wraps = true }.FromTop(WIDTH / 2f, 336f),
            catVolunteer.FromTop(372f, 999f));
        return noHeroSelectedObject;
    }

    private Node LayOutGrid()
    {
        Image ground = new Image("screens/widgets#panel-inset") { Size = new(712f, GRID_HEIGHT + 8f), HitTarget = false }.FromTop(WIDTH / 2f, 660f);
        scrollContent = new Node("Heroes") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f) };
        scrollRect = new ScrollView { Horizontal = true, Vertical = false, Size = new(704f, GRID_HEIGHT + 2f * SHIFT), Y = -SHIFT, Content = scrollContent };
        ground.Add(scrollRect);
        return ground;
    }
}
