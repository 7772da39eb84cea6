using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A burst that covers a look while it turns from a lock into a face.</summary>
public class SkinRevealAnimator : VhoBehaviour
{
    public Figure skeletonGraph = new("SkinCover") { HitTarget = false };

    /// <summary>Stands in for the look's own price tag meanwhile.</summary>
    public Node priceParent;

    private readonly Image priceIcon;

    public SkinRevealAnimator()
    {
        priceParent = SkinInventoryButton.PriceTag(out priceIcon);
        Node.Add(skeletonGraph, priceParent);
    }

    public void Setup(bool isPriced, Engine.Drawing.Picture currency)
    {
        priceParent.Active = isPriced;
        priceIcon.Picture = currency;
        skeletonGraph.Rig!.SetSkin(isPriced ? 0 : 1);
        skeletonGraph.SetToSetupPose();
    }

    public void Play() => skeletonGraph.Play("animation");
}
