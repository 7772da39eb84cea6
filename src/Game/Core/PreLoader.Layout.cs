using Engine.Scene;
using Engine.Widgets;

namespace Core;

public sealed partial class PreLoader
{
    private Node root;
    private LayeredPicture picture;

    private void Build()
    {
        root = new Node("PreLoader") { Anchor = Anchor.Fill, HitTarget = true, Parent = stage.Canvas };
        root.Add(picture = new LayeredPicture("places/title"), new Node
        {
            // The picture's own canvas, whatever the view's height.
            Size = new Vector2(820, 1458),
        }.Add(
            loadingBarCan = new Node { At = new Vector2(0, -609), Size = new Vector2(520, 40) }.Add(
                loadingBar = new Bar(Palette.LevelUp) { Size = new Vector2(520, 40) },
                loadingText = new Label("", TextStyles.OnWood) { At = new Vector2(0, -76), FontSize = 30 }),
            playfabId = new Label("", TextStyles.OnWood) { At = new Vector2(0, 700), FontSize = 22 }));
    }
}
