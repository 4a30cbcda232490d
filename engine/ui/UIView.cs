using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a public field of a <see cref="UIView"/> that may stay empty: it is no error if no node has the field's name.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalAttribute : Attribute;

/// <summary>
/// Base class of windows, list cells and everything else that works on widgets. Before any of its code runs, its public fields of type
/// <see cref="Node"/>, of a component, of another view or of <see cref="ListCells{T}"/> are filled from the nodes below with the same
/// name: <c>Btn1</c> gets the node "Btn1", "m_Btn1" or "i_Btn1". Nodes below a nested view belong to that view.
/// A field without a node is an error, unless it has an <see cref="OptionalAttribute"/>.
/// Private fields and those with a <see cref="NotCopiedAttribute"/> are left alone: use them for everything that is no widget.
/// </summary>
/// <example>
/// <code>
/// public sealed class RewardWindow : UIView
/// {
///     public Button Btn1 = null!;
///     public Text CmNum = null!;
///     public ListCells&lt;RewardWindow_item&gt; item = null!;
/// }
/// </code>
/// </example>
public abstract class UIView : Component
{
    [OutlivesHost]
    static readonly ConcurrentDictionary<Type, FieldInfo[]> widgetFieldsByType = new();

    /// <summary>Whether the view's widget fields have been filled. Copies take over the filled fields.</summary>
    public bool HasFilledFields { get; set; }

    internal override void BeforeCreate() => FillFields();

    /// <summary>Fills the widget fields of all views on the node and below it. Errors are added to the list; without a list they are logged.</summary>
    public static void FillAllFields(Node node, List<string>? faults = null)
    {
        foreach (var view in node.GetAll<UIView>(includeInactive: true))
            view.FillFields(faults);
    }

    void FillFields(List<string>? faults = null)
    {
        if (HasFilledFields)
            return;
        HasFilledFields = true;
        var fields = widgetFieldsByType.GetOrAdd(GetType(), FindWidgetFields);
        if (fields.Length == 0)
            return;
        var nodes = new Dictionary<string, Node>();
        foreach (var child in Node.Children)
            CollectNodesByName(child, nodes);
        nodes.TryAdd(Node.Name, Node);
        foreach (var field in fields)
        {
            if (field.GetValue(this) != null)
                continue;
            var node =
                nodes.GetValueOrDefault(field.Name)
                ?? nodes.GetValueOrDefault("m_" + field.Name)
                ?? nodes.GetValueOrDefault("i_" + field.Name)
                ?? (field.Name.StartsWith("m_") ? nodes.GetValueOrDefault(field.Name[2..]) : null);
            var value = node == null ? null : FindWidget(node, field.FieldType);
            if (value != null)
                field.SetValue(this, value);
            else if (!field.IsDefined(typeof(OptionalAttribute)))
            {
                var fault =
                    $"{GetType().Name} on '{Node}': "
                    + (node == null ? $"there is no node for '{field.Name}'." : $"the node '{node.Name}' has no {field.FieldType.Name}.");
                if (faults != null)
                    faults.Add(fault);
                else
                    ExceptionGuard.Report(this, new InvalidOperationException(fault));
            }
        }
    }

    static object? FindWidget(Node node, Type type)
    {
        if (type == typeof(Node))
            return node;
        if (typeof(Component).IsAssignableFrom(type))
        {
            foreach (var c in node.Components)
                if (type.IsInstanceOfType(c))
                    return c;
            return null;
        }
        var template = FindWidget(node, type.GetGenericArguments()[0]);
        if (template == null)
            return null;
        var cells = Activator.CreateInstance(type)!;
        type.GetField("Template")!.SetValue(cells, template);
        return cells;
    }

    // Of several nodes with the same name, the first one in the tree is used.
    static void CollectNodesByName(Node node, Dictionary<string, Node> into)
    {
        into.TryAdd(node.Name, node);
        if (node.Get<UIView>() != null)
            return;
        foreach (var child in node.Children)
            CollectNodesByName(child, into);
    }

    static FieldInfo[] FindWidgetFields(Type type) =>
        [
            .. type.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(f =>
                    !f.IsInitOnly
                    && !f.IsDefined(typeof(NotCopiedAttribute))
                    && (
                        f.FieldType == typeof(Node)
                        || typeof(Component).IsAssignableFrom(f.FieldType)
                        || f.FieldType.IsGenericType && f.FieldType.GetGenericTypeDefinition() == typeof(ListCells<>)
                    )
                ),
        ];
}
