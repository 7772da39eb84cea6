/*
 * Builds the hero's gear page: the alcove with the hero beside the evolution sheet, three gear
 * rows below them and the shop hint at the bottom. Each LayOut method creates one block, stores
 * the parts that are filled later in fields, and returns the block for the constructor to place.
 * The blocks are not independent, because the evolution sheet borrows pictures from the hero's
 * pentagram.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelGearScreen
{
    private const int SLOTS = 3;

    private Image imagePlate, imagePlateNext;
    private Node evolveStep;

    public PanelGearScreen()
    {
        Node page = HeroPage.Make();
        Node.Add(page);
        // The order counts: LayOutHero creates heroPentagram, and LayOutEvolution reads its
        // sprites. Arguments are evaluated from left to right, so swapping them would hit a null
        // reference.
        page.Add(LayOutHero().FromTop(237f, 192f), LayOutEvolution().FromTop(636f, 192f));
        panelGears = new PanelGear[SLOTS];
        // Rows are 140 high and 148 apart, with centres at 464, 612 and 760. The last one ends at
        // 830, just above the shop board, which begins at 836.
        for (int i = 0; i < SLOTS; i++)
            page.Add((panelGears[i] = new PanelGear()).Node.FromTop(410f, 464f + i * 148f));
        page.Add((imageShopBg = LayOutShopHint()).FromTop(410f, 867f));
    }

    private Image LayOutHero()
    {
        // Seven pictures, 0 to 6, because a hero without any evolution has an alcove too.
        heroPentagram = new HeroPentagram { sprites = [.. Enumerable.Range(0, 7).Select(i => Pictures.Get("screens/items#alcove-" + i))] };
        Image alcove = heroPentagram.image;
        alcove.Picture = heroPentagram.sprites[0];
        // Takes the size from the picture, so the picture has to be assigned first.
        alcove.SetNativeSize();
        heroAnimation = new HeroAnimation(1.8f);
        buttonSkin = new GameButton("screens/widgets#button-skins");
        skinsNotificationBadge = new NotificationBadge();
        buttonSkin.Node.Add(skinsNotificationBadge.Node.FromTop(76f, 4f));
        alcove.Add(
            spineAnimCharBase = new Figure("GearBase") { Scale = new(1.9f) }.FromTop(217f, 312f),
            heroAnimation.Node.FromTop(217f, 308f),
            buttonSkin.Node.FromTop(54f, 54f));
        return alcove;
    }

    private Image LayOutEvolution()
    {
        var sheet = new Image("screens/widgets#panel-paper") { Size = new(336f, 372f) };
        evolveStars = new EvolveStars(50f);
        buttonEvolve = new ButtonUpgradeAnim(262f, 104f, 32f, 27f) { iconUpType = ButtonUpgradeAnim.IconType.SCRAPS, isLevelUp = true, spriteLevelUp = Drawn.Button(Palette.LevelUp) };
        // Groups what belongs to the next level, so that ShowPlates can hide it with one switch.
        // The present plate stays outside, since it is still shown at the last level.
        evolveStep = new Node("Step");
        evolveStep.Add(
            new Image("screens/items#glow-finer") { X = 76f, HitTarget = false },
            new Image("screens/items#arrow-finer") { X = -4f, HitTarget = false },
            imagePlateNext = new Image(heroPentagram.sprites[0]) { X = 76f, Size = new(92f, 92f), HitTarget = false });
        // The button and the max mark take nearly the same place, 302 and 304 from the top, so
        // showing both would stack them.
        sheet.Add(
            evolveStep.FromTop(168f, 66f),
            imagePlate = new Image(heroPentagram.sprites[0]) { Size = new(78f, 78f), HitTarget = false }.FromTop(168f, 66f),
            evolveStars.Node.FromTop(168f, 136f),
            textEvolveDesc = new Label("", TextStyles.Sentence with { FontSize = 22f, Color = Palette.Description }) { Size = new(304f, 88f), Wraps = true }.FromTop(168f, 206f),
            buttonEvolve.Node.FromTop(168f, 302f),
            imageMaxEvolve = Placing.MaxMark().FromTop(168f, 304f));
        return sheet;
    }

    private Image LayOutShopHint()
    {
        var board = new Image("screens/widgets#panel-wood") { Size = new(788f, 62f) };
        buttonShop = new GameButton(Drawn.Button(Palette.Info), 168f, 50f, TextStyles.Price with { FontSize = 25f, Outline = Palette.InfoInk });
        buttonShop.text!.OffsetMin = new(8f, 10f);
        board.Add(
            textShopBg = new Label("", TextStyles.OnWood with { FontSize = 25f, Weight = FontWeight.Bold }) { Size = new(560f, 40f), Align = Align.Left }.FromTop(304f, 29f),
            buttonShop.Node.FromTop(694f, 31f));
        return board;
    }
}
