namespace Vornic.Content;

/// <summary>Rotates a node at a constant speed.</summary>
public sealed class Spin : Component
{
    public float DegreesASecond = 24;

    protected override void OnUpdate() => Node.Rotate(new(0, 0, DegreesASecond * Time.Delta));
}
