/*
 * Builds a tank from two halves, a hull that drives and a turret that aims. Hull and WithTurret
 * sculpt them; Whole joins both into one model under the name Shape, while Template puts tank_hull
 * and tank_turret on separate nodes so that the gun can turn the upper one. Shape also names the
 * clip set that rolls the spiked roller and shakes the body. Deck is the height at which the
 * turret sits, and both Whole and Template place it there.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.VehicleParts;

namespace Vornic.Content;

/// <summary>A tank that rolls over monsters while its turret finds targets.</summary>
static class Tank
{
    public const string Shape = "Tank_carrier",
        Path = Folder + "Car_003";
    const uint Armour = 0x4f82bc,
        Dark = 0x345a8a,
        Tracks = 0x2c2e36,
        Steel = 0xa8b2c0,
        White = 0xf4f0dc;
    const float Deck = .92f;

    /// <summary>
    /// The roller's pivot has to equal the centre of its disc and spikes in Hull, or it would
    /// wobble instead of rolling.
    /// </summary>
    static readonly Rig Rig = new Rig().Add("Body", "Root", V(0, .5f, 0)).Add("Roller", "Root", V(0, .36f, 1.72f));

    [Model("tank_hull")]
    static Sculpt Hull()
    {
        var across = V(0, 90, 0);
        var s = new Sculpt(Rig).Detail(.045f, .04f).On("Body").Blend(.03f);
        s.Paint(Armour).Box(V(0, .62f, -.1f), V(.66f, .3f, 1.1f), .12f).Box(V(0, .58f, .92f), V(.62f, .17f, .32f), .08f, V(24, 0, 0)); // hull and glacis
        s.Blend(.005f).Paint(Dark).Box(V(0, .92f, -.92f), V(.46f, .03f, .22f), .02f); // engine deck
        for (int i = -2; i <= 2; i++)
            s.Paint(Tracks).Box(V(.17f * i, .95f, -.92f), V(.04f, .025f, .18f), .015f); // a louvre
        s.BothSides(
            (s, d) =>
            {
                s.Paint(Tracks).Box(V(.88f * d, .36f, -.08f), V(.24f, .36f, 1.3f), .24f); // track
                for (int i = 0; i < 9; i++)
                    s.Paint(0x484c58).Box(V(.88f * d, .71f, -1.12f + .26f * i), V(.23f, .035f, .06f), .02f); // a link
                for (int i = 0; i < 4; i++)
                    s.Paint(Dark).Disc(V(1.1f * d, .34f, -.95f + .58f * i), .22f, .045f, .03f, across); // a road wheel
                s.Paint(Armour).Box(V(.86f * d, .8f, -.1f), V(.27f, .04f, .5f), .03f); // skirt
                s.Paint(0xfff6c8, 1.3f).Ball(V(.46f * d, .8f, .98f), .09f); // lamp
                s.Paint(0xd8602e).Disc(V(.32f * d, .7f, -1.32f), .16f, .25f, .04f, across); // fuel drum
                s.Paint(Dark).Cone(V(.6f * d, .5f, 1.05f), V(.6f * d, .5f, 1.28f), .07f, .07f); // the roller's arm
            }
        );
        s.On("Roller").Paint(0xffc02a).Disc(V(0, .36f, 1.72f), .24f, 1.05f, .06f, across); // roller
        for (int i = 0; i < 7; i++)
        for (int k = 0; k < 5; k++)
        {
            // Adding i * .5 shifts each row by half a step, 36 degrees, against its neighbour. The
            // tips reach .36 from the axis, which is the axis's own height, so they just touch the
            // ground.
            var (hub, (sin, cos)) = (V(-.9f + .3f * i, .36f, 1.72f), MathF.SinCos((k + i * .5f) * MathF.Tau / 5));
            s.Paint(Steel).Cone(hub + V(0, sin, cos) * .2f, hub + V(0, sin, cos) * .36f, .075f, .025f); // a spike
        }
        return s;
    }

    /// <summary>
    /// Adds the turret to the given sculpt, measured from the turret's own base. The caller chooses
    /// where that base is: the origin for tank_turret, Deck for the whole tank.
    /// </summary>
    static Sculpt WithTurret(Sculpt s)
    {
        var upright = V(90, 0, 0);
        s.Blend(.05f).Paint(Armour).Disc(V(0, .2f, 0), .56f, .2f, .16f, upright).Box(V(0, .22f, -.45f), V(.38f, .15f, .22f), .08f); // turret
        s.Blend(.01f).Paint(Dark).Box(V(0, .22f, .52f), V(.2f, .15f, .14f), .06f).Disc(V(0, .23f, 1), .095f, .5f, .02f); // mantlet and barrel
        s.Blend(.004f).Paint(White).Disc(V(0, .23f, 1.15f), .105f, .05f, .01f); // ring around the star
        s.Paint(Tracks).Disc(V(0, .23f, 1.52f), .14f, .11f, .04f); // muzzle brake
        s.Paint(Dark).Disc(V(.2f, .43f, -.3f), .17f, .04f, .03f, upright); // hatch
        s.Paint(White, .1f);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            // Five cones share a centre and point 72 degrees apart, the first one straight ahead.
            // They are thick at the centre and thin at the tips, which makes the star.
            s.Cone(V(-.06f, .345f, .1f), V(-.06f + .26f * sin, .39f, .1f + .26f * cos), .10f, .022f); // star on the hatch
        }
        return s;
    }

    [Model("tank_turret")]
    static Sculpt Turret() => WithTurret(new Sculpt().Detail(.035f, .02f));

    /// <summary>
    /// Hull leaves the sculpt on Roller, so On switches back to Body first; otherwise the turret
    /// would turn with the roller.
    /// </summary>
    [Model(Shape)]
    static Sculpt Whole() => WithTurret(Hull().On("Body").At(V(0, Deck, 0)));

    [ClipSet(Shape)]
    static ClipSet Clips() =>
        new ClipSet(Rig).Add(
            "run",
            .45f,
            (p, t) => (p["Roller"], p["Body"]) = (V(t * MathF.Tau, 0, 0), V(.01f * MathF.Sin(2 * t * MathF.Tau), 0, .008f * MathF.Sin(3 * t * MathF.Tau))),
            loops: true,
            speedBy: Suspension.Pace
        );

    [Template(Path)]
    static Node Template()
    {
        var tank = Vehicle<TankCarrierWeapon>("tank_hull", Shape, new(2.4f, 3.8f), EffectConfig.Tank_Appear, "tank_run");
        tank.Get<BaseCarrie>()!.m_Smoke01 = Exhausts(tank, "exhaust", V(.4f, -1.3f, -.95f));
        // Reuses the paired pipes for the tracks: .88 is the middle of a track and .02 is just
        // above the ground. TrackMarks then stops the particles while the tank stands.
        Exhausts(tank, "track_marks", V(.88f, -1, -.02f)).Add<TrackMarks>();

        // Hangs from the root and not from the hull's Carrier node, so the lean that Suspension
        // applies there does not tilt it.
        var turning = new Node("Turret", tank);
        var turret = new Node("paota", turning) { LocalPosition = V(0, 0, -Deck) };
        var model = new Node("Model", turret) { LocalAngles = V(-90, 0, 0) };
        model.Add<Model>(m => (m.ModelName, m.Glow) = ("tank_turret", .05f));
        // The muzzle brake ends at 1.52 + .11 = 1.63, so shots start just in front of it.
        PetParts.Muzzle(turret, GameConstVal.FirePoint, V(0, 1.65f, -.23f));
        turning.Add<CarRocketGun>(g =>
        {
            (g.m_RoateNode, g.m_Animator) = (turning, model.Add<Animator>(a => a.ClipSetName = "recoil"));
            (g.m_BulletId, g.AtkRange, g.FireClip, g.FireEffect) = (WeaponBulletId.Car003, 5.5f, Sounds.Find("tank_fire"), Weapons.Flash(1.9f));
            g.Bullet = Rockets.Rocket<RocketBullet, RocketExplode>(
                18,
                .22f,
                2.2f,
                EffectConfig.RPG_Hit,
                b => b.BulletEffect = Rockets.Hull("shot_rocket", "rocket_trail")
            );
        });
        return tank;
    }

    [ParticleEffect("track_marks")]
    static ParticleEffect Trace =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 30,
            Loops = true,
            FlatOnGround = true,
            LifetimeRange = new(1.8f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Point,
            WidthOverLife = new(.7f),
            ColorsOverLife = [0x1c1a20],
            AlphasOverLife = [.25f, .2f, 0],
        };
}
