namespace Vornic.Content;

/// <summary>Functions that build effects, and parts that many of them use.</summary>
static class EffectParts
{
    /// <summary>Plays the particles and a flash of light, then returns to the pool.</summary>
    public static Node Pooled(string recipe, float seconds, float size = 1, uint tint = 0xffffff, float light = 0, float shake = 0, bool loops = false)
    {
        var root = new Node { LocalScale = new(size) };
        root.Add<EffectNode>(e => e.LiveTime = seconds);
        Burst(new(GameConstVal.ParticleName, root), recipe, tint).PlaysOnEnable = loops;
        if (light <= 0 && shake <= 0)
            return root;
        root.Add<Animator>(a => a.ClipSetName = "effect");
        new Node("Flash", root) { LocalPosition = new(0, 0, -.8f), Active = false }.Add<PointLight>(l =>
        {
            l.Strength = light;
            l.Range = 1.5f * size;
            l.FadeOutSeconds = .3f;
            l.Color = 0xffb860;
        });
        root.Add<Rumble>(r => r.Strength = shake);
        return root;
    }

    /// <summary>An effect that plays once and destroys itself. Without seconds, it stays until it is destroyed.</summary>
    public static Node Single(string recipe, float seconds = 0, float size = 1, uint tint = 0xffffff, float height = 0, bool realTime = false)
    {
        var root = new Node();
        Burst(new(GameConstVal.ParticleName, root) { LocalScale = new(size), LocalPosition = new(0, 0, -height) }, recipe, tint);
        if (seconds > 0)
            root.Add<DelayDestroy>(d =>
            {
                d.LiveTime = seconds;
                d.m_IgnoreSceneTimeScale = realTime;
            });
        return root;
    }

    /// <summary>A single glowing particle that doesn't move.</summary>
    public static ParticleEffect Flash(ParticleSprite grain, Vector2 life, Vector2 width, params uint[] colors) =>
        new()
        {
            Sprite = grain,
            BurstCount = 1,
            LifetimeRange = life,
            SpeedRange = default,
            WidthOverLife = width,
            ColorsOverLife = colors,
            Additive = true,
        };

    public static Particles Burst(Node node, string recipe, uint tint = 0xffffff) =>
        node.Add<Particles>(p =>
        {
            p.EffectName = recipe;
            p.Tint = tint;
        });

    /// <summary>The clip that pooled effects play each time: it triggers their light and the shaking of the camera.</summary>
    [ClipSet("effect")]
    static ClipSet Beat() =>
        new ClipSet()
            .Add("rest", 1)
            .Add("Effect", .35f)
            .AddTrack("Flash", (node, t) => node.Active = t < 1)
            .AddTrack(
                "",
                (node, t) =>
                {
                    if (t == 0)
                        node.Get<Rumble>()!.Shake();
                }
            );
}
