namespace Vornic.Content;

/// <summary>Turns a node about the vertical axis, and makes it float up and down if <see cref="Bob"/> is set.</summary>
public sealed class TurnAndFloat : Component
{
    public float Speed = 120,
        Bob,
        Height;

    /// <summary>How uneven the rotation is: 0 turns evenly. Up to 1 the node almost stops at the angle <see cref="Front"/> and opposite, and turns faster in between.</summary>
    public float Linger;
    public float Front;
    float start;

    protected override void OnCreate() => start = GameRandom.Cosmetic.Range(0, 10f);

    protected override void OnUpdate()
    {
        float t = start + (float)Time.Total;
        float turn = float.DegreesToRadians(t * Speed);
        Node.LocalAngles = new(0, 0, Front + float.RadiansToDegrees(turn - Linger * MathF.Sin(2 * turn) / 2));
        if (Bob > 0)
            Node.LocalPosition = Node.LocalPosition with { Z = -Height - Bob * (1 + MathF.Sin(t * 3)) };
    }
}
