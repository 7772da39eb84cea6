using Engine.Widgets;

namespace Ui;

/// <summary>One rule of a rift in words.</summary>
public class RiftEffectDescription : VhoBehaviour
{
    public Label description;
    public RiftEffectImage riftEffectImage;

    public RiftEffectDescription()
    {
        var row = new Image("screens/widgets#panel-inset") { Size = new(592f, 124f), HitTarget = false };
        row.Behaviours.Add(this);
        riftEffectImage = new RiftEffectImage { Node = { Scale = new(0.98f) } };
        row.Add(
            riftEffectImage.Node.FromTop(63f, 62f),
            description = new Label("", TextStyles.Sentence with { FontSize = 25f }) { Size = new(446f, 108f), Align = Align.Left, Wraps = true }.FromTop(358f, 62f));
    }
}
