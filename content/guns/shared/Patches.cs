namespace Vornic.Content;

/// <summary>What some shots leave on the ground.</summary>
static class Patches
{
    public static readonly Vector3 Up = new(0, 0, -1),
        Ahead = new(1, 0, 0);

    public static Node Patch<T>(WeaponBulletId id, float radius, string recipe, string sound)
        where T : GroundPatch, new()
    {
        var look = new Node("look");
        EffectParts.Burst(new(GameConstVal.ParticleName, look), recipe);
        if (recipe != "puddle")
            new Node("light", look) { LocalPosition = new(0, 0, -.5f) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (0xff8a30, 3, 1.2f));
        var node = Bullets.Bare<T>(id, b => (b.BulletEffect, b.HittedEnemyClip, b.HittedEffectName) = (look, Sounds.Find(sound), EffectConfig.Firegun_Hit));
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return node;
    }

    /// <summary>Low flames over a disc of this size.</summary>
    public static Recipe Ground(float size, float width) =>
        new()
        {
            Grain = Grain.Flame,
            Rate = 34,
            Loops = true,
            Life = new(.3f, .55f),
            Speed = new(.2f, .5f),
            Toward = Up,
            Spread = 12,
            From = From.Disc,
            Size = size,
            Width = new(width, width * .2f),
            Stretch = 1.3f,
            Colors = [0xffe468, 0xffa02c, 0xe8501c],
            Alphas = [.5f, .95f, 0],
            With =
            [
                new()
                {
                    Grain = Grain.Soft,
                    Rate = 8,
                    Loops = true,
                    Life = new(.4f, .6f),
                    Speed = default,
                    From = From.Disc,
                    Size = size * .6f,
                    Lies = true,
                    Width = new(size * 1.6f, size * 1.8f),
                    Colors = [0xff6a18],
                    Alphas = [0, .5f, 0],
                    Glows = true,
                },
            ],
        };

    [Recipe("ground_fire")]
    static Recipe GroundFire => Ground(.42f, .15f);

    [Recipe("trail_fire")]
    static Recipe TrailFire => Ground(.6f, .4f);
}
