namespace Vornic.Engine;

/// <summary>Marks a public member of a component that holds state and not a setting, so that it isn't copied with the node.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>Marks a plain class whose objects belong to one component each: a copy of the component gets its own copy of the object.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithNodeAttribute : Attribute;

public sealed partial class Node
{
    [OutlivesHost]
    static int lastCopyId;
    Node? copyTarget;
    int copyId;

    /// <summary>Makes a deep copy of the node, which is active if the original is. References to nodes and components of the original tree point to their copies.</summary>
    public Node Copy(Node? parent = null)
    {
        int copyId = ++lastCopyId;
        var copy = CopyStructure(copyId);
        CopyValues(copyId);
        ClearCopyTargets();
        copy.EnterSceneOrTemplate();
        copy.OutlivesScene = false;
        if (parent != null)
            copy.SetParent(parent, keepPlace: false);
        else
        {
            if (!copy.IsTemplate)
                World.AddRoot(copy);
            copy.UpdateActiveInScene();
        }
        return copy;
    }

    Node(string name, bool bare)
    {
        this.name = name;
        _ = bare;
        IsTemplate = true;
    }

    Node CopyStructure(int copyId)
    {
        var copy = new Node(name, bare: true)
        {
            Tag = Tag,
            Layer = Layer,
            active = active,
            localPosition = localPosition,
            localRotation = localRotation,
            localScale = localScale,
        };
        if (children.Count > 0)
            copy.children = new(children.Count);
        copyTarget = copy;
        this.copyId = copyId;
        copy.components = new Component[components.Count(static c => !c.IsGone)];
        int at = 0;
        foreach (var component in components)
        {
            if (component.IsGone)
                continue;
            var made = (Component)Activator.CreateInstance(component.GetType())!;
            made.Attach(copy);
            copy.components[at++] = made;
            copy.CacheReference(made);
            component.CopyTarget = made;
            component.CopyId = copyId;
        }
        foreach (var child in children)
        {
            if (child.destroyRequested)
                continue;
            var below = child.CopyStructure(copyId);
            below.parent = copy;
            copy.children.Add(below);
        }
        return copy;
    }

    void CopyValues(int copyId)
    {
        foreach (var component in components)
            if (component.CopyId == copyId)
                ComponentCopier.Copy(component, component.CopyTarget!, copyId);
        foreach (var child in children)
            if (child.copyId == copyId)
                child.CopyValues(copyId);
    }

    void ClearCopyTargets()
    {
        copyTarget = null;
        foreach (var component in components)
            component.CopyTarget = null;
        foreach (var child in children)
            child.ClearCopyTargets();
    }

    internal static object? FindCopy(object? value, int copyId) =>
        value switch
        {
            Node n => n.copyId == copyId ? n.copyTarget : n,
            Component c => c.CopyId == copyId ? c.CopyTarget : c,
            _ => value,
        };

    // Goes from the top down, which is the order in which components start.
    void EnterSceneOrTemplate()
    {
        IsTemplate = Templates.IsBuilding;
        if (!IsTemplate)
            foreach (var component in components)
                World.Register(component);
        foreach (var child in children)
            child.EnterSceneOrTemplate();
    }
}
