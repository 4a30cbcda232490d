/*
 * Fades particles and an optional lamp with the ground's NightLight value, read anew in each late
 * update; the node must have its Particles before this is added.
 */
namespace Vornic.Content;

/// <summary>Switches the particles and the lamp of its node on at night.</summary>
public sealed class NightLamp : Component
{
    public const uint Color = 0xffc470;

    public float Strength;
    public bool Flickers;

    Particles glow = null!;
    PointLight? lamp;

    protected override void OnCreate() => (glow, lamp) = (Get<Particles>()!, Get<PointLight>());

    protected override void OnLateUpdate()
    {
        glow.Alpha = glow.GetShaderValue(Model.NightLight).X;
        // Two sines of different speed keep the flicker from looking regular; the lamp's factor
        // stays between .83 and 1.17.
        float flicker = Flickers ? .1f * MathF.Sin((float)Time.Total * 9) + .07f * MathF.Sin((float)Time.Total * 23) : 0;
        lamp?.Strength = Strength * glow.Alpha * (1 + flicker);
    }
}
