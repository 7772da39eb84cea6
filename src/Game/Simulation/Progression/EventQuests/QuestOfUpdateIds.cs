namespace Simulation;

public static class QuestOfUpdateIds
{
    public const int Anniversary01 = 10;
}
