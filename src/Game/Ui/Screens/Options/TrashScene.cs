using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What a new beginning costs, half in the bin already. The lid shuts while the player holds the button.</summary>
public class TrashScene : VhoBehaviour
{
    private const float SINKS = 70f, LID_SINKS = 75f;
    private const float TIME_TO_JUMP_OUT = 0.2f;

    /// <summary>Where the old game is put aside.</summary>
    public Label textFolder;

    /// <summary>From 0 to 1.</summary>
    public float held;

    private readonly Node contents = new("Contents") { Anchor = Anchor.Fill };
    private readonly Image lid;
    private float shut;

    public TrashScene()
    {
        Node.Anchor = Anchor.Fill;
        var hero = new Figure("Horatio") { Scale = new(1.1f) };
        hero.Apply(hero.Data!.FindAnimation("death")!, 0f, loop: false);
        // His sword would stick out of the bin.
        Node mask = new Node("Mask") { Size = new(165f, 131f), Clips = true }.FromTop(232.5f, 65.5f);
        mask.Add(contents);
        contents.Add(hero.FromTop(140f, 211f));
        Image larder = Placing.Decor("screens/shop#larder").FromTop(350f, 204f);
        larder.Add(
            Part("bin-back", 280f, 100f),
            mask,
            new Image("icons/interface#currencySprites-3") { Size = new(52f), Rotation = 20f, HitTarget = false }.FromTop(205f, 112f),
            new Image("icons/interface#currencySprites-0") { Size = new(52f), HitTarget = false }.FromTop(340f, 112f),
            Part("bin-front", 280f, 184f),
            lid = Part("bin-lid", 271f, 17f));
        Node.Add(larder, textFolder = new Label("", TextStyles.Value with { FontSize = 22f }) { Size = new(600f, 44f), Wraps = true }.FromTop(350f, 522f));
    }

    private static Image Part(string name, float x, float y) => new Image("screens/house#" + name) { Scale = new(0.7f), HitTarget = false }.FromTop(x, y);

    public override void Register() => AddToUpdates();

    public override void VhoUpdate(float dt)
    {
        shut = MathF.Max(held, shut - dt / TIME_TO_JUMP_OUT);
        contents.Y = -SINKS * shut;
        lid.Y = -17f - LID_SINKS * shut;
        lid.Rotation = 10f * (1f - shut);
    }
}
