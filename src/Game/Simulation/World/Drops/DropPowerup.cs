namespace Simulation;

/// <summary>Starts a timed power-up of its world.</summary>
public abstract class DropPowerup : Drop;
