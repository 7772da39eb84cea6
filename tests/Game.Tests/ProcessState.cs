using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.Host;
using Engine.Motion;

namespace Tests;

/// <summary>
/// Everything that the game keeps class-level, and what its frames run on, so that a test can start a second process or
/// clean up after itself.
/// </summary>
internal sealed class ProcessState
{
    private static readonly Type[] frames = [typeof(Clock), typeof(Input), typeof(Screen), typeof(Tweens)];

    private static readonly FieldInfo[] fields =
    [
        .. from type in typeof(Simulator).Assembly.GetTypes().Concat(frames)
           where !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where !field.IsLiteral && (!field.IsInitOnly || frames.Contains(type))
           select field,
    ];

    private readonly object?[] values = [.. fields.Select(field => field.GetValue(null))];

    // Lists and tables are also changed in place.
    private readonly (ICollection Collection, object?[] Content)[] contents;

    private ProcessState() =>
        contents = [.. values.OfType<ICollection>().Where(value => value is IList or IDictionary).Select(value => (value, GetContent(value)))];

    public static ProcessState Take() => new();

    public void PutBack()
    {
        FrameTasks.Clear();
        for (int i = 0; i < fields.Length; i++)
        {
            if (!fields[i].IsInitOnly)
                fields[i].SetValue(null, values[i]);
        }
        foreach ((ICollection collection, object?[] content) in contents)
        {
            if (!GetContent(collection).SequenceEqual(content))
                SetContent(collection, content);
        }
    }

    private static object?[] GetContent(ICollection collection) =>
        collection is IDictionary table ? [.. Enumerate(table.GetEnumerator())] : [.. collection.Cast<object?>()];

    private static IEnumerable<object?> Enumerate(IDictionaryEnumerator entries)
    {
        while (entries.MoveNext())
            yield return entries.Entry;
    }

    private static void SetContent(ICollection collection, object?[] content)
    {
        if (collection is Array array)
        {
            Array.Copy(content, array, content.Length);
        }
        else if (collection is IDictionary table)
        {
            table.Clear();
            foreach (DictionaryEntry entry in content.OfType<DictionaryEntry>())
                table.Add(entry.Key, entry.Value);
        }
        else if (collection is IList list)
        {
            list.Clear();
            foreach (object? item in content)
                list.Add(item);
        }
    }
}
