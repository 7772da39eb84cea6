using System.Reflection;
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Gives panels that have no layout yet invisible parts, so that the rest of the game runs.</summary>
internal static class StandIns
{
    private const int ENTRIES = 8;
    private static readonly NullabilityInfoContext nullability = new();

    public static void Fill(Behaviour owner)
    {
        var behaviours = new List<Behaviour>();
        owner.Node.FindAll(behaviours);
        foreach (Behaviour behaviour in behaviours)
        {
            if (behaviour == owner || behaviour.Node.ChildCount == 0)
                FillFields(behaviour);
        }
    }

    private static void FillFields(Behaviour behaviour)
    {
        Node? holder = null;
        foreach (FieldInfo field in behaviour.GetType().GetFields())
        {
            if (field.IsStatic || field.GetValue(behaviour) != null || nullability.Create(field).ReadState != NullabilityState.NotNull)
                continue;
            Type type = field.FieldType;
            if (type.IsArray && Make(type.GetElementType()!) != null)
            {
                var parts = Array.CreateInstance(type.GetElementType()!, ENTRIES);
                for (int i = 0; i < ENTRIES; i++)
                    parts.SetValue(Hang(Make(type.GetElementType()!), behaviour, ref holder), i);
                field.SetValue(behaviour, parts);
            }
            else if (Make(type) is { } part)
            {
                field.SetValue(behaviour, Hang(part, behaviour, ref holder));
            }
        }
    }

    private static object? Make(Type type)
    {
        if (type == typeof(Picture))
            return Pictures.Get("icons/interface#spriteGold");
        if (type == typeof(Label) || type == typeof(Graphic))
            return new Label();
        if (type == typeof(GameButton))
            return new GameButton((Picture)Make(typeof(Picture))!, caption: TextStyles.Value);
        if (!type.IsAssignableTo(typeof(Node)) && !type.IsSubclassOf(typeof(Behaviour)))
            return null;
        ConstructorInfo constructor = type.GetConstructors()[0];
        object part = constructor.Invoke([.. constructor.GetParameters().Select(GetArgument)]);
        if (part is Behaviour widget && widget.Node.ChildCount == 0)
            FillFields(widget);
        return part;
    }

    private static object? GetArgument(ParameterInfo parameter) =>
        parameter.HasDefaultValue ? parameter.DefaultValue
        : parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null;

    private static object? Hang(object? part, Behaviour behaviour, ref Node? holder)
    {
        Node? node = part as Node ?? (part as Behaviour)?.Node;
        if (node != null)
        {
            if (holder == null)
                behaviour.Node.Add(holder = new Node("StandIns") { Active = false });
            holder.Add(node);
        }
        return part;
    }
}
