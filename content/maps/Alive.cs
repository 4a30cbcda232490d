namespace Vornic.Content;

/// <summary>A lamp that turns on the roof of a car: it shines this way and that, in one colour or two.</summary>
public sealed class Beacon : Component
{
    public uint Color = 0x3a7aff, Other = 0x3a7aff;
    public float Strength = 7, Seconds = .9f;
    Lamp? lamp;

    protected override void OnStart() => lamp = Node.Get<Lamp>();

    protected override void OnUpdate()
    {
        if (lamp == null) return;
        float turn = (float)(Time.Total / Seconds % 2);
        lamp.Color = turn < 1 ? Color : Other;
        lamp.Strength = Strength * MathF.Pow(MathF.Sin(turn % 1 * MathF.PI), 2);
    }
}

/// <summary>Flies round and round, leaning into the turn.</summary>
public sealed class Circling : Component
{
    public float Radius = 7, Speed = 3.5f, From;
    Vector3 middle;

    protected override void OnStart() => middle = Node.LocalPosition;

    protected override void OnUpdate()
    {
        float way = From + (float)Time.Total * Speed / Radius;
        var (sin, cos) = MathF.SinCos(way);
        Node.LocalPosition = middle + new Vector3(cos * Radius, sin * Radius * .7f, MathF.Sin(way * 1.7f) * .5f);
        Node.LocalAngles = new(0, 0, way * 180 / MathF.PI);
    }
}
