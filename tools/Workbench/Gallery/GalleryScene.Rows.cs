using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Workbench.Gallery;

// Rows as the heroes' list has them: what a screen is mostly made of.
internal sealed partial class GalleryScene
{
    private static Node Rows() => new ScrollView
    {
        Content = new Node
        {
            Anchor = Anchor.FillTop,
            Pivot = new(0.5f, 1),
            FitHeight = Fit.Preferred,
            Layout = new Column { Spacing = 8, Padding = new(0, 44, 0, 30), Align = Align.Top },
            Children =
            {
                HeroRow("Horatio", "horatio-2", 24, 2, 1f, new Image(ART + "button-level-up"), "9.6K", "LEVEL UP!", Palette.LevelUp),
                HeroRow("Thour", "thour-1", 21, 1, 0.43f, new Image(ART + "button-buy"), "7.1K", "+420", Palette.Buy),
                HeroRow("Derek", "derek-1", 17, 0, 0.4f, new Image(ART + "button-cannot"), "18.3K", "+960", null),
            },
        },
    };

    private static Node HeroRow(string name, string portrait, int level, int rarity, float progress, Image button, string price, string gain, Color? ground)
    {
        TextStyle priceStyle = ground is { } color ? TextStyles.Price with { Outline = Palette.Outline(color) } : TextStyles.Price with { Color = Palette.CannotAfford, Outline = null };
        TextStyle gainStyle = priceStyle with { FontSize = 26, Color = ground == null ? Palette.Caption : Palette.WoodText };
        button.Anchor = Anchor.Right;
        button.Pivot = new(1, 0.5f);
        button.At = new(-18, 6);
        button.Children.Add(new Amount(Pictures.Get(ICONS + "currencySprites-0"), price, priceStyle) { At = new(0, 24) });
        button.Children.Add(new Label(gain, gainStyle) { At = new(0, -16), Size = new(170, 34) });
        return new Image(ART + "panel-paper")
        {
            Size = new(756, 168),
            Children =
            {
                Put(new Image(Drawn.Flag(Palette.Rarity[rarity])) { Pivot = new(0, 0.5f), Size = new(406, 42) }, 136, 33),
                Put(new Image($"icons/portraits#frame-ground-{rarity}") { Size = new(130, 130) }, 80, 80),
                Put(new Image($"icons/portraits#frame-{rarity}") { Size = new(130, 130) }, 80, 80),
                Put(new Image($"icons/portraits-{portrait.Split('-')[0]}#{portrait}") { Size = new(130, 130) }, 80, 80),
                Text(name, TextStyles.Name, 162, 34, 230),
                Text($"<color=#ABE229>LV</color> {level}", TextStyles.Name with { FontSize = 27 }, 520, 34, 110, Align.Right),
                Put(new Bar(progress < 1 ? Palette.LevelBar : Palette.FullBar) { Size = new(376, 27), Value = progress }, 346, 82),
                Text($"{(int)(progress * 6 + 0.5f)} / 6", TextStyles.Bar, 346, 83, 0, Align.Center),
                Text("DMG", TextStyles.Caption, 210, 112, 80),
                Text("5.82K", TextStyles.Value, 210, 134, 110),
                Text("HP", TextStyles.Caption, 390, 112, 80),
                Text("12.4K", TextStyles.Value, 390, 134, 110),
                button,
            },
        };
    }
}
