using Engine.Widgets;

namespace Ui;

public partial class PanelNextUnlockStage
{
    // The room beside the key, and between the words and their number.
    private const float LEFT = 54f, ROOM = 334f, GAP = 11f;

    public PanelNextUnlockStage()
    {
        Image plate = Placing.Decor("screens/widgets#panel-top-plate");
        plate.Behaviours.Add(this);
        plate.Size = new Vector2(400f, 54f);
        // Until there is something to announce; a game may begin in front of a boss.
        plate.Active = false;
        plate.Add(
            Placing.Decor("screens/hud#key").FromTop(30f, 25f),
            textNextUnlock = new Label("", TextStyles.Sentence with { FontSize = 22f, Weight = Engine.Drawing.FontWeight.Bold }) { Size = new(262f, 34f), Align = Align.Right }.FromTop(186f, 25f),
            textStage = new Label("", TextStyles.Value with { FontSize = 31f }) { Size = new(84f, 40f), Align = Align.Left }.FromTop(336f, 25f));
    }

    /// <summary>Words and number stand together, whatever their length.</summary>
    private void Centre()
    {
        float number = textStage.PreferredWidth;
        float words = MathF.Min(textNextUnlock.PreferredWidth, ROOM - GAP - number);
        float left = LEFT + (ROOM - words - GAP - number) / 2f;
        textNextUnlock.Width = words;
        textNextUnlock.X = left + words / 2f;
        textStage.X = left + words + GAP + textStage.Width / 2f;
    }
}
