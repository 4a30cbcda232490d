namespace Vornic.Tools;

/// <summary>A kind of thing that a table or template can refer to, such as a template, a picture or an item.</summary>
sealed record Kind(string What, Func<string, bool> Knows)
{
    /// <summary>The same kind for cells that hold only a part of the name. The format completes it.</summary>
    public Kind In(string format) => new($"{What} {format}", name => Knows(string.Format(format, name)));

    public string Missing(string name) => $"there is no {What.Replace("{0}", name)}{(What.Contains("{0}") ? "" : $" {name}")}";

    // ---- things that are defined in code and not in tables ----

    public static readonly Kind Template = new("template", Templates.Exists),
        Picture = new("picture", Pictures.CanBePainted),
        Sound = new("sound", name => Sounds.Find(name) != null),
        Bullet = new("bullet (named without its folder) called", BulletConfig.BulletPath.ContainsKey),
        Recipe = new("recipe", name => Engine.ParticleEffect.Find(name) != null),
        Model = new("model", Models.Exists),
        Clips = new("set of clips", name => ClipSet.Find(name) != null),
        PooledEffect = new("effect in EffectConfig.EffectPath called", EffectConfig.EffectPath.ContainsKey);
}
