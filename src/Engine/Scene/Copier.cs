/*
 * Clones a node tree in two passes. CopyTree first makes shallow clones of the nodes and
 * behaviours and registers each with its original; then Copy works through the open list, where
 * Repoint swaps field values and elements for what Copied answers. Copied may clone further
 * objects and add them to that list, so the pass ends when nothing new turns up. Plan and
 * MayHoldNodes decide by type which fields are looked at, and the plans are kept for later copies.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Scene;

/// <summary>
/// Copies a tree with its behaviours. References within the tree lead to the copies afterwards, also those in arrays,
/// lists and callbacks; everything else (pictures, styles, the model) is shared.
/// </summary>
internal sealed class Copier
{
    /// <summary>
    /// Reflection leaves out private fields of base classes, so Plan climbs the types and asks each
    /// for its own.
    /// </summary>
    private const BindingFlags OWN = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Func<object, object> clone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();
    private static readonly Dictionary<Type, FieldInfo[]> plans = [];

    /// <summary>
    /// Compared by reference, so that two equal but separate objects never share a copy.
    /// </summary>
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    private readonly List<object> open = [];

    public static Node Copy(Node template, out Copier copier)
    {
        copier = new Copier();
        // The whole tree must be registered before the first Repoint: a reference to a node not
        // yet known would be taken for a shared object and keep leading to the template.
        Node copy = copier.CopyTree(template);
        // The list grows while arrays and callbacks are met.
        for (int i = 0; i < copier.open.Count; i++)
            copier.Repoint(copier.open[i]);
        return copy;
    }

    /// <summary>
    /// Throws for an object that was not copied.
    /// </summary>
    public object Of(object original) => copies[original];

    private Node CopyTree(Node template)
    {
        var copy = (Node)clone(template);
        Register(template, copy);
        copy.ForgetTree();
        for (int i = 0; i < template.BehaviourCount; i++)
        {
            var behaviour = (Behaviour)clone(template.Behaviours[i]);
            Register(template.Behaviours[i], behaviour);
            // The clone still names the template's node, and Attach would throw. It also counts as
            // not woken again, so the copy gets its own OnAwake.
            behaviour.ForgetTree();
            behaviour.Attach(copy);
        }
        for (int i = 0; i < template.ChildCount; i++)
            CopyTree(template.Children[i]).Parent = copy;
        return copy;
    }

    private void Register(object original, object copy)
    {
        copies[original] = copy;
        open.Add(copy);
    }

    private void Repoint(object copy)
    {
        if (copy is Array array)
        {
            for (int i = 0; i < array.Length; i++)
                array.SetValue(Copied(array.GetValue(i)), i);
            return;
        }
        if (copy is IList list)
        {
            for (int i = 0; i < list.Count; i++)
                list[i] = Copied(list[i]);
            return;
        }
        foreach (FieldInfo field in Plan(copy.GetType()))
        {
            object? before = field.GetValue(copy);
            object? after = Copied(before);
            // A struct comes out of GetValue in a box that Copied changes in place and hands back.
            // The reference is then the same although the content is not, so structs are written
            // back regardless.
            if (!ReferenceEquals(before, after) || field.FieldType.IsValueType)
                field.SetValue(copy, after);
        }
    }

    private object? Copied(object? value)
    {
        if (value == null)
            return null;
        // Two fields that share a list share its copy too, and objects that lead back to each
        // other do not go round forever.
        if (copies.TryGetValue(value, out object? known))
            return known;
        Type type = value.GetType();
        if (value is Delegate callback)
            return CopiedCallback(callback);
        if (type.IsValueType)
        {
            // A boxed copy: its fields can be changed in place.
            if (Plan(type).Length > 0)
                Repoint(value);
            return value;
        }
        // Arrays that cannot hold nodes, such as float[], stay shared with the template, while a
        // List is copied whatever it holds. Dictionaries fall through to the end and stay shared
        // as well.
        if (value is Array array && MayHoldNodes(type.GetElementType()!) && array.Rank == 1)
            return Opened(value, array.Clone());
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Opened(value, Activator.CreateInstance(type, value)!);
        // Closures are compiler-generated classes; copying them lets captured nodes lead to the
        // new tree.
        if (value is Layout || (type.IsDefined(typeof(CompilerGeneratedAttribute)) && Plan(type).Length > 0))
            return Opened(value, clone(value));
        return value;
    }

    private object Opened(object original, object copy)
    {
        Register(original, copy);
        return copy;
    }

    private Delegate CopiedCallback(Delegate callback)
    {
        // Target tells only of the last call, so a callback with several is taken apart. Static
        // methods have no target and stay as they are.
        Delegate[] calls = callback.GetInvocationList();
        bool changed = false;
        for (int i = 0; i < calls.Length; i++)
        {
            object? target = Copied(calls[i].Target);
            if (ReferenceEquals(target, calls[i].Target))
                continue;
            calls[i] = Delegate.CreateDelegate(callback.GetType(), target, calls[i].Method);
            changed = true;
        }
        return changed ? Delegate.Combine(calls)! : callback;
    }

    // The fields of a type that can lead to a part of the tree. Nodes and behaviours keep their own tree themselves.
    private static FieldInfo[] Plan(Type type)
    {
        if (plans.TryGetValue(type, out FieldInfo[]? plan))
            return plan;
        var fields = new List<FieldInfo>();
        for (Type? part = type; part != null && part != typeof(object) && part != typeof(Behaviour); part = part.BaseType)
            foreach (FieldInfo field in part.GetFields(OWN))
                if (MayHoldNodes(field.FieldType) && !(part == typeof(Node) && field.FieldType != typeof(Layout)))
                    fields.Add(field);
        return plans[type] = [.. fields];
    }

    /// <summary>
    /// Judges by the declared type: a field of an open class or interface may hold a node, a plain
    /// sealed class may not. Whatever Copied is taught to open must pass here too, or its fields
    /// are never visited. Structs ask Plan in turn, which ends because a struct cannot contain
    /// itself.
    /// </summary>
    private static bool MayHoldNodes(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string))
            return false;
        if (type.IsValueType)
            return Plan(type).Length > 0;
        return !type.IsSealed || type.IsArray || type.IsAssignableTo(typeof(Delegate)) || type.IsGenericType || type.IsDefined(typeof(CompilerGeneratedAttribute))
            || type.IsAssignableTo(typeof(Node)) || type.IsAssignableTo(typeof(Behaviour)) || type.IsAssignableTo(typeof(Layout));
    }
}
