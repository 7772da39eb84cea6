using Engine.Widgets;

namespace Ui;

/// <summary>A folder's name. It has no blanks to wrap at, so it gets smaller first, and then breaks at a folder.</summary>
public class PathLabel(TextStyle style) : Label("", style)
{
    private const float LEAST = 15f;

    public void SetPath(string path)
    {
        FontSize = Style.FontSize;
        Text = path;
        FontSize = Math.Clamp(FontSize * Width / MathF.Max(1f, PreferredWidth), LEAST, Style.FontSize);
        // The last folder at which the line still fits.
        int end = path.Length;
        while (PreferredWidth > Width && end > 0 && (end = path.LastIndexOf(Path.DirectorySeparatorChar, end - 1)) > 0)
            Text = path[..end];
        if (end > 0 && end < path.Length)
            Text += "\n" + path[end..];
    }
}
