namespace Vornic.Content;

/// <summary>Gives each monster its own size and tint, and one of several models and animation sets.</summary>
public sealed class Varied : Component
{
    const float Smallest = .9f,
        Largest = 1.1f;
    static readonly uint[] tints = [0xffffff, 0xe4f0d8, 0xd8e0ec, 0xf0e4d0, 0xd0d4cc];

    /// <summary>The animation sets to choose from. If empty, the monster keeps its own.</summary>
    public string[] Gaits = [];

    // Uses the game's random numbers, because the size affects when the monster is visible.
    protected override void OnCreate()
    {
        Node.LocalScale *= GameRandom.Range(Smallest, Largest);
        var model = Get<Model>()!;
        model.Tint = Any(tints);
        if (model.ModelNamesToPrepare.Length > 0)
            model.ModelName = Any(model.ModelNamesToPrepare);
        if (Gaits.Length > 0)
            Get<Animator>()!.ClipSetName = Any(Gaits);
    }

    static T Any<T>(T[] from) => from[GameRandom.Range(0, from.Length)];
}
