namespace Vornic;

/// <summary>An object pool for copies of a template. A copy that is put away is hidden, and shown again when the next copy is needed.</summary>
public class Reused : Component
{
    static readonly Dictionary<Node, Stack<Reused>> spares = [];

    static Reused() => Host.Ended += spares.Clear;

    Stack<Reused>? home;

    /// <summary>Returns a pooled copy of the template, or a new one. A template without this component is always copied.</summary>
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
        node.SetParent(parent, keepWorldTransform: false);
        (node.LocalPosition, node.LocalRotation, node.LocalScale) = (template.LocalPosition, template.LocalRotation, template.LocalScale);
        node.Active = true;
        return node;
    }

    /// <summary>Returns the copy to the pool. Its user must not use it any more.</summary>
    public void PutAway()
    {
        if (!Node.IsAlive())
            return;
        Node.Active = false;
        Node.SetParent(General.bulletLayer, keepWorldTransform: false);
        home?.Push(this);
    }

    // All pooled copies are destroyed together with their scene.
    protected override void OnDestroy()
    {
        if (!Node.Active)
            home?.Clear();
    }
}
