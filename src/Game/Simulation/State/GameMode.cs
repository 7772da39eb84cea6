namespace Simulation;

public enum GameMode
{
    STANDARD = 0,
    SOLO = 1,
    CRUSADE = 2,
    RIFT = 3,
}
