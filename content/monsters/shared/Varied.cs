namespace Vornic.Content;

/// <summary>No two of a crowd are alike: each body has its own size and tint, and one of its kind's outfits and gaits.</summary>
public sealed class Varied : Component
{
    const float Smallest = .9f,
        Largest = 1.1f;
    static readonly uint[] tints = [0xffffff, 0xe4f0d8, 0xd8e0ec, 0xf0e4d0, 0xd0d4cc];

    /// <summary>Models and clip sets to choose from; with none it keeps what it has.</summary>
    public string[] Outfits = [],
        Gaits = [];

    // The rules' chance, since its size decides when it is seen.
    protected override void OnCreate()
    {
        Node.LocalScale *= GameRandom.Range(Smallest, Largest);
        var model = Get<Model>()!;
        model.Tint = Any(tints);
        if (Outfits.Length > 0)
            model.Shape = Any(Outfits);
        if (Gaits.Length > 0)
            Get<Animator>()!.Clips = Any(Gaits);
    }

    static T Any<T>(T[] from) => from[GameRandom.Range(0, from.Length)];
}
