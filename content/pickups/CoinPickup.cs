/*
 * Builds the coin as a root that carries GoldProp, with a child node that holds the model and a
 * looping sparkle. GoldProp gets references to both, and starts disabled with the sparkle silent,
 * so the template does nothing until other code enables them.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>The coin that monsters drop.</summary>
static class CoinPickup
{
    [Template("Prefabs/Prop/GoldProp")]
    static Node Coin()
    {
        var root = new Node { Tag = GameConstVal.PropTag };
        var coin = new Node("coin", root);
        new Node("model", coin) { LocalAngles = new(-90, 0, 0), LocalScale = new(1.3f) }.Add<Model>(m =>
        {
            m.ModelName = "coin";
            m.CastsShadow = false;
            m.Glow = .15f;
        });
        var sparkle = Burst(new(GameConstVal.ParticleName, coin) { LocalPosition = new(0, 0, -.2f) }, "coin");
        sparkle.PlaysOnEnable = false;
        root.Add<GoldProp>(g =>
        {
            g.m_Partical = sparkle;
            g.m_Coin = coin;
            g.Enabled = false;
        });
        return root;
    }

    /// <summary>
    /// About 1.4 stars are alive at a time: 4 per second, each living .35 seconds on average.
    /// </summary>
    [ParticleEffect("coin")]
    static ParticleEffect Sparkle =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 4,
            Loops = true,
            LifetimeRange = new(.25f, .45f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .16f,
            WidthOverLife = new(.08f, .3f),
            ColorsOverLife = [0xfff6c8],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
        };
}
