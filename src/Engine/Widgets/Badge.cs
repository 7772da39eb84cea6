using Engine.Scene;

namespace Engine.Widgets;

/// <summary>A red spot with a number: something waits here. It hides at 0.</summary>
public class Badge : Image
{
    private readonly Label label;
    private int count = -1;

    public Badge() : base("screens/widgets#badge-count")
    {
        HitTarget = false;
        Add(label = new Label("", TextStyles.Tab with { Color = Drawing.Color.White }) { Anchor = Anchor.Center, At = new(0, 1) });
        Count = 0;
    }

    public int Count
    {
        get => count;
        set
        {
            if (count == value)
                return;
            count = value;
            label.Text = value > 99 ? "99" : value.ToString();
            Active = value > 0;
        }
    }
}
