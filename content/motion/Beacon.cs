namespace Vornic.Content;

/// <summary>A rotating light on the roof of a car, in one colour or two.</summary>
public sealed class Beacon : Component
{
    public uint Color = 0x3a7aff,
        Other = 0x3a7aff;
    public float Strength = 7,
        Seconds = .9f;
    PointLight? lamp;

    protected override void OnStart() => lamp = Node.Get<PointLight>();

    protected override void OnUpdate()
    {
        if (lamp == null)
            return;
        float turn = (float)(Time.Total / Seconds % 2);
        lamp.Color = turn < 1 ? Color : Other;
        lamp.Strength = Strength * MathF.Pow(MathF.Sin(turn % 1 * MathF.PI), 2);
    }
}
