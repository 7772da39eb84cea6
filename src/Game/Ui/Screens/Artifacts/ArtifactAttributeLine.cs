using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One kind of effect on the blackboard, and how much of it there is.</summary>
public class ArtifactAttributeLine : Node
{
    private const float WIDTH = 668f;
    private const float MARGIN = 18f;
    private const float GAP = 40f;

    public readonly Image background, maxIndicator;
    public readonly Label textName, textAmount;

    public ArtifactAttributeLine() : base("Line")
    {
        TextStyle style = TextStyles.Sentence with { FontSize = 25f, Weight = FontWeight.Bold };
        Size = new Vector2(WIDTH, 40f);
        Add(
            background = new Image("screens/wardrobe#chalk-stripe") { Size = Size, HitTarget = false },
            textName = new Label("", style) { X = -60f, Size = new(WIDTH - 120f - 2f * MARGIN, 36f), Align = Align.Left },
            textAmount = new Label("", style with { Weight = FontWeight.Black }) { Size = new(WIDTH - 2f * MARGIN, 36f), Align = Align.Right },
            maxIndicator = new Image("screens/wardrobe#mark-full") { HitTarget = false });
    }

    public void Show(string name, string amount, Color nameColor, Color amountColor, bool isFull)
    {
        (textName.Text, textAmount.Text, textName.Color, textAmount.Color) = (name, amount, nameColor, amountColor);
        maxIndicator.Active = isFull;
        maxIndicator.X = WIDTH / 2f - MARGIN - textAmount.PreferredWidth - GAP - 10f;
    }
}
