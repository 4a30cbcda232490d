namespace Vornic.Content;

/// <summary>The background sound of a place, with one loop for the day and one for the night. It plays as long as its node is shown.</summary>
public sealed class Ambience : Component
{
    const float FadeSeconds = 1.5f;

    public string ByDay = "",
        AtNight = "";

    /// <summary>
    /// The distance from the camera within which the sound has its full volume. Farther away it fades. 0 means the same volume everywhere.
    /// </summary>
    public float Reach;

    SoundSource source = null!;
    float strength;

    /// <summary>Adds a sound that is the same everywhere and at any time of day.</summary>
    public static void Add(Node place, string sound) => new Node("Ambience", place).Add<Ambience>(air => air.ByDay = air.AtNight = sound);

    protected override void OnCreate() => source = Node.Add<SoundSource>(s => (s.Loops, s.Volume) = (true, 0));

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
