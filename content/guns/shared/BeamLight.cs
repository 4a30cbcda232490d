namespace Vornic.Content;

/// <summary>A beam of light that starts wide and gets thinner and darker, each time it is shown.</summary>
public sealed class BeamLight : Component
{
    public float Seconds = .2f;
    readonly List<SpriteView> strips = [];
    readonly List<PointLight> lamps = [];
    float age;

    protected override void OnCreate()
    {
        Node.GetAll(strips);
        Node.GetAll(lamps);
    }

    protected override void OnEnable()
    {
        age = 0;
        Show();
    }

    // A pause doesn't stop it: the light of the last shot would hang over a boss's death.
    protected override void OnUpdate()
    {
        age += Time.Delta;
        Show();
    }

    void Show()
    {
        float left = Math.Clamp(1 - age / Seconds, 0, 1);
        Node.LocalScale = new(1, .15f + .85f * left * left, 1);
        foreach (var strip in strips)
            strip.Alpha = MathF.Min(1, left * 1.6f);
        foreach (var lamp in lamps)
            lamp.Strength = 7 * left;
    }
}
