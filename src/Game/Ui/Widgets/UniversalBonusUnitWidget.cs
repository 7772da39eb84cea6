using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One bonus for everybody, on a plate: its sign and its amount.</summary>
public class UniversalBonusUnitWidget : VhoBehaviour
{
    public Image icon;
    public Label textBonus;

    private Shown<double> shown;

    public UniversalBonusUnitWidget(string plate, Vector2 size)
    {
        var ground = new Image(plate) { Size = size, HitTarget = false };
        ground.Behaviours.Add(this);
        ground.Add(
            icon = new Image((Picture?)null) { Anchor = Engine.Scene.Anchor.Left, At = new(size.Y * 0.64f, 2f), Size = new(size.Y * 1.1f), HitTarget = false },
            textBonus = new Label("", TextStyles.Value) { Anchor = Engine.Scene.Anchor.Fill, OffsetMin = new(size.Y * 1.1f, 4f), OffsetMax = new(-10f, 0f) });
    }

    public void SetFactor(Picture sign, double factor)
    {
        icon.Picture = sign;
        if (shown.Changes(factor))
            textBonus.Text = "x" + GameMath.GetDetailedNumberString(factor);
    }
}
