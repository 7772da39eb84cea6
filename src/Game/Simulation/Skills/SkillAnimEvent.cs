namespace Simulation;

/// <summary>The start of an animation phase of a cast; phase 0 runs until the first of them.</summary>
public class SkillAnimEvent
{
    public float time;
    public int animIndex;
}
