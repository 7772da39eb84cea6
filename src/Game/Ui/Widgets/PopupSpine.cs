using Engine.Widgets;

namespace Ui;

/// <summary>Rays that turn behind a popup's picture. No screen has it.</summary>
public class PopupSpine : VhoBehaviour
{
    private const float TURNS = 30f;

    public Figure skeletonGraphic = new("PopupShine");

    public PopupSpine() => Node.Add(skeletonGraphic);

    public override void Register() => AddToUpdates();

    public override void VhoUpdate(float dt) => Node.Turn(TURNS * dt);

    public void FadeInAnim() => skeletonGraphic.Play("in");

    public void FadeOutAnim() => skeletonGraphic.Play("out");
}
