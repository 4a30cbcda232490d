namespace Vornic.Tools;

/// <summary>Something that a cell or a template can refer to.</summary>
sealed record Kind(string What, Func<string, bool> Knows)
{
    /// <summary>The cell holds only a part of the name.</summary>
    public Kind In(string format) => new($"{What} {format}", name => Knows(string.Format(format, name)));

    public string Missing(string name) => $"there is no {What.Replace("{0}", name)}{(What.Contains("{0}") ? "" : $" {name}")}";

    // ---- what is made by code, whatever the tables say ----

    public static readonly Kind Template = new("template", Templates.Exists),
        Picture = new("picture", Pictures.CanBePainted),
        Sound = new("sound", name => Sounds.Find(name) != null),
        Bullet = new("bullet called", BulletConfig.BulletPath.ContainsKey),
        Recipe = new("recipe", name => Engine.ParticleEffect.Find(name) != null),
        Model = new("model", Models.Exists),
        Clips = new("set of clips", name => ClipSet.Find(name) != null),
        PooledEffect = new("effect in EffectConfig.EffectPath called", EffectConfig.EffectPath.ContainsKey);
}
