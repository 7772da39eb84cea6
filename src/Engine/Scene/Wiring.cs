using System.Reflection;
using Engine.Drawing;

namespace Engine.Scene;

/// <summary>Finds parts that a finished screen forgot to hand to its behaviours.</summary>
public static class Wiring
{
    /// <summary>
    /// Fails with the names of all public fields for nodes, behaviours and pictures that are still empty in this tree.
    /// Fields that may be empty are declared so: <c>public Image? icon</c>.
    /// </summary>
    public static void Check(Node root)
    {
        var behaviours = new List<Behaviour>();
        root.FindAll(behaviours);
        var nullability = new NullabilityInfoContext();
        var fields = new Dictionary<Type, List<FieldInfo>>();
        var empty = new SortedSet<string>(StringComparer.Ordinal);
        foreach (Behaviour behaviour in behaviours)
        {
            Type type = behaviour.GetType();
            if (!fields.TryGetValue(type, out List<FieldInfo>? wanted))
                fields[type] = wanted = [.. type.GetFields().Where(f => IsPart(f.FieldType) && nullability.Create(f).ReadState == NullabilityState.NotNull)];
            foreach (FieldInfo field in wanted)
                if (field.GetValue(behaviour) is not { } value || (value is Array parts && Array.IndexOf(parts, null) >= 0))
                    empty.Add($"{type.Name}.{field.Name} on '{behaviour.Node}'");
        }
        if (empty.Count > 0)
            throw new InvalidOperationException("Nothing was assigned to " + string.Join(", ", empty) + ".");
    }

    private static bool IsPart(Type type)
    {
        Type part = type.IsArray ? type.GetElementType()! : type;
        return part.IsAssignableTo(typeof(Node)) || part.IsAssignableTo(typeof(Behaviour)) || part == typeof(Picture) || part == typeof(Rigs.RigData);
    }
}
