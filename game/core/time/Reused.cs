namespace Vornic;

/// <summary>On a template that comes by the hundred: a copy that is put away waits hidden, and is shown again in place of a new one.</summary>
public class Reused : Component
{
    static readonly Dictionary<Node, Stack<Reused>> spares = [];

    Stack<Reused>? home;

    /// <summary>As <see cref="Node.Copy"/>, which it is for a template without this component.</summary>
    public static Node Show(Node template, Node parent)
    {
        if (template.Get<Reused>() == null)
            return template.Copy(parent);
        if (!spares.TryGetValue(template, out var hidden))
            spares[template] = hidden = [];
        Reused? one;
        while (hidden.TryPop(out one) && !one.IsAlive()) { }
        one ??= template.Copy(parent).Get<Reused>()!;
        one.home = hidden;
        var node = one.Node;
        node.SetParent(parent, keepPlace: false);
        (node.LocalPosition, node.LocalRotation, node.LocalScale) = (template.LocalPosition, template.LocalRotation, template.LocalScale);
        node.Active = true;
        return node;
    }

    /// <summary>Whoever showed it must forget it now.</summary>
    public void PutAway()
    {
        if (!Node.IsAlive())
            return;
        Node.Active = false;
        Node.SetParent(General.bulletLayer, keepPlace: false);
        home?.Push(this);
    }

    // Those that wait all go together, with their scene.
    protected override void OnDestroy()
    {
        if (!Node.Active)
            home?.Clear();
    }
}
