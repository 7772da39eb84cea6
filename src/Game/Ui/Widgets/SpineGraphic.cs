using Engine.Widgets;

namespace Ui;

/// <summary>An effect that vanishes at the end of its animation. Whoever plays it again gives its size back first.</summary>
public class SpineGraphic : VhoBehaviour
{
    public Figure skeletonGraphic;
    public bool scaleToZeroOnComplete = true;

    public SpineGraphic(Figure skeletonGraphic)
    {
        this.skeletonGraphic = skeletonGraphic;
        skeletonGraphic.Behaviours.Add(this);
        skeletonGraphic.Completed += SpineComplete;
    }

    private void SpineComplete(string animation)
    {
        if (scaleToZeroOnComplete)
            skeletonGraphic.Scale = Vector3.Zero;
    }
}
