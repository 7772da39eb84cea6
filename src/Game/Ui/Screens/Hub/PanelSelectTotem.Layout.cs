using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelSelectTotem
{
    private const float WIDTH = 784f;
    private const float HEIGHT = 880f;
    private const float MIDDLE = WIDTH / 2f;

    public PanelSelectTotem()
    {
        var frame = new PopupFrame(WIDTH, HEIGHT, 470f);
        textTitle = frame.Title;
        buttonCloses = [frame.CloseButton!];
        buttonSelectTotem = Placing.GreenButton(300f, 106f, 33f);
        frame.Add(LayOutRing(), LayOutHint(), LayOutList(), buttonSelectTotem.Node.FromTop(MIDDLE, 758f));
        Node.Add(new Backdrop(), frame);
    }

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
        Image ground = new Image("screens/widgets#panel-inset") { Size = new(712f, 210f), HitTarget = false }.FromTop(MIDDLE, 546f);
        ground.Add(ringScroll = new RingRow());
        buttonTotems = ringScroll.Buttons;
        return ground;
    }
}
