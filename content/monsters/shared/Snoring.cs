namespace Vornic.Content;

/// <summary>Shows a Z above a sleeping monster now and then. Each has its own rhythm, so a group never shows many at once.</summary>
public sealed class Snoring : Component
{
    const float Breath = 5,
        Rises = 1.6f,
        Height = 1.7f;

    SpriteView letter = null!;
    float seconds;

    public static void Over(Node sleeper) => GadgetParts.Sign(new("snore", sleeper), "Effect/snore", .6f).Add<Snoring>();

    [Sprite("Effect/snore", 64, 64)]
    static void Letter(Brush b) => b.Outlined(3, b => b.Ink(0xc8f4ff).PathLine("M18 16 H46 L18 48 H46", 9));

    protected override void OnCreate() => (letter, seconds) = (Get<SpriteView>()!, GameRandom.Cosmetic.Range(0, Breath));

    protected override void OnLateUpdate()
    {
        seconds = (seconds + Time.Delta) % Breath;
        float risen = seconds / Rises;
        letter.Enabled = risen < 1;
        if (!letter.Enabled)
            return;
        letter.Alpha = MathF.Min(1, 2 * MathF.Sin(risen * MathF.PI));
        Node.LocalPosition = new(0, 0, -Height - risen);
        Node.LocalScale = new(.5f + .6f * risen);
    }
}
