using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The cat peeps over an edge. Now and then it blinks, twice at times.</summary>
public class BlinkingCat : Image, IFrameStep
{
    private const float CLOSED = 0.12f;

    private static readonly float[] blinks = [1.7f, 2f, 5.4f];
    private const float PERIOD = 6.5f;

    private readonly Image lids;
    private float time;

    public BlinkingCat() : base("screens/rifts#cat-peeks")
    {
        HitTarget = false;
        Add(lids = new Image("screens/rifts#cat-blink") { HitTarget = false, Enabled = false });
    }

    void IFrameStep.Step(float dt)
    {
        time = (time + dt) % PERIOD;
        lids.Enabled = false;
        foreach (float blink in blinks)
            lids.Enabled |= time >= blink && time < blink + CLOSED;
    }
}
