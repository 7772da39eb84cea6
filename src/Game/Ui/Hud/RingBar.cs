using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One piece of the ring's charge: a charged one is plain or lit.</summary>
public class RingBar : Behaviour
{
    public Image imageOff, imageOn;

    /// <summary>The picture that a row takes its pieces from.</summary>
    public static Image Make()
    {
        var bar = new RingBar { imageOff = Placing.Decor("screens/hud#charge-piece"), imageOn = Placing.Decor("screens/hud#charge-piece-lit") };
        var image = new Image((Picture?)null) { Size = bar.imageOff.Size, HitTarget = false };
        image.Behaviours.Add(bar);
        image.Add(bar.imageOff, bar.imageOn);
        return image;
    }

    public void SetOnOff(bool exists, bool isOn)
    {
        imageOn.Enabled = exists && isOn;
        imageOff.Enabled = exists && !isOn;
    }
}
