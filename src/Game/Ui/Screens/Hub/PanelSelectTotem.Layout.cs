using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelSelectTotem
{
    private const int RINGS = 4;
    private const float WIDTH = 784f;
    private const float HEIGHT = 880f;
    private const float MIDDLE = WIDTH / 2f;
    private const float APART = 174f;

    public PanelSelectTotem()
    {
        var frame = new PopupFrame(WIDTH, HEIGHT, 470f);
        textTitle = frame.Title;
        buttonCloses = [frame.CloseButton!];
        buttonSelectTotem = Placing.GreenButton(300f, 106f, 33f);
        frame.Add(LayOutRing(), LayOutHint(), LayOutList(), buttonSelectTotem.Node.FromTop(MIDDLE, 758f));
        Node.Add(new Backdrop(), frame);
    }

    // Buttons scale themselves while they are pressed, so the place around one tells that it is chosen.
    private static void ShowSelected(ButtonSelectTotem button, bool isSelected) => button.Node.Parent!.Scale = new Vector3(isSelected ? SELECTED_SCALE : 1f);

    private Node LayOutRing()
    {
        selectedBg = new Node("Ring") { Anchor = Anchor.Fill, Active = false };
        selectedBg.Add(
            new Image("screens/widgets#panel-alcove") { HitTarget = false, Scale = new(1.1f) }.FromTop(210f, 238f),
            imageSelectedTotem = new Image((Picture?)null) { Size = new(270f, 270f), HitTarget = false }.FromTop(210f, 232f),
            imageName = new Image(Drawn.Flag(Palette.Info)) { Size = new(330f, 54f), HitTarget = false }.FromTop(566f, 128f),
            textName = new Label("", TextStyles.Name with { FontSize = 30f }) { Size = new(286f, 44f), Align = Align.Left }.FromTop(560f, 127f),
            textDesc = new Label("", TextStyles.Sentence with { FontSize = 25f }) { Size = new(330f, 216f), Wraps = true, Align = Align.TopLeft }.FromTop(569f, 278f));
        return selectedBg;
    }

    private Node LayOutHint()
    {
        notSelectedBg = new Node("Hint") { Anchor = Anchor.Fill };
        notSelectedBg.Add(
            new Image("screens/widgets#ring-offer") { HitTarget = false, Scale = new(0.8f) }.FromTop(MIDDLE, 214f),
            textNotSelected = new Label("", TextStyles.Sentence with { FontSize = 27f }) { Size = new(600f, 70f), Wraps = true }.FromTop(MIDDLE, 366f));
        return notSelectedBg;
    }

    private Node LayOutList()
    {
        var row = new Node("Rings") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f), Width = RINGS * APART };
        buttonTotems = new ButtonSelectTotem[RINGS];
        for (int i = 0; i < RINGS; i++)
        {
            buttonTotems[i] = new ButtonSelectTotem(Pictures.Get("screens/hub#tile-ring"), Pictures.Get("screens/hub#tile-ring-locked"), 132f);
            row.Add(new Node("Place") { Anchor = Anchor.Left, At = new((i + 0.5f) * APART, 0f), Children = { buttonTotems[i].Node } });
        }
        Image ground = new Image("screens/widgets#panel-inset") { Size = new(712f, 210f), HitTarget = false }.FromTop(MIDDLE, 546f);
        ringScroll = new ScrollView { Horizontal = true, Vertical = false, Size = new(700f, 210f), Content = row };
        ground.Add(ringScroll);
        return ground;
    }
}
