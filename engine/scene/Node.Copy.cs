namespace Vornic.Engine;

/// <summary>On an engine component: a public property that is state, not a setting, and so is not copied with its node.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>A plain class whose objects belong to the component that holds them: copies of the component get copies of their own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithNodeAttribute : Attribute;

public sealed partial class Node
{
    static int copyRun;
    Node? twin;
    int twinRun;

    /// <summary>A deep copy, shown or hidden as the original. References into the original point into the copy.</summary>
    public Node Copy(Node? parent = null)
    {
        int run = ++copyRun;
        var copy = Shape(run);
        Fill(run);
        ForgetTwins();
        copy.RefreshTemplateState();
        copy.IsKept = false;
        if (parent != null)
            copy.SetParent(parent, keepPlace: false);
        else
        {
            if (!copy.IsTemplate)
                World.AddRoot(copy);
            copy.RefreshActive();
        }
        return copy;
    }

    Node(string name, bool bare)
    {
        this.name = name;
        _ = bare;
        IsTemplate = true;
    }

    Node Shape(int run)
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
        twin = copy;
        twinRun = run;
        copy.components = new Component[components.Count(static c => !c.Gone)];
        int at = 0;
        foreach (var component in components)
        {
            if (component.Gone)
                continue;
            var made = (Component)Activator.CreateInstance(component.GetType())!;
            made.Attach(copy);
            copy.components[at++] = made;
            copy.Take(made);
            component.Twin = made;
            component.TwinRun = run;
        }
        foreach (var child in children)
        {
            if (child.doomed)
                continue;
            var below = child.Shape(run);
            below.parent = copy;
            copy.children.Add(below);
        }
        return copy;
    }

    void Fill(int run)
    {
        foreach (var component in components)
            if (component.TwinRun == run)
                Settings.Copy(component, component.Twin!, run);
        foreach (var child in children)
            if (child.twinRun == run)
                child.Fill(run);
    }

    void ForgetTwins()
    {
        twin = null;
        foreach (var component in components)
            component.Twin = null;
        foreach (var child in children)
            child.ForgetTwins();
    }

    internal static object? Repoint(object? value, int run) =>
        value switch
        {
            Node n => n.twinRun == run ? n.twin : n,
            Component c => c.TwinRun == run ? c.Twin : c,
            _ => value,
        };

    // From the top down, so that components are born in that order.
    void RefreshTemplateState()
    {
        IsTemplate = Templates.Building;
        if (!IsTemplate)
            foreach (var component in components)
                World.Register(component);
        foreach (var child in children)
            child.RefreshTemplateState();
    }
}
