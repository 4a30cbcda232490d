namespace Vornic.Content;

/// <summary>
/// Brings something that was thrown from high up down to the hero's chest. The camera looks at the street from the side, so what flies higher is seen
/// beside the lane in which it hurts.
/// </summary>
public sealed class ComingDown : Component
{
    const float Chest = .7f,
        Speed = 6;

    protected override void OnUpdate()
    {
        var place = Node.Position;
        if (place.Z < -Chest)
            Node.Position = place with { Z = MathF.Min(-Chest, place.Z + Speed * BaseScene.GetDtTime()) };
    }
}
