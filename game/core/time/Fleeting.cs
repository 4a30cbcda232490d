namespace Vornic;

/// <summary>A sight that comes by the hundred. After a while of game time it is hidden, and shown again in place of a new copy.</summary>
public sealed class Fleeting : Component
{
    static readonly Dictionary<Node, Stack<Fleeting>> spares = [];

    public float Seconds = 1;
    Stack<Fleeting> home = [];
    float age;

    /// <param name="template">It has this component.</param>
    public static Node Show(Node template)
    {
        if (!spares.TryGetValue(template, out var hidden))
            spares[template] = hidden = [];
        Fleeting? one;
        while (hidden.TryPop(out one) && !one.IsAlive()) { }
        one ??= template.Copy(General.bulletLayer).Get<Fleeting>()!;
        (one.home, one.age, one.Node.Active) = (hidden, 0, true);
        return one.Node;
    }

    protected override void OnUpdate()
    {
        age += BaseScene.GetDtTime();
        if (age < Seconds)
            return;
        Node.Active = false;
        home.Push(this);
    }

    // They all go together, with their scene.
    protected override void OnDestroy() => home.Clear();
}
