using Engine.Rigs;

namespace Render;

/// <summary>
/// What a unit showed before, so that its figure eases out of an animation that was broken off and flinches when it is hit.
/// It belongs to the unit: the views change hands from frame to frame.
/// </summary>
public sealed class FigureMemory
{
    /// <summary>Seconds into an animation after which nothing is left of the one before.</summary>
    private const float FADED = 0.5f;

    /// <summary>Seconds that a flinch takes. Blows that fall meanwhile don't begin it anew, or it would never end.</summary>
    private const float FLINCH = 8f / Animation.FRAMES_PER_SECOND;

    private Animation? playing;
    private float time;
    private Animation? left;
    private float leftTime;
    private PastDamage? lastBlow;
    private double blowTime = double.NegativeInfinity;

    /// <summary>The battle's time at which a blow brought it into the view.</summary>
    public double? struckTime { get; set; }

    /// <summary>The way of its last leap, the share of it that the figure was away when it was drawn last, and when that was.</summary>
    public Vector3 leapWay { get; set; }
    public float leap { get; set; }
    public double leapTime { get; set; }

    /// <summary>The blow that the figure shows was its last.</summary>
    public bool isSlain { get; private set; }

    /// <summary>Seconds since the blow that the figure shows.</summary>
    public float GetSinceBlow(double now) => (float)(now - blowTime);

    public Past Follow(in FigurePose pose, UnitHealthy unit, double now)
    {
        if (pose.animation != playing || pose.time < time)
        {
            left = playing;
            leftTime = time;
            playing = pose.animation;
        }
        else if (pose.time > FADED)
        {
            left = null;
        }

        time = pose.time;
        if (unit.lastDamage != lastBlow)
        {
            lastBlow = unit.lastDamage;
            if (lastBlow?.damage.amount > 0 && (!unit.IsAlive() || GetSinceBlow(now) >= FLINCH))
                (blowTime, isSlain) = (now, !unit.IsAlive());
        }

        return new Past
        {
            Left = left,
            LeftTime = leftTime,
            HurtTime = pose.flinches ? GetSinceBlow(now) : float.NaN,
            StillTime = pose.stillTime,
        };
    }
}
