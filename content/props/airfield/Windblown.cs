namespace Vornic.Content;

/// <summary>Rolls and jumps with the wind along the x axis, and starts again at the other side.</summary>
public sealed class Windblown : Component
{
    const float Way = 64,
        Radius = .36f;

    public float Speed = 4;
    Vector3 middle;

    protected override void OnStart() => middle = Node.LocalPosition;

    protected override void OnUpdate()
    {
        float rolled = (float)Time.Total * Speed + MathF.Abs(middle.Y) * 17,
            hop = MathF.Abs(MathF.Sin(rolled * 1.1f)) * (.35f + .25f * MathF.Sin(rolled * .37f));
        Node.LocalPosition = middle + new Vector3(rolled % Way - Way / 2, MathF.Sin(rolled * .3f) * .4f, -Radius - hop);
        Node.LocalAngles = new(0, -rolled * 110, 0);
    }
}
