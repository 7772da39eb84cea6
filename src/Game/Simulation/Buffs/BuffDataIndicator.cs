namespace Simulation;

/// <summary>
/// Only shows an indicator on its unit. A class of its own, so that a new indicator replaces an older one
/// and never the buff that carries a running skill.
/// </summary>
public class BuffDataIndicator : BuffData
{
}
