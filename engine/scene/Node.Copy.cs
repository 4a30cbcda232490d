namespace Vornic.Engine;

/// <summary>Marks a public field or property of a component that isn't copied with the node, because it holds current state and not a setting.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>Marks a class whose objects each belong to one component. When the component is copied, the copy gets its own copy of the object.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithComponentAttribute : Attribute;

public sealed partial class Node
{
    [OutlivesHost]
    static int lastCopyOperationId;
    Node? copyTarget; // set only while the node is being copied
    int copyOperationId;

    /// <summary>Copies the node with its components and everything below it. References between the copied nodes and components then point to the copies.</summary>
    public Node Copy(Node? parent = null)
    {
        int copyOperationId = ++lastCopyOperationId;
        var copy = CopyStructure(copyOperationId);
        CopyValues(copyOperationId);
        ClearCopyTargets();
        copy.EnterSceneOrTemplate();
        copy.OutlivesScene = false;
        if (parent != null)
            copy.SetParent(parent, keepWorldTransform: false);
        else
        {
            if (!copy.IsTemplate)
                World.AddRoot(copy);
            copy.UpdateActiveInScene();
        }
        return copy;
    }

    // Creates the copy of a node, which isn't in the scene yet. The second parameter only distinguishes this constructor from the public one.
    Node(string name, bool bare)
    {
        this.name = name;
        _ = bare;
        IsTemplate = true;
    }

    Node CopyStructure(int copyOperationId)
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
        this.copyOperationId = copyOperationId;
        copy.components = new Component[components.Count(static c => !c.IsGone)];
        int at = 0;
        foreach (var component in components)
        {
            if (component.IsGone)
                continue;
            var made = (Component)Activator.CreateInstance(component.GetType())!;
            made.Attach(copy);
            copy.components[at++] = made;
            copy.NoteCallbacksAndReferences(made);
            component.CopyTarget = made;
            component.CopyOperationId = copyOperationId;
        }
        foreach (var child in children)
        {
            if (child.destroyRequested)
                continue;
            var below = child.CopyStructure(copyOperationId);
            below.parent = copy;
            copy.children.Add(below);
        }
        return copy;
    }

    void CopyValues(int copyOperationId)
    {
        foreach (var component in components)
            if (component.CopyOperationId == copyOperationId)
                ComponentCopier.Copy(component, component.CopyTarget!, copyOperationId);
        foreach (var child in children)
            if (child.copyOperationId == copyOperationId)
                child.CopyValues(copyOperationId);
    }

    void ClearCopyTargets()
    {
        copyTarget = null;
        foreach (var component in components)
            component.CopyTarget = null;
        foreach (var child in children)
            child.ClearCopyTargets();
    }

    /// <summary>Returns the copy of a node or component that this operation has copied. Any other value is returned unchanged.</summary>
    internal static object? FindCopy(object? value, int copyOperationId) =>
        value switch
        {
            Node n => n.copyOperationId == copyOperationId ? n.copyTarget : n,
            Component c => c.CopyOperationId == copyOperationId ? c.CopyTarget : c,
            _ => value,
        };

    // Makes the copied nodes part of the template that is being built. If there is none, their components are added to the scene, those of parents first, because components start in this order.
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
