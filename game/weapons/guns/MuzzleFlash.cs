namespace Vornic.Weapon;

/// <summary>Restarts all particles and lights below its node with each shot.</summary>
public sealed class MuzzleFlash : Component
{
    readonly List<Particles> particles = [];
    readonly List<PointLight> lamps = [];

    protected override void OnCreate()
    {
        Node.GetAll(particles);
        Node.GetAll(lamps);
    }

    public void Play()
    {
        foreach (var p in particles)
            p.Play();
        foreach (var lamp in lamps)
        {
            lamp.Enabled = false;
            lamp.Enabled = true;
        }
    }
}
