using Vornic.Weapon;

namespace Vornic.Content;

/// <summary>Builds the hero's guns as he carries them in a fight.</summary>
static class Weapons
{
    /// <summary>The look of a gun and of its shots.</summary>
    /// <param name="Shape">The name of its model.</param>
    /// <param name="Muzzle">The end of its barrel.</param>
    /// <param name="Kick">How far the recoil throws it back.</param>
    /// <param name="Rise">How far the recoil turns it up, in degrees.</param>
    /// <param name="Settle">How many seconds it takes to return.</param>
    /// <param name="Flash">The size of the muzzle flash, or 0 for none.</param>
    /// <param name="Shake">How strongly a shot shakes the camera.</param>
    public record Build(string Shape, Vector3 Muzzle, float Kick, float Rise, float Settle, float Flash, float Shake = 0)
    {
        /// <summary>The particles of the muzzle flash. Powder also ejects a cartridge.</summary>
        public string Fire = Powder;
        public uint Color = Warm;
    }

    const uint Warm = 0xffc070;
    public const string Powder = "muzzle",
        Glow = "muzzle_glow",
        Back = "muzzle_rocket";

    /// <param name="charge">
    /// How many seconds of its interval the gun saves while it has no target. What is left is the time in which the hero turns to the next one: with too
    /// little, the first shot goes where he was running.
    /// </param>
    public static Node Gun<T>(Build build, string bullet, string sound, float range, float charge = 0, bool super = false)
        where T : MainGun, new()
    {
        var node = new Node();
        var model = new Node("model", node);
        model.Add<Model>().ModelName = build.Shape + (super ? GameConstVal.Golden : "");
        model.Add<GunKick>(k => (k.Back, k.Rise, k.Seconds, k.Shake) = (build.Kick, build.Rise, build.Settle, build.Shake));
        new Node("firePoint", node) { LocalPosition = build.Muzzle, LocalAngles = new(0, -90, 0) };
        node.Add<T>(gun =>
        {
            gun.m_BulletId = Bullets.IdOf(gun.WeaponName, super, BaseBullet.MainBulletEndIndex);
            (gun.AtkRange, gun.FirstShotDtOffset, gun.DamageCoefficient) = (range, charge, super ? StrengthAttribute.Of(gun.WeaponName).Super : 1);
            (gun.BulletName, gun.FireClip) = (bullet, Sounds.Find(sound));
            if (build.Flash > 0)
                gun.FireEffect = Flash(build.Flash, build.Fire, build.Color);
        });
        return node;
    }

    /// <param name="angle">The angle between the directions of a volley, in degrees.</param>
    /// <param name="lines">The number of directions, for a gun whose step doesn't set it.</param>
    public static Node Fan(this Node gun, float angle, int lines = 1)
    {
        var part = gun.Get<Gun>()!;
        (part.m_DtAngle, part.m_BaseCurve) = (angle, lines);
        return gun;
    }

    /// <param name="gap">The distance between bullets side by side.</param>
    /// <param name="shots">The number of bullets side by side, for a gun whose step doesn't set it.</param>
    public static Node Row(this Node gun, float gap, int shots = 1)
    {
        var part = gun.Get<Gun>()!;
        (part.m_Offset, part.m_BaseCount) = (gap, shots);
        return gun;
    }

    // The muzzle flash with its light and the ejected cartridge.
    public static Node Flash(float size, string fire = Powder, uint color = Warm)
    {
        var flash = new Node("flash");
        flash.Add<MuzzleFlash>();
        var flame = new Node(GameConstVal.ParticleName, flash) { LocalScale = new(size) };
        flame.Add<Particles>(p => (p.EffectName, p.Tint, p.PlaysOnEnable) = (fire, fire == Glow ? color : 0xffffff, false));
        new Node("light", flame) { LocalPosition = new(.3f, 0, -.2f) }.Add<PointLight>(l =>
            (l.Color, l.Strength, l.Range, l.FadeOutSeconds) = (color, 4 * size, 1.2f, .09f)
        );
        if (fire == Powder)
            new Node("case", flash) { LocalPosition = new(-.42f, 0, 0) }.Add<Particles>(p => (p.EffectName, p.PlaysOnEnable) = ("shell", false));
        return flash;
    }
}
