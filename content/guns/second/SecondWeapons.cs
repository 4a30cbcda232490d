using Vornic.Weapon;
using static Vornic.Weapon.SecondGun;

namespace Vornic.Content;

/// <summary>
/// The shared parts of the things that the hero throws and places. Each has a normal and a raised form. The models are called "second_NAME" and
/// "second_NAME_1", are about half a unit wide, and are also used as pictures in the windows. The hero doesn't carry them visibly.
/// </summary>
static class SecondWeapons
{
    public const string Folder = "Prefabs/Weapon/";

    /// <summary>The colour of the trim on all raised forms.</summary>
    public const uint Gold = 0xffc93c;

    /// <summary>How many seconds a mine or trap waits. After that the hero would be too far away to see it explode.</summary>
    public const float Waits = 8;

    public static Sculpt Thing() => new Sculpt().Detail(.022f, .007f).Blend(.004f);

    /// <summary>A weapon that charges, and is thrown at the target when the hero stands still.</summary>
    public static Node Thrower<T>(Node bullet, Action<T>? set = null, bool raised = false)
        where T : SecondGun, new() => Gun(TriggerType.Passiveness, bullet, "throw", set, raised);

    /// <summary>A weapon that places things by itself while the hero runs.</summary>
    public static Node Layer<T>(Node bullet, Action<T>? set = null, bool raised = false)
        where T : SecondGun, new() => Gun(TriggerType.Automatic, bullet, "TrySounds/weapon_traps-3", set, raised);

    static Node Gun<T>(TriggerType trigger, Node bullet, string sound, Action<T>? set, bool raised)
        where T : SecondGun, new()
    {
        var node = new Node();
        var gun = node.Add<T>();
        gun.m_BulletId = Bullets.IdOf(gun.WeaponName, raised, BaseBullet.SecondWpnBulletEndIndex);
        (gun.m_TriggerType, gun.Bullet, gun.FireClip) = (trigger, bullet, Sounds.Find(sound));
        (gun.m_MaxFireTimes, gun.m_FireTime) = (2, .45f);
        set?.Invoke(gun);
        return node;
    }

    public static Node Upright(Node parent, string shape, float size)
    {
        var model = new Node("model", parent) { LocalAngles = new(-90, 0, 0), LocalScale = new(size) };
        model.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .12f));
        return model;
    }

    /// <summary>Paints the weapon's picture for a window. Returns false if there is no weapon of this name.</summary>
    public static bool Picture(Brush b, string name, bool raised)
    {
        string shape = $"second_{name}{(raised ? "_1" : "")}";
        if (!Models.Exists(shape))
            return false;
        bool flat = name is "traps" or "mine";
        b.Model(shape, 128, 128, 224, yaw: name == "boomerang" ? 0 : 20, pitch: flat ? 50 : 16);
        return true;
    }

    // ---- thrown weapons ----

    /// <summary>
    /// A grenade that bounces once and explodes three and a half units from the hero. He aims at the nearest monster, whom his gun has often killed by then, and
    /// the crowd comes behind. For the same reason it flies only half a second.
    /// </summary>
    public static Node Grenade<T>(string shape, uint trail, float radius, Node burst, Action<T> set)
        where T : Grenade, new()
    {
        var picture = new Node("picture");
        picture.Add<BounceTools>();
        picture.Add<Trail>(t => (t.Width, t.FadeSeconds, t.Tint, t.EndTint) = (.4f, .3f, trail, trail));
        Upright(picture, shape, 2.1f).Add<TumbleInAir>();

        var node = Bullets.Bare<T>(b =>
        {
            (b.HorizontalSpeed, b.HorizontalG, b.VerticalSpeed, b.VerticalDamp) = (7.2f, 10, 3, .2f);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (7, 2, .22f);
            (b.BulletEffect, b.ExplodeRadio, b.ExplodEffect, b.HittedEffectName) = (picture, radius, burst, EffectConfig.Scatter_Hit);
            set(b);
        });
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .15f));
        return node;
    }

    // ---- placed weapons ----

    /// <summary>A thing on the ground above a coloured ring, with its explosion beside it.</summary>
    /// <param name="reach">The distance at which it notices monsters.</param>
    public static Node Mine<T>(string shape, float size, uint color, float reach, float seconds, Node blast, Action<T>? set = null)
        where T : LaidMine, new()
    {
        var picture = new Node("picture");
        picture.Add<PopInAndPulse>();
        Upright(picture, shape, size);
        Marks.Lay(new("ring", picture), "Effect/stand", size * .95f, color, .8f);

        var root = new Node("mine");
        var mine = Bullets.Bare<T>(b =>
        {
            (b.m_LiveTime, b.BulletEffect) = (seconds, picture);
            set?.Invoke(b);
        });
        mine.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, reach));
        mine.Parent = root;
        (blast.Parent, blast.Active) = (root, false);
        return root;
    }

    /// <summary>Adds an area that a mine leaves on the ground. It hurts monsters inside it again and again.</summary>
    public static void Field<T>(Node root, float radius, float seconds, string hit)
        where T : MineField, new()
    {
        var area = Bullets.Bare<T>(b => (b.m_LiveTime, b.HittedEffectName, b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (seconds, hit, 0, 0, .12f));
        area.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        area.SetParent(root, keepWorldTransform: false);
        root.Add<RoleContinueBulletCtrl>(pulse => pulse.m_MushRoomVenomBullet = area);
    }

    // ---- explosions ----

    /// <param name="push">The speed at which monsters are thrown back, in units per second.</param>
    public static Node Blast<T>(float radius, Node burst, string sound, float push = 7, Action<T>? set = null)
        where T : RocketExplode, new()
    {
        var blast = Bullets.Bare<T>(b =>
        {
            (b.ExplodeHitGo, b.HittedEnemyClip) = (burst, Sounds.Find(sound));
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push, push / 3, .2f);
            set?.Invoke(b);
        });
        blast.Name = GameConstVal.ExplodeCollision;
        blast.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return blast;
    }

    /// <summary>Adds the parent node that an explosion needs if no bullet carries it. The two are destroyed together.</summary>
    public static Node Alone(this Node blast) => blast.Parent = new("blast");

    /// <summary>Particles and a flash of light that destroy themselves.</summary>
    public static Node Burst(string recipe, float size, uint light = 0xffb860)
    {
        var burst = EffectParts.Single(recipe, 1.5f, size, height: .08f);
        new Node("light", burst) { LocalPosition = new(0, 0, -.9f) }.Add<PointLight>(l =>
            (l.Strength, l.Range, l.FadeOutSeconds, l.Color) = (8, 1.8f * size, .35f, light)
        );
        return burst;
    }

    // It has no gun's id. Otherwise its hits could be critical too and cause further explosions without end.
    [Template("Prefabs/Bullet/RoleBullet/" + BulletConfig.BulletCampExplode)]
    static Node CritBlast() => Blast<RocketExplode>(.8f, Burst("explosion", .45f), "explosion", push: 1).Alone();
}
