/*
 * Computes the node's place on a flattened circle around its starting position from the total time
 * in each frame, so no error builds up.
 */
namespace Vornic.Content;

/// <summary>Makes a figure fly in circles and lean into the turn.</summary>
public sealed class Circling : Component
{
    public float Radius = 7,
        Speed = 3.5f,
        From;
    Vector3 middle;

    protected override void OnStart() => middle = Node.LocalPosition;

    protected override void OnUpdate()
    {
        // Dividing by Radius makes Speed roughly a distance per second: 3.5 / 7 is half a radian.
        float way = From + (float)Time.Total * Speed / Radius;
        var (sin, cos) = MathF.SinCos(way);
        Node.LocalPosition = middle + new Vector3(cos * Radius, sin * Radius * .7f, MathF.Sin(way * 1.7f) * .5f);
        Node.LocalAngles = new(0, 0, way * 180 / MathF.PI);
    }
}
