namespace Vornic.Content;

/// <summary>The cable between a hand and a thrown hook. While the hook flies, the one in the hand is hidden.</summary>
public sealed class Tether : Component
{
    public Node Hand = null!,
        InHand = null!;
    public Beam Cable = null!;

    protected override void OnEnable() => InHand.Active = false;

    protected override void OnDisable() => InHand.Active = true;

    protected override void OnLateUpdate()
    {
        var way = Hand.Position - Node.Position;
        Cable.Length = way.Length() / Node.WorldScale.X;
        if (way != default)
            Cable.Node.Right = way;
    }
}
