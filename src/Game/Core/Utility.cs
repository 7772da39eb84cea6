namespace Core;

/// <summary>List helpers, and small setters for the screens.</summary>
public static partial class Utility
{
    public static void BubbleSort<T>(List<T> list, Comparison<T> comparison) => throw new NotImplementedException();
    public static void Shuffle<T>(List<T> list) => throw new NotImplementedException();
    public static void SuffleList<T>(List<T> list) => throw new NotImplementedException();
    public static T GetLastItem<T>(List<T> list) => list[list.Count - 1];
    public static List<T> GetEnumList<T>() where T : struct, Enum => [.. Enum.GetValues<T>()];
    public static string UppercaseFirst(string? str) => throw new NotImplementedException();
}
