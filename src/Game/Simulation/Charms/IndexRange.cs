namespace Simulation;

/// <summary>A range of whole numbers with both ends.</summary>
public class IndexRange
{
    public int min;
    public int max;

    public static IndexRange Create(int min, int max) => new() { min = min, max = max };

    public int GetRandomValue(GameMath.RandType randomType) => GameMath.GetRandomInt(min, max + 1, randomType);
}
