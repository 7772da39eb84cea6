namespace Simulation;

/// <summary>An action inside a buff definition, fired once per buff when the buff has run for <see cref="time"/> seconds.</summary>
public abstract class BuffEvent
{
    public float time;

    public abstract void Apply(Unit by, World world);
}
