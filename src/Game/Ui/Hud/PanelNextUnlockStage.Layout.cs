using Engine.Widgets;

namespace Ui;

public partial class PanelNextUnlockStage
{
    public PanelNextUnlockStage()
    {
        Image plate = Placing.Decor("screens/widgets#panel-top-plate");
        plate.Behaviours.Add(this);
        plate.Size = new Vector2(400f, 54f);
        plate.Add(
            Placing.Decor("screens/hud#key").FromTop(30f, 25f),
            textNextUnlock = new Label("", TextStyles.Sentence with { FontSize = 22f, Weight = Engine.Drawing.FontWeight.Bold }) { Size = new(262f, 34f), Align = Align.Left }.FromTop(186f, 25f),
            textStage = new Label("", TextStyles.Value with { FontSize = 31f }) { Size = new(84f, 40f), Align = Align.Right }.FromTop(336f, 25f));
    }
}
