using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Workbench.Gallery;

internal sealed partial class GalleryScene
{
    private static Node Texts()
    {
        var page = new Node();
        (string Name, TextStyle Style)[] styles =
        [
            ("Title", TextStyles.Title), ("Gold 12.45K", TextStyles.Gold), ("Value 5.82K", TextStyles.Value), ("Sentence, calm and clear", TextStyles.Sentence),
            ("CAPTION", TextStyles.Caption), ("Tab", TextStyles.Tab),
        ];
        for (int i = 0; i < styles.Length; i++)
            page.Add(Text(styles[i].Name, styles[i].Style, 36, 66 + i * 42, 300));
        page.Add(Put(new Image(Drawn.Boards(390, 256, 4))
        {
            Children =
            {
                Text("On wood", TextStyles.OnWood, 24, 36),
                Text("Name", TextStyles.Name, 24, 84),
                Text("Price 33.1K", TextStyles.Price, 24, 132),
                Text("Bar 4 / 6", TextStyles.Bar, 24, 176),
                Text("640", TextStyles.Damage, 300, 50, 0, Align.Center),
                Text("+85", TextStyles.Heal, 300, 106, 0, Align.Center),
                Text("5.8K", TextStyles.Critical, 300, 168, 0, Align.Center),
                Text("<color=#62D4FF>nested <size=34>sizes <color=#FFD22E>and</color></size> colours</color>", TextStyles.Bar, 24, 218),
            },
        }, 564, 174));
        page.Add(
            Text("Hidden <color=#00000000>letters</color> keep their place", TextStyles.Sentence, 36, 342),
            Text("Hidden letters keep their place", TextStyles.Sentence, 36, 370),
            Text("Captions too long for their place shrink", TextStyles.Value, 36, 410, 330),
            Put(new Image(Drawn.Hollow(Color.FromHex("F3DDB0")))
            {
                Size = new(330, 120),
                Children = { new Label("Long sentences break at their width, and the whole shrinks when the lines do not fit the height any more.", TextStyles.Sentence) { Size = new(300, 100), Wraps = true } },
            }, 200, 498));
        (string Text, Align Align)[] corners = [("top left", Align.TopLeft), ("right", Align.Right), ("bottom", Align.Bottom), ("centre", Align.Center)];
        var place = new Image(Drawn.Hollow(Color.FromHex("F3DDB0"))) { Size = new(380, 120) };
        foreach ((string text, Align align) in corners)
            place.Add(new Label(text, TextStyles.Value) { Anchor = Anchor.Fill, SizeDelta = new(-24, -16), Align = align });
        page.Add(Put(place, 570, 390));
        string[] languages = ["Şişe, ığdır, Ölçü", "Герои и чернила", "台所の英雄たち", "부엌의 영웅들", "厨房英雄大战", "Küche, Ñandú"];
        for (int i = 0; i < languages.Length; i++)
            page.Add(Text(languages[i], i % 2 == 0 ? TextStyles.Value : TextStyles.Name, 396 + i % 2 * 196, 484 + i / 2 * 40, 180));
        float[] sizes = [17, 21, 25, 29, 33, 39, 48, 60];
        float x = 36f;
        foreach (float size in sizes)
        {
            page.Add(Text("Aa", TextStyles.Name with { FontSize = size }, x, 610));
            page.Add(Text("Aa", TextStyles.Value with { FontSize = size }, x, 680));
            x += size * 1.5f + 26;
        }
        page.Add(Text("Numbers count up without a jump: 1111 7777 0000", TextStyles.Sentence with { Weight = FontWeight.Bold }, 36, 746));
        page.Add(Text("Medium, ", TextStyles.Sentence, 36, 784), Text("Bold, ", TextStyles.Sentence with { Weight = FontWeight.Bold }, 136, 784), Text("Black", TextStyles.Sentence with { Weight = FontWeight.Black }, 206, 784));
        return page;
    }
}
