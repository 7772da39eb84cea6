using System.Numerics;
using Engine.Scene;
using Engine.Widgets;

namespace Workbench.Gallery;

/// <summary>Every widget, text style, easing and particle kind of the engine, and a figure, on one long page.</summary>
internal sealed partial class GalleryScene : Node
{
    private const string ART = "screens/widgets#";
    private const string ICONS = "icons/interface#";

    public GalleryScene() : base("Gallery")
    {
        Anchor = Anchor.FillTop;
        Pivot = new(0.5f, 1);
        FitHeight = Fit.Preferred;
        Layout = new Column { Spacing = 46, Padding = new(0, 240, 0, 50), Align = Align.Top };
        Add(
            new Image(ART + "header-top") { Anchor = Anchor.Top, Pivot = new(0.5f, 1), IgnoresLayout = true },
            new Image(ART + "ribbon-title") { Anchor = Anchor.Top, At = new(0, -128), IgnoresLayout = true, Children = { new Label("Gallery", TextStyles.Title) { At = new(0, 2) } } },
            Section("Rows", 580, Rows()),
            Section("Buttons", 570, Buttons()),
            Section("Panels and plates", 500, Panels()),
            Section("Texts", 830, Texts()),
            Section("Bars and fills", 330, Bars()),
            Section("Easings", 830, Easings()),
            Section("Motion", 290, Movements()),
            Section("Particles", 320, Particles()),
            Section("A figure", 880, Figures()));
    }

    // A wooden title over a sheet of paper.
    private static Node Section(string title, float height, Node content)
    {
        content.Anchor = Anchor.Fill;
        return new Image(Drawn.Panel(Palette.Paper))
        {
            Name = title,
            Size = new(788, height),
            Children =
            {
                content,
                new Image(ART + "sign-wood")
                {
                    Anchor = Anchor.TopLeft,
                    Pivot = new(0, 0.5f),
                    At = new(24, 0),
                    Size = new(330, 54),
                    Children = { new Label(title, TextStyles.OnWood with { FontSize = 29 }) { At = new(0, 3) } },
                },
            },
        };
    }

    private static Label Text(string text, TextStyle style, float x, float y, float width = 0, Align align = Align.Left) => new(text, style)
    {
        Anchor = Anchor.TopLeft,
        Pivot = new((int)align % 3 * 0.5f, 0.5f),
        At = new(x, -y),
        Size = new(width, 0),
        Align = align,
    };

    private static T Put<T>(T node, float x, float y) where T : Node
    {
        node.Anchor = Anchor.TopLeft;
        node.At = new Vector2(x, -y);
        return node;
    }
}
