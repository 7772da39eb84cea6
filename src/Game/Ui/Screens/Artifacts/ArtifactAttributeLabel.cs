using Engine.Widgets;

namespace Ui;

/// <summary>One effect of an artifact and its amount.</summary>
public class ArtifactAttributeLabel : VhoBehaviour
{
    public Label attributeDesc, attributePercent;

    public ArtifactAttributeLabel(float width, TextStyle style)
    {
        Node.Size = new Vector2(width, style.FontSize * 1.5f);
        Node.Add(
            new ColorBox(Engine.Drawing.Color.FromHex("EBD3A4")) { Size = new(width, 1.1f), Y = Node.Height * 0.5f + 0.6f, HitTarget = false },
            attributeDesc = new Label("", style) { Size = new(width * 0.7f, Node.Height), X = -width * 0.15f, Align = Align.Left },
            attributePercent = new Label("", style with { Weight = Engine.Drawing.FontWeight.Black }) { Size = new(width * 0.28f, Node.Height), X = width * 0.36f, Align = Align.Right });
    }
}
