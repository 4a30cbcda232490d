using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What the hero's guns fire: how fast and how far, how it pushes, how it looks and what a hit shows.</summary>
static class Bullets
{
    const string Folder = "Prefabs/Bullet/RoleBullet/";

    /// <summary>A streak of light.</summary>
    record Look(uint Color, float Length, float Width);
    /// <summary>Units a second, at first and at last, for how long.</summary>
    record Push(float From, float To, float Seconds);

    static readonly Push Nudge = new(2.2f, .6f, .10f), Shove = new(3.2f, 1, .14f), Blow = new(9, 2.5f, .24f);

    [Template(Folder + "bullet_ak47")]
    static Node Ak47() => Shot<NormalBullet>(weapon_ak47, 27, 9, new(0xffc24a, .75f, .085f), Nudge, EffectConfig.Ak47_Hit, EffectConfig.Ak47_HitWall);
    [Template(Folder + "bullet_ak47_s")]
    static Node SuperAk47() => Shot<NormalBullet>(weapon_ak47_s, 29, 9, new(0xff7a2a, .95f, .11f), Nudge, EffectConfig.ak47_Hit_s, EffectConfig.Ak47_Hit_Wall_s);
    [Template(Folder + "bullet_ak47_super")]
    static Node PowerShot() => Shot<NormalBullet>(weapon_ak47, 25, 10, new(0x6ad8ff, 1.5f, .20f), Blow, EffectConfig.ak47_Hit_2, EffectConfig.ak47_Hit_2_wall_s).Through();
    [Template(Folder + "bullet_ak47_s_super")]
    static Node SuperPowerShot() => Shot<NormalBullet>(weapon_ak47_s, 25, 10, new(0xff4a8a, 1.9f, .26f), Blow, EffectConfig.ak47_Hit_3_s, EffectConfig.ak47_Hit_3_s_wall).Through();

    [Template(Folder + "bullet_mg")]
    static Node Mg() => Shot<NormalBullet>(weapon_mg, 20, 9, new(0xffe08a, .50f, .07f), Nudge, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall);
    [Template(Folder + "bullet_mg_s")]
    static Node SuperMg() => Shot<NormalBullet>(weapon_mg_s, 22, 9, new(0xff8a3a, .65f, .09f), Nudge, EffectConfig.Mg_Hit, EffectConfig.Mg_HitWall);

    [Template(Folder + "bullet_shotgun")]
    static Node Shotgun() => Shot<NewShotBullet>(weapon_shotgun, 23, 5.4f, new(0xffd27a, .42f, .12f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);
    [Template(Folder + "bullet_shotgun_s")]
    static Node SuperShotgun() => Shot<NewShotBullet>(weapon_shotgun_s, 24, 5.8f, new(0xff6a4a, .55f, .16f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    /// <summary>Strikes around the hero; it isn't seen.</summary>
    [Template(Folder + "bullet_extern")]
    static Node Ring()
    {
        var node = Bare<ExternBullet>(None, b => b.m_LiveTime = .1f);
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .75f));
        return node;
    }

    static Node Bare<T>(WeaponBulletId id, Action<T> set) where T : BaseBullet, new()
    {
        var node = new Node { Tag = GameConstVal.MainRoleBulletTag, Layer = Layers.Bullet };
        node.Add<T>(b => { b.m_BulletId = id; set(b); });
        return node;
    }

    static Node Shot<T>(WeaponBulletId id, float speed, float reach, Look look, Push push, string hit, string wall) where T : BaseBullet, new()
    {
        var node = Bare<T>(id, b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push.From, push.To, push.Seconds);
            (b.HittedEffectName, b.HittedWallEffectName) = (hit, wall);
            b.HittedEnemyClip = Sounds.Find("ak47_hit");
            b.BulletEffect = Streak(look);
        });
        node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, .12f + look.Width)));
        return node;
    }

    static Node Streak(Look look)
    {
        var streak = new Node("streak");
        new Node("light", streak) { LocalPosition = new(-look.Length, 0, 0) }.Add<Beam>(b => (b.Length, b.Width, b.Tint) = (look.Length, look.Width, look.Color));
        return streak;
    }

    static Node Through(this Node bullet)
    {
        bullet.Get<NormalBullet>()!.BulletType = NormalBullet.NormalBulletTriggerType.Penetrate;
        return bullet;
    }
}
