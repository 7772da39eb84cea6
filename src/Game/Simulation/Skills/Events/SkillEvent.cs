namespace Simulation;

/// <summary>A timed step of a cast. Its objects are shared by every cast of the skill at that level.</summary>
public abstract class SkillEvent
{
    /// <summary>Seconds after the cast starts.</summary>
    public float time;

    public abstract void Apply(Unit by);
}
