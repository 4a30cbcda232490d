namespace Vornic.Content;

/// <summary>Builds the bullets of the hero's guns: speed, range, push, look and hit effects.</summary>
static class Bullets
{
    public const string BulletFolder = "Prefabs/Bullet/RoleBullet/";

    /// <summary>How much wider bullets hit than they look, because the aim lags a little when the hero runs past his target.</summary>
    const float ExtraWidth = .5f;

    /// <summary>The range of bullets that pass through everything. With a longer one they would kill monsters off screen.</summary>
    public const float Piercing = 3.9f;

    /// <summary>The look of a bullet: a streak of light.</summary>
    public record Look(uint Color, float Length, float Width);

    /// <summary>How a bullet pushes monsters: the speed at the beginning and the end, in units per second, and the duration in seconds.</summary>
    public record Push(float From, float To, float Seconds);

    public static readonly Push Jab = new(2.2f, .6f, .10f),
        Blow = new(9, 2.5f, .24f);

    /// <summary>The invisible ring that hurts monsters right in front of the hero. If it were wider, a hero who stands still could kill a whole crowd with it.</summary>
    [Template(BulletFolder + "bullet_extern")]
    static Node Ring()
    {
        var node = Bare<ExternBullet>(b => b.m_LiveTime = .1f);
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .2f));
        return node;
    }

    /// <summary>The id for which a weapon's hits count. Weapons that aren't in the enumeration share the last two ids of their range.</summary>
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
        node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, ExtraWidth + look.Width)));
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

    /// <summary>A white head with a tail, to be tinted.</summary>
    [Sprite("Bullet/*", 32, 128)]
    static void Comet(Brush b)
    {
        uint color = Convert.ToUInt32(b.WildcardMatch, 16);
        b.Gradient(Brush.Rgb(color), Brush.Rgb(color, 0), 24, 127)
            .Polygon(9, 16, 1, 31, 20, 18, 127, 14, 127, 1, 20)
            .Gradient(Brush.Rgb(0xffffff), Brush.Rgb(0xffffff, 0), 20, 84)
            .Polygon(6, 16, 5, 24, 20, 17, 88, 15, 88, 8, 20);
    }

    public static Node Through(this Node bullet)
    {
        bullet.Get<NormalBullet>()!.BulletType = NormalBullet.NormalBulletTriggerType.Penetrate;
        return bullet;
    }
}
