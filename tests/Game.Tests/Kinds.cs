namespace Tests;

internal static class Kinds
{
    /// <summary>One of every kind in the game, whether or not a list names it.</summary>
    public static List<T> CreateAll<T>() =>
        [.. typeof(T).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(T))).Select(type => (T)Activator.CreateInstance(type)!)];
}
