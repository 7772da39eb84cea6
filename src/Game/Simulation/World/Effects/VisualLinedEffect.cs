/*
 * Keeps the end points of a beam and its running time. The holder advances it with Update and
 * takes it away once IsToBeRemoved reports that time has passed dur.
 */
namespace Simulation;

/// <summary>An effect that spans two points: the beams of the lightning and fire totems.</summary>
public class VisualLinedEffect
{
    public enum Type
    {
        TOTEM_LIGHTNING = 0,
        TOTEM_FIRE = 1,
    }

    public Type type;
    public float dur;
    public float time;
    public bool isWithoutEnemies;
    public Vector3 posStart;
    public Vector3 posEnd;

    public VisualLinedEffect(Type type, Vector3 posStart, Vector3 posEnd, float dur)
    {
        this.type = type;
        this.posStart = posStart;
        this.posEnd = posEnd;
        this.dur = dur;
    }

    /// <summary>
    /// Sets no end point, so posEnd stays at zero unless the caller fills it in afterwards.
    /// </summary>
    public VisualLinedEffect(Type type, Vector3 posStart, float dur, bool isWithoutEnemies)
    {
        this.type = type;
        this.posStart = posStart;
        this.dur = dur;
        this.isWithoutEnemies = isWithoutEnemies;
    }

    public void Update(float dt) => time += dt;

    public bool IsToBeRemoved() => time > dur;
}
