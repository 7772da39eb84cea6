using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Workbench.Gallery;

// Buttons, panels, plates, bars: from the art where their colour is fixed, drawn where it is free.
internal sealed partial class GalleryScene
{
    private static Node Buttons()
    {
        var page = new Node();
        (Color Color, string Text)[] faces = [(Palette.Buy, "Collect"), (Palette.LevelUp, "Level up"), (Palette.Info, "New hero"), (Palette.Close, "Leave"), (Palette.Tile, "Change")];
        for (int i = 0; i < faces.Length; i++)
            page.Add(Put(new Image(Drawn.Button(faces[i].Color))
            {
                Size = new(134, 82),
                Behaviours = { new Button() },
                Children = { new Label(faces[i].Text, TextStyles.Price with { FontSize = 25, Outline = Palette.Outline(faces[i].Color) }) { At = new(0, 5), Size = new(116, 40) } },
            }, 98 + i * 148, 100));
        string[] fixedOnes = ["button-close", "button-back", "button-info", "button-pin", "button-skins", "toggle-on", "toggle-off"];
        for (int i = 0; i < fixedOnes.Length; i++)
            page.Add(Put(new Image(ART + fixedOnes[i]) { Behaviours = { new Button() } }, 64 + i * 98 + Math.Max(0, i - 4) * 28, 220));
        page.Add(
            Put(new Image(ART + "tab-closed") { Children = { new Image(ICONS + "tabIcons-0") { At = new(0, 14), Size = new(74, 74) }, new Label("Mode", TextStyles.Tab) { At = new(0, -38) } } }, 112, 380),
            Put(new Image(ART + "tab-open") { Children = { new Image(ICONS + "tabIcons-1") { At = new(0, 20), Size = new(90, 90) }, new Label("Heroes", TextStyles.Tab with { Color = Color.FromHex("8A2C40") }) { At = new(0, -46) } } }, 284, 372),
            Put(new Image(ART + "tab-locked"), 456, 380),
            Put(new Image(ART + "button-buy")
            {
                Size = new(190, 122),
                Color = new Color(0.7f, 0.7f, 0.7f),
                Scale = new(0.95f),
                Children = { new Label("pressed", TextStyles.Price with { Outline = Palette.Outline(Palette.Buy) }) { At = new(0, 5) } },
            }, 650, 380));
        var choice = new DropDown { Options = { "Frying pan", "Rolling pin", "Ladle", "Whisk" }, Size = new(300, 62) };
        choice.Refresh();
        page.Add(Put(new Slider { Size = new(330, 48), Value = 0.6f }, 210, 500), Put(choice, 600, 500));
        return page;
    }

    private static Node Panels()
    {
        var page = new Node();
        for (int i = 0; i < Palette.Rarity.Length; i++)
            page.Add(
                Put(new Image(Drawn.Flag(Palette.Rarity[i])) { Size = new(170, 40), Children = { new Label("Name", TextStyles.Name with { FontSize = 24 }) { At = new(-8, 0) } } }, 110 + i % 4 * 186, 72 + i / 4 * 58),
                Put(new Image(Drawn.Plate(Palette.Rarity[i])) { Size = new(52, 40), Children = { new Label($"{i + 1}", TextStyles.Name with { FontSize = 22 }) } }, 430 + i * 60, 130));
        page.Add(
            Put(new Image(Drawn.Boards(360, 130)) { Children = { new Label("Wood carries paper", TextStyles.OnWood) } }, 206, 236),
            Put(new Image(Drawn.Panel(Color.FromHex("D9ECFF"))) { Size = new(176, 130), Children = { new Label("Any\ncolour", TextStyles.Value) { Wraps = true } } }, 490, 236),
            Put(new Image(Drawn.Hollow(Color.FromHex("F3DDB0"))) { Size = new(150, 60), Children = { new Label("hollow", TextStyles.Value) } }, 676, 206),
            Put(new Image(Drawn.Round(Palette.Info)) { Children = { new Label("?", TextStyles.Price) } }, 640, 276),
            Put(new Image(Drawn.Round(Palette.Buy)) { Children = { new Label("+", TextStyles.Price) } }, 714, 276),
            Put(new Image(ART + "panel-popup") { Size = new(260, 190) }, 150, 404),
            Put(new Image(ART + "panel-slate") { Size = new(190, 110) }, 390, 404),
            Put(new Image(ART + "speech-bubble") { Size = new(260, 130), Children = { new Label("I stretch, but my corners don't.", TextStyles.Sentence) { At = new(12, 4), Size = new(190, 90), Wraps = true } } }, 630, 404));
        return page;
    }

    private static Node Bars()
    {
        var page = new Node();
        Color[] colors = [Palette.HeroBar, Palette.EnemyBar, Palette.ShieldBar, Palette.TimeBar, Palette.LevelBar, Palette.FullBar];
        for (int i = 0; i < colors.Length; i++)
            page.Add(
                Put(new Bar(colors[i]) { Size = new(220, 12 + i * 4), Value = 0.2f * i }, 140, 60 + i * 42),
                Put(new Bar(colors[i]) { Size = new(84, 10), Value = 1 - 0.18f * i }, 320, 60 + i * 42));
        Fill[] fills = [Fill.FromLeft, Fill.FromRight, Fill.FromBottom, Fill.FromTop, Fill.Clockwise, Fill.CounterClockwise];
        for (int i = 0; i < fills.Length; i++)
            for (int k = 0; k < 2; k++)
                page.Add(
                    Put(new Image(ICONS + "currencySprites-0") { Size = new(56, 56), Color = new Color(0.35f, 0.3f, 0.4f) }, 420 + i * 62, 80 + k * 74),
                    Put(new Image(ICONS + "currencySprites-0") { Size = new(56, 56), Fill = fills[i], FillAmount = 0.35f + 0.4f * k }, 420 + i * 62, 80 + k * 74));
        page.Add(
            Put(new Node
            {
                Alpha = 0.45f,
                Size = new(140, 70),
                Children = { new Image(Drawn.Button(Palette.Info)) { Anchor = Anchor.Fill }, new Label("Alpha", TextStyles.Price) { At = new(0, 6) } },
            }, 480, 262),
            Put(new Node
            {
                Clips = true,
                Size = new(120, 66),
                Children = { new Image("places/desert#cat") { Size = new(160, 160) }, new Image(ICONS + "currencySprites-2") { At = new(50, 24), Size = new(70, 70) } },
            }, 660, 262));
        return page;
    }
}
