namespace Vornic.Content;

/// <summary>What is heard at a place for as long as its node is shown: one loop by day and one at night.</summary>
public sealed class Ambience : Component
{
    const float FadeSeconds = 1.5f;

    public string ByDay = "",
        AtNight = "";

    /// <summary>It is at its loudest with the camera this near, and fades beyond. 0 is the same everywhere.</summary>
    public float Reach;

    SoundSource source = null!;
    float strength;

    /// <summary>The same everywhere and at any hour.</summary>
    public static void Add(Node place, string sound) => new Node("Ambience", place).Add<Ambience>(air => air.ByDay = air.AtNight = sound);

    protected override void OnCreate() => source = Node.Add<SoundSource>(s => (s.Loop, s.Volume) = (true, 0));

    protected override void OnUpdate()
    {
        var wanted = Sounds.Find(CampDayFader.IsNight ? AtNight : ByDay);
        if (!source.IsPlaying || strength == 0 && source.Clip != wanted)
        {
            (source.Clip, source.Volume, strength) = (wanted, 0, 0);
            source.Play();
        }
        strength = Math.Clamp(strength + (source.Clip == wanted ? 1 : -1) * Time.Delta / FadeSeconds, 0, 1);
        float near = Reach > 0 && Camera.Main is { } camera ? MathF.Min(1, Reach * Reach / Vector3.DistanceSquared(camera.Node.Position, Node.Position)) : 1;
        source.Volume = strength * near * AudioManager.Instance.audioVolumn;
    }
}
