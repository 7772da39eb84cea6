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

    /// <summary>The line that parts it from what stands above.</summary>
    public void ShowRule(bool isShown) => rule.Active = isShown;

    public void Resize(float width, float fontSize, float height)
    {
        Node.Size = new Vector2(width, height);
        (rule.Size, rule.Y) = (new Vector2(width, 1.1f), height * 0.5f + 0.6f);
        attributeDesc.FontSize = attributePercent.FontSize = fontSize;
    }

    /// <summary>Most amounts are short; a few are words, and take more of the line.</summary>
    public void Show(string desc, string amount)
    {
        const float LEAST = 0.28f, MOST = 0.5f, GAP = 0.02f;
        (attributeDesc.Text, attributePercent.Text) = (desc, amount);
        (float width, float height) = (Node.Width, Node.Height);
        float right = Math.Clamp(attributePercent.PreferredWidth, LEAST * width, MOST * width);
        float left = width - right - GAP * width;
        (attributeDesc.Size, attributeDesc.X) = (new Vector2(left, height), (left - width) / 2f);
        (attributePercent.Size, attributePercent.X) = (new Vector2(right, height), (width - right) / 2f);
    }
}
