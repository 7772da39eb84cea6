namespace Simulation;

public enum RiftDifficulty
{
    TRIVIAL = 0,
    EASY = 1,
    MEDIUM = 2,
    HARD = 3,
    INSANE = 4,
    IMPOSSIBLE = 5,
}
