using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>What all rows of the wall of achievements share.</summary>
internal static class AchievementRow
{
    public const float WIDTH = 788f, HEIGHT = 165f;
    public const float TEXT_X = 166f;

    public static readonly Picture paper = Pictures.Get("screens/widgets#panel-paper"), wood = Pictures.Get("screens/widgets#panel-wood");

    /// <summary>A rosette with a sign in it.</summary>
    public static Image Rosette(out Image icon)
    {
        Image rosette = Placing.Decor("icons/interface#achievementBackgrounds-0");
        rosette.Add(icon = new Image((Picture?)null) { Size = new(70f), HitTarget = false });
        return rosette;
    }

    /// <summary>A line that begins beside the rosette.</summary>
    public static Label Line(TextStyle style, float y, float width = 410f) =>
        new Label("", style) { Size = new(width, style.FontSize * 1.4f), Align = Align.Left }.FromTop(TEXT_X + width / 2f, y);

    /// <summary>Texts on wood have an outline, those on paper have none.</summary>
    public static void Tint(Label text, Color color, bool isOnWood)
    {
        text.Color = color;
        text.Outline.Enabled = text.Shadow.Enabled = isOnWood;
    }
}
