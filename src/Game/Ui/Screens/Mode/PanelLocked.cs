using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The place of an unlock that is still far away.</summary>
public class PanelLocked : VhoBehaviour
{
    public Label textGoalType, textStage;
    public Image icon;

    public Shown<Unlock> shown;

    public PanelLocked()
    {
        var plate = new Image("screens/mode#order-far") { Pivot = new(0.5f, 1f), HitTarget = false };
        plate.Behaviours.Add(this);
        plate.Add(
            icon = new Image((Picture?)null) { Size = new(92f, 92f), HitTarget = false }.FromTop(78f, 60f),
            textGoalType = new Label("", TextStyles.Sentence with { FontSize = 24f, Color = Color.FromHex("A9DCE4") }) { Size = new(560f, 34f), Align = Align.Left }.FromTop(430f, 40f),
            textStage = new Label("", TextStyles.OnWood with { FontSize = 40f, Outline = Color.FromHex("123E4A") }) { Size = new(560f, 50f), Align = Align.Left }.FromTop(430f, 80f));
    }
}
