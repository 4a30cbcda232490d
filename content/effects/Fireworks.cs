/*
 * Build makes a node with this component, whose start runs Volley as a coroutine. It adds one
 * burst after the other as a child of the node, then destroys the node and with it the bursts.
 */
namespace Vornic.Content;

/// <summary>Fireworks over the camp: rockets that explode one after the other.</summary>
public sealed class Fireworks : Component
{
    const int Rockets = 14;
    /// <summary>
    /// The show lasts 14 times .3 plus 2, so 6.2 seconds. Afterglow has to exceed the 1.7 seconds
    /// that a star can live, or the last burst would be cut off.
    /// </summary>
    const float SecondsBetween = .3f,
        Afterglow = 2;
    static readonly uint[] Colors = [0xff5a6e, 0xffd24a, 0x6fe0ff, 0x9bf06a, 0xe08aff];

    [Template(EffectConfig.Yingdiyanhua_1)]
    static Node Build()
    {
        var root = new Node();
        root.Add<Fireworks>();
        return root;
    }

    protected override void OnStart() => StartCoroutine(Volley());

    System.Collections.IEnumerator Volley()
    {
        for (int i = 0; i < Rockets; i++)
        {
            // Even rockets go to positive x, odd ones to negative x, at least 2 units from the
            // middle. Negative z is up.
            var place = new Vector3(
                GameRandom.Cosmetic.Range(2f, 8f) * (i % 2 == 0 ? 1 : -1),
                GameRandom.Cosmetic.Range(-12f, 14f),
                -GameRandom.Cosmetic.Range(7f, 10f)
            );
            // The colours repeat after five: rockets 0, 5 and 10 look alike.
            EffectParts.Burst(new("burst", Node) { LocalPosition = place }, "firework", Colors[i % Colors.Length]);
            AudioManager.Instance.PlayOneShot("firework");
            yield return Wait.Seconds(SecondsBetween);
        }
        Node.Destroy(Afterglow);
    }

    /// <summary>
    /// Sets no colours, since the tint supplies them.
    /// </summary>
    [ParticleEffect("firework")]
    static ParticleEffect Burst =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 90,
            LifetimeRange = new(1.1f, 1.7f),
            SpeedRange = new(13, 18),
            Drag = 2.4f,
            Gravity = 2.5f,
            WidthOverLife = new(1.6f, .4f),
            AlphasOverLife = [1, 1, 0],
            Additive = true,
            SubEffects = [EffectParts.Flash(ParticleSprite.SoftDot, life: new(.35f), width: new(6, 16), 0xffffff) with { AlphasOverLife = [.9f, 0] }],
        };
}
