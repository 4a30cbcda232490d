namespace Vornic.Content;

/// <summary>What the hero's guns fire: how fast and how far, how it pushes, how it looks and what a hit shows.</summary>
static class Bullets
{
    public const string BulletFolder = "Prefabs/Bullet/RoleBullet/";

    /// <summary>A shot hits so much wider than it looks: the aim trails a little behind when the hero runs past its target.</summary>
    const float Leeway = .5f;

    /// <summary>How far from the muzzle a shot goes that passes through all in its way. Any farther, it kills beside the picture.</summary>
    public const float Piercing = 3.9f;

    /// <summary>A streak of light.</summary>
    public record Look(uint Color, float Length, float Width);

    /// <summary>Units a second, at first and at last, for how long.</summary>
    public record Push(float From, float To, float Seconds);

    public static readonly Push Jab = new(2.2f, .6f, .10f),
        Blow = new(9, 2.5f, .24f);

    /// <summary>Strikes just before the hero; it isn't seen. Any wider, it mows a whole crowd down for one who merely stands.</summary>
    [Template(BulletFolder + "bullet_extern")]
    static Node Ring()
    {
        var node = Bare<ExternBullet>(b => b.m_LiveTime = .1f);
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .2f));
        return node;
    }

    /// <summary>The weapon that its hits are charged to. Those that the enumeration doesn't name share the last two numbers of their range.</summary>
    public static WeaponBulletId IdOf(string weapon, bool super, int last) =>
        Enum.TryParse(super ? weapon + "_s" : weapon, out WeaponBulletId id) ? id : (WeaponBulletId)(super ? last : last - 1);

    public static Node Bare<T>(Action<T> set)
        where T : BaseBullet, new()
    {
        var node = new Node { Tag = GameConstVal.MainRoleBulletTag, Layer = Layers.HeroBullet };
        node.Add(set);
        return node;
    }

    public static Node Shot<T>(float speed, float reach, Look look, Push push, string hit, string wall)
        where T : BaseBullet, new()
    {
        var node = Bare<T>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push.From, push.To, push.Seconds);
            (b.HittedEffectName, b.HittedWallEffectName) = (hit, wall);
            b.HittedEnemyClip = Sounds.Find("ak47_hit");
            b.BulletEffect = Streak(look);
        });
        node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, Leeway + look.Width)));
        return node;
    }

    public static Node Streak(Look look)
    {
        var streak = new Node("streak");
        streak.Add<Reused>();
        new Node("light", streak) { LocalPosition = new(-look.Length / 2, 0, 0), LocalAngles = new(0, 0, -90) }.Add<SpriteView>(s =>
            (s.Sprite, s.Size, s.Order) = (Sprites.Find($"Bullet/{look.Color:x6}"), new(look.Width, look.Length), 10)
        );
        return streak;
    }

    /// <summary>A white head with a tail of any colour.</summary>
    [Sprite("Bullet/*", 32, 128)]
    static void Comet(Brush b)
    {
        uint color = Convert.ToUInt32(b.Wildcard, 16);
        b.Fade(Brush.Rgb(color), Brush.Rgb(color, 0), 24, 127)
            .Shape(9, 16, 1, 31, 20, 18, 127, 14, 127, 1, 20)
            .Fade(Brush.Rgb(0xffffff), Brush.Rgb(0xffffff, 0), 20, 84)
            .Shape(6, 16, 5, 24, 20, 17, 88, 15, 88, 8, 20);
    }

    public static Node Through(this Node bullet)
    {
        bullet.Get<NormalBullet>()!.BulletType = NormalBullet.NormalBulletTriggerType.Penetrate;
        return bullet;
    }
}
