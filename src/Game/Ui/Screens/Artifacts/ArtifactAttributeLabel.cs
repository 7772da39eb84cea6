using Engine.Widgets;

namespace Ui;

/// <summary>One effect of an artifact and its amount.</summary>
public class ArtifactAttributeLabel : VhoBehaviour
{
    public Label attributeDesc, attributePercent;

    private readonly ColorBox rule;

    public ArtifactAttributeLabel(float width, TextStyle style)
    {
        Node.Add(
            rule = new ColorBox(Engine.Drawing.Color.FromHex("EBD3A4")) { HitTarget = false },
            attributeDesc = new Label("", style) { Align = Align.Left },
            attributePercent = new Label("", style with { Weight = Engine.Drawing.FontWeight.Black }) { Align = Align.Right });
        Resize(width, style.FontSize, style.FontSize * 1.5f);
    }

    public void Resize(float width, float fontSize, float height)
    {
        Node.Size = new Vector2(width, height);
        (rule.Size, rule.Y) = (new Vector2(width, 1.1f), height * 0.5f + 0.6f);
        (attributeDesc.Size, attributeDesc.X) = (new Vector2(width * 0.7f, height), -width * 0.15f);
        (attributePercent.Size, attributePercent.X) = (new Vector2(width * 0.28f, height), width * 0.36f);
        attributeDesc.FontSize = attributePercent.FontSize = fontSize;
    }
}
