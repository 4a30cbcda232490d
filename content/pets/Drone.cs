/*
 * Builds the drone pet, which has no turret: its gun sits on a node of the flying pet itself. The
 * Rotors array drives everything that concerns the propellers, as the rig, the model and Hover all
 * walk through it and name the bones by index. Hover is the base of both clips, and the bullet and
 * muzzle effect at the end belong to the gun set up in Template.
 */
using Vornic.Weapon;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A parcel drone in the colours of a wasp. It fires constantly in five directions.</summary>
static class Drone
{
    const string Name = GameConstVal.WUAV;
    const uint Yellow = 0xffcf2a,
        Black = 0x262932;

    /// <summary>The height at which the drone flies.</summary>
    const float Height = 1.5f,
        Size = 1.15f;

    static readonly Vector3[] Rotors = [V(.44f, Height + .2f, .36f), V(-.44f, Height + .2f, .36f), V(.44f, Height + .2f, -.36f), V(-.44f, Height + .2f, -.36f)];
    /// <summary>
    /// Must stay below Rotors, because static fields are set in the order of the text. The fold
    /// starts with the body bone and adds "Rotor0" to "Rotor3" as its children.
    /// </summary>
    static readonly Rig Rig = Rotors
        .Index()
        .Aggregate(new Rig().Add("Body", "Root", V(0, Height, 0)), (rig, rotor) => rig.Add($"Rotor{rotor.Index}", "Body", rotor.Item));

    [Model(Name)]
    static Sculpt Model()
    {
        var s = Figure(Rig).Detail(.022f, .011f).On("Body").At(V(0, Height, 0));
        s.Blend(.05f).Paint(Yellow).Ball(V(0, 0, .08f), V(.23f, .17f, .25f)); // hull
        s.Cone(V(0, 0, -.14f), V(0, -.02f, -.38f), .16f, .07f); // tail
        s.Blend(.003f).Paint(Black).Ball(V(0, 0, -.06f), V(.215f, .182f, .05f)).Ball(V(0, -.008f, -.25f), V(.14f, .14f, .045f)); // stripes
        s.Ball(V(0, .02f, .24f), V(.165f, .105f, .11f)); // visor
        s.Blend(.006f).Paint(0x4a5260).Box(V(0, -.19f, .1f), V(.06f, .055f, .13f), .03f); // gun
        s.Paint(0xc8d2e0).Disc(V(0, -.2f, .34f), .032f, .14f, .01f); // barrel
        s.BothSides((s, d) => s.Blend(.002f).Paint(0x6af0ff, 1.4f).Ball(V(.065f * d, .035f, .328f), V(.035f, .045f, .022f))); // eyes
        // Goes back to the model's origin, because the rotor positions already contain Height.
        // Without this they would sit at 1.7 + 1.5 = 3.2.
        s.At(default);
        foreach (var (i, rotor) in Rotors.Index())
        {
            var motor = rotor - V(0, .16f, 0);
            // The previous round ended on a rotor bone. Without selecting "Body" again, the arm
            // and motor would spin with that rotor.
            s.On("Body").Blend(.01f).Paint(Black).Cone(V(0, Height, 0), motor, .045f, .035f); // arm
            s.Blend(.004f).Paint(Yellow).Disc(motor, .075f, .05f, .025f, V(90, 0, 0)); // motor
            s.On($"Rotor{i}").Paint(Black).Cone(motor, rotor, .024f, .03f); // shaft
            s.Paint(0xf4f8ff, .2f).Ball(rotor, V(.27f, .02f, .055f)); // blades
        }
        return s;
    }

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("run", 2, (p, t) => Hover(p, t, 11), loops: true)
            .Add(
                "idle_ui",
                3,
                (p, t) =>
                {
                    Hover(p, t, 17);
                    // The roll is one full turn and ends at .95, so the drone is level again when
                    // the loop restarts. It is added, so Hover must come first.
                    p["Body"] += V(0, .35f * Sin(t), MathF.Tau * Rise(t, .7f, .95f));
                },
                loops: true
            );

    static void Hover(Pose p, float t, int turns)
    {
        (p["Body"], p.BodyOffset) = (V(.12f + .04f * Sin(t * 2), 0, .08f * Sin(t)), V(.04f * Sin(t + .25f), .07f * Sin(t * 2), 0));
        // Rotors 0 and 3 lie diagonally opposite and spin one way, 1 and 2 the other. turns has to
        // be whole for the loop to close, and 11 in 2 seconds and 17 in 3 give nearly the same
        // speed. Adding i starts each rotor at a different angle.
        for (int i = 0; i < Rotors.Length; i++)
            p[$"Rotor{i}"] = V(0, (i is 0 or 3 ? 1 : -1) * t * turns * MathF.Tau + i, 0);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var drone = Pet<UAVPet>(Name, Name, Size, radius: .5f, height: 1.8f);
        // The gun hangs .2 below the middle of the hull, so the flying height is (1.5 - .2) *
        // 1.15, about 1.5.
        var gun = drone
            .Flying((Height - .2f) * Size, ahead: .55f)
            .Add<UAVGun>(g => (g.m_BulletId, g.BulletName, g.FireClip) = (WeaponBulletId.UAV, BulletConfig.Bullet_UWA, Sounds.Find("drone_fire")));
        gun.FirstShotDtOffset = .1f; // the rest of its interval is the time in which it turns to its target
        (gun.m_BaseCurve, gun.m_DtAngle, gun.FireEffect) = (5, 15, EffectParts.Single("drone_muzzle"));
        drone.Add<UAVSkillAct>(a => a.m_Gun = gun);
        return drone;
    }

    /// <summary>
    /// Each star lives at most .07 seconds and a new one comes every .25, so the muzzle flickers
    /// instead of glowing.
    /// </summary>
    [ParticleEffect("drone_muzzle")]
    static ParticleEffect Flicker =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 4,
            Loops = true,
            LifetimeRange = new(.05f, .07f),
            SpeedRange = default,
            WidthOverLife = new(.6f, .35f),
            ColorsOverLife = [0xfff6b0],
            Additive = true,
            HasRandomRotation = true,
            MovesWithNode = true,
        };

    [Template(Bullets.BulletFolder + BulletConfig.Bullet_UWA)]
    static Node Sting() => Bullets.Shot<NormalBullet>(24, 3.6f, new(0xffd21e, .9f, .17f), new(2, .5f, .08f), EffectConfig.UAV_Hit, EffectConfig.UAV_HitWall);

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .62f);
}
