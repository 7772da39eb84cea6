using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Everything that the game keeps class-level, so that a test can start a second process or clean up after itself.</summary>
internal sealed class ProcessState
{
    private static readonly FieldInfo[] fields =
    [
        .. from type in typeof(Simulator).Assembly.GetTypes()
           where !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where !field.IsInitOnly && !field.IsLiteral
           select field,
    ];

    private readonly object?[] values = [.. fields.Select(field => field.GetValue(null))];

    private ProcessState()
    {
    }

    public static ProcessState Take() => new();

    public void PutBack()
    {
        Engine.Host.FrameTasks.Clear();
        for (int i = 0; i < fields.Length; i++)
            fields[i].SetValue(null, values[i]);
    }
}
