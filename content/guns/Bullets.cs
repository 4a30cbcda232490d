/*
 * Describes the hero's bullets as templates and supplies the builders that other guns use as well.
 * Bare makes a tagged node with a bullet component; Shot adds flight, push, effects, a streak and
 * a trigger on top; Through lets a finished bullet pierce. Streak asks for a sprite named after
 * its colour, and Comet paints whatever colour that name holds, so a new colour needs no new art.
 */
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What the hero's guns fire: how fast and how far, how it pushes, how it looks and what a hit shows.</summary>
static class Bullets
{
    const string Folder = "Prefabs/Bullet/RoleBullet/";

    /// <summary>A streak of light.</summary>
    public record Look(uint Color, float Length, float Width);
    /// <summary>Units a second, at first and at last, for how long.</summary>
    public record Push(float From, float To, float Seconds);

    /// <summary>
    /// Ordinary rounds nudge, while shotguns and the piercing shots strike with Blow, about four
    /// times as fast at first and for more than twice as long.
    /// </summary>
    static readonly Push Nudge = new(2.2f, .6f, .10f), Blow = new(9, 2.5f, .24f);

    [Template(Folder + "bullet_ak47")]
    static Node Ak47() => Shot<NormalBullet>(weapon_ak47, 27, 9, new(0xff9a1a, 1.1f, .17f), Nudge, EffectConfig.Ak47_Hit, EffectConfig.Ak47_HitWall);
    [Template(Folder + "bullet_ak47_s")]
    static Node SuperAk47() => Shot<NormalBullet>(weapon_ak47_s, 29, 9, new(0xff4a1a, 1.3f, .21f), Nudge, EffectConfig.ak47_Hit_s, EffectConfig.Ak47_Hit_Wall_s);
    /// <summary>
    /// Keeps the plain rifle's id but is slower and reaches further: 10 / 25 is .4 s of life,
    /// against 9 / 27, a third of a second.
    /// </summary>
    [Template(Folder + "bullet_ak47_super")]
    static Node PowerShot() => Shot<NormalBullet>(weapon_ak47, 25, 10, new(0x2aa8ff, 2.0f, .42f), Blow, EffectConfig.ak47_Hit_2, EffectConfig.ak47_Hit_2_wall_s).Through();
    [Template(Folder + "bullet_ak47_s_super")]
    static Node SuperPowerShot() => Shot<NormalBullet>(weapon_ak47_s, 25, 10, new(0xff2a7a, 2.4f, .52f), Blow, EffectConfig.ak47_Hit_3_s, EffectConfig.ak47_Hit_3_s_wall).Through();

    [Template(Folder + "bullet_mg")]
    static Node Mg() => Shot<NormalBullet>(weapon_mg, 20, 9, new(0xffb42a, .8f, .13f), Nudge, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall);
    [Template(Folder + "bullet_mg_s")]
    static Node SuperMg() => Shot<NormalBullet>(weapon_mg_s, 22, 9, new(0xff5a1a, .95f, .16f), Nudge, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall);

    [Template(Folder + "bullet_shotgun")]
    static Node Shotgun() => Shot<NewShotBullet>(weapon_shotgun, 23, 5.4f, new(0xff8a2a, .75f, .20f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);
    [Template(Folder + "bullet_shotgun_s")]
    static Node SuperShotgun() => Shot<NewShotBullet>(weapon_shotgun_s, 24, 5.8f, new(0xff3a2a, .9f, .26f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    [Template(Folder + "bullet_scatter")]
    static Node Scatter() => Shot<NormalBullet>(weapon_scatter, 19, 7.5f, new(0x8aff3a, .7f, .19f), Nudge, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);
    [Template(Folder + "bullet_scatter_s")]
    static Node SuperScatter() => Shot<NormalBullet>(weapon_scatter_s, 20, 7.5f, new(0xffe03a, .85f, .24f), Nudge, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    [Template(Folder + "bullet_awp_normal_super")]
    static Node Deadly() => Shot<SuperAwpBullet>(weapon_awp, 34, 13, new(0xff4a2a, 3.2f, .50f), Blow, EffectConfig.Awp_Hit_2, EffectConfig.Awp_Hit_2_wall_s).Through();
    [Template(Folder + "bullet_awp_superl_super")]
    static Node SuperDeadly() => Shot<SuperAwpBullet>(weapon_awp_s, 34, 13, new(0xff2a9a, 3.6f, .62f), Blow, EffectConfig.Awp_Hit_2, EffectConfig.Awp_Hit_2_wall_s).Through();

    /// <summary>Strikes around the hero; it isn't seen.</summary>
    [Template(Folder + "bullet_extern")]
    static Node Ring()
    {
        // Gets no speed and no look. It exists for .1 s, during which its circle of radius .75 can
        // touch monsters.
        var node = Bare<ExternBullet>(None, b => b.m_LiveTime = .1f);
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .75f));
        return node;
    }

    public static Node Bare<T>(WeaponBulletId id, Action<T> set) where T : BaseBullet, new()
    {
        var node = new Node { Tag = GameConstVal.MainRoleBulletTag, Layer = Layers.Bullet };
        // The id is set before the callback runs, so a callback can still replace it.
        node.Add<T>(b => { b.m_BulletId = id; set(b); });
        return node;
    }

    /// <summary>
    /// Callers think in distance, the bullet in time: life is reach / speed, so changing speed
    /// alone keeps the reach. Speed must be above zero, as a float division by zero gives an
    /// infinite life.
    /// </summary>
    public static Node Shot<T>(WeaponBulletId id, float speed, float reach, Look look, Push push, string hit, string wall) where T : BaseBullet, new()
    {
        var node = Bare<T>(id, b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push.From, push.To, push.Seconds);
            (b.HittedEffectName, b.HittedWallEffectName) = (hit, wall);
            // Given to each bullet built here, whatever its gun; a caller wanting another sound
            // sets it afterwards.
            b.HittedEnemyClip = Sounds.Find("ak47_hit");
            b.BulletEffect = Streak(look);
        });
        // The trigger grows with the streak: a .17 wide look gives .27, a .50 wide one .60. Its
        // length stays .3, so the long tail doesn't hit anything.
        node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, .1f + look.Width)));
        return node;
    }

    public static Node Streak(Look look)
    {
        var streak = new Node("streak");
        // The sprite stands upright, so it is turned to lie along x and moved back by half its
        // length. The bright head then sits at the origin and the tail behind it: a length of 1.1
        // covers x from -1.1 to 0. Scaling the parent keeps the head in place.
        new Node("light", streak) { LocalPosition = new(-look.Length / 2, 0, 0), LocalAngles = new(0, 0, -90) }
            .Add<SpriteView>(s => (s.Sprite, s.Size, s.Order) = (Sprites.Find($"Bullet/{look.Color:x6}"), new(look.Width, look.Length), 10));
        return streak;
    }

    /// <summary>A white head with a tail of any colour.</summary>
    [Sprite("Bullet/*", 32, 128)]
    static void Comet(Brush b)
    {
        // Rest is what the star in the name stands for, the six hex digits written by Streak:
        // Bullet/ff9a1a gives 0xff9a1a. Text that isn't hex throws.
        uint color = Convert.ToUInt32(b.Rest, 16);
        // The coloured comet comes first and the smaller white one over it, leaving a coloured
        // edge. The head is at the top, the end that Streak turns forward.
        b.Fade(Brush.Rgb(color), Brush.Rgb(color, 0), 24, 127).Shape(9, 16, 1, 31, 20, 18, 127, 14, 127, 1, 20)
            .Fade(Brush.Rgb(0xffffff), Brush.Rgb(0xffffff, 0), 20, 84).Shape(6, 16, 5, 24, 20, 17, 88, 15, 88, 8, 20);
    }

    /// <summary>
    /// Works for NormalBullet and types derived from it; on any other bullet Get finds nothing and
    /// this throws. Returns the same node so it can end a template's expression.
    /// </summary>
    static Node Through(this Node bullet)
    {
        bullet.Get<NormalBullet>()!.BulletType = NormalBullet.NormalBulletTriggerType.Penetrate;
        return bullet;
    }
}
