using Vornic.Weapon;

namespace Vornic.Content;

/// <summary>The hero's guns as he carries them.</summary>
static class Weapons
{
    /// <summary>Where the barrel ends, how the gun jumps and shakes the view, and how bright it flashes.</summary>
    public record Build(string Shape, Vector3 Muzzle, float Kick, float Rise, float Settle, float Flash, float Shake = 0)
    {
        /// <summary>Of the flash; powder also throws out a case.</summary>
        public string Fire = Powder;
        public uint Color = Warm;
    }

    const uint Warm = 0xffc070;
    public const string Powder = "muzzle",
        Glow = "muzzle_glow",
        Back = "muzzle_rocket";

    /// <param name="charge">The most that it saves up without a target, in seconds.</param>
    public static Node Gun<T>(Build build, string bullet, string sound, float range, float charge = .4f, bool super = false)
        where T : MainGun, new()
    {
        var node = new Node();
        var model = new Node("model", node);
        model.Add<Model>().Shape = build.Shape + (super ? GameConstVal.Golden : "");
        model.Add<GunKick>(k => (k.Back, k.Rise, k.Seconds, k.Shake) = (build.Kick, build.Rise, build.Settle, build.Shake));
        new Node("firePoint", node) { LocalPosition = build.Muzzle, LocalAngles = new(0, -90, 0) };
        node.Add<T>(gun =>
        {
            gun.m_BulletId = Bullets.IdOf(gun.WeaponName, super, BaseBullet.MainBulletEndIndex);
            (gun.AtkRange, gun.FirstShotDtOffset, gun.DamageCoefficient) = (range, charge, super ? GunStrengths.Super(gun.WeaponName) : 1);
            (gun.BulletName, gun.FireClip) = (bullet, Sounds.Find(sound));
            if (build.Flash > 0)
                gun.FireEffect = Flash(build.Flash, build.Fire, build.Color);
        });
        return node;
    }

    /// <param name="angle">Degrees between the lines of its volley.</param>
    /// <param name="lines">For a gun whose step doesn't say how many.</param>
    public static Node Fan(this Node gun, float angle, int lines = 1)
    {
        var part = gun.Get<Gun>()!;
        (part.m_DtAngle, part.m_BaseCurve) = (angle, lines);
        return gun;
    }

    /// <param name="gap">Units between the shots that leave side by side.</param>
    /// <param name="shots">For a gun whose step doesn't say how many.</param>
    public static Node Row(this Node gun, float gap, int shots = 1)
    {
        var part = gun.Get<Gun>()!;
        (part.m_Offset, part.m_BaseCount) = (gap, shots);
        return gun;
    }

    // Flame, light on the street, and the case that jumps out.
    public static Node Flash(float size, string fire = Powder, uint color = Warm)
    {
        var flash = new Node("flash");
        flash.Add<MuzzleFlash>();
        var flame = new Node(GameConstVal.ParticleName, flash) { LocalScale = new(size) };
        flame.Add<Particles>(p => (p.Effect, p.Tint, p.PlaysOnEnable) = (fire, fire == Glow ? color : 0xffffff, false));
        new Node("light", flame) { LocalPosition = new(.3f, 0, -.2f) }.Add<PointLight>(l =>
            (l.Color, l.Strength, l.Range, l.FadeSeconds) = (color, 4 * size, 1.2f, .09f)
        );
        if (fire == Powder)
            new Node("case", flash) { LocalPosition = new(-.42f, 0, 0) }.Add<Particles>(p => (p.Effect, p.PlaysOnEnable) = ("shell", false));
        return flash;
    }
}
