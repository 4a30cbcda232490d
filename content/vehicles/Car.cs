/*
 * Builds a drivable pick-up truck: its sculpted model, its looping drive clip and its node tree.
 * Wheels holds the hub positions that the rig and the sculpt share, and the names by which the
 * clip turns the wheels. Template passes Shape to Vehicle twice, for the model and for the clip
 * set, then adds the exhausts and the light. The sculpt has y up and z forward, but in the
 * template forward is y and up is negative z, because Vehicle turns the model by -90 degrees about
 * x.
 */
using static Vornic.Content.People;
using static Vornic.Content.VehicleParts;

namespace Vornic.Content;

/// <summary>A pick-up truck with a snow plough at the front.</summary>
static class Car
{
    public const string Shape = "Carrier",
        Path = Folder + "Car_002";
    const uint Paintwork = 0xffb41e,
        Stripe = 0x24262e,
        Steel = 0xb8c2d0,
        Glass = 0x2a4a66;

    static readonly (string Name, Vector3 Hub)[] Wheels =
    [
        ("Wheel1", V(.74f, .36f, .78f)),
        ("Wheel2", V(-.74f, .36f, .78f)),
        ("Wheel3", V(.74f, .36f, -.82f)),
        ("Wheel4", V(-.74f, .36f, -.82f)),
    ];
    /// <summary>
    /// Wheels must stay declared above this field: static fields are initialised in the order of
    /// the text, and Aggregate would throw on a null array. Each wheel gets a joint of its own at
    /// its hub.
    /// </summary>
    static readonly Rig Rig = Wheels.Aggregate(new Rig().Add("Body", "Root", V(0, .5f, 0)), (rig, wheel) => rig.Add(wheel.Name, "Root", wheel.Hub));

    [Model(Shape)]
    static Sculpt Model()
    {
        var across = V(0, 90, 0);
        var s = new Sculpt(Rig).Detail(.04f, .035f).On("Body").Blend(.008f);
        s.Paint(Stripe).Box(V(0, .42f, 0), V(.44f, .12f, 1.2f), .05f); // frame
        // Paint and Blend stay in force until they are set again, so the cab below gets its colour
        // from here.
        s.Blend(.05f).Paint(Paintwork).Box(V(0, .72f, 0), V(.50f, .2f, 1.28f), .12f); // body
        s.Box(V(0, 1.06f, -.05f), V(.47f, .25f, .42f), .15f); // cab
        // Hollows the body out .13 deep, from its top at .92 down to .79. The spare wheel and the
        // petrol can reach into the cut box, so they have to be added after the cut.
        s.Blend(.004f).BeginCut().Paint(0x4a4e58).Box(V(0, .95f, -.88f), V(.41f, .16f, .32f), .03f).EndCut(); // bed
        s.Paint(Glass, .15f).Box(V(0, 1.11f, .32f), V(.37f, .13f, .07f), .05f, V(-22, 0, 0)).Box(V(0, 1.12f, -.44f), V(.33f, .09f, .04f), .03f); // windscreen and rear window
        s.Box(V(0, 1.11f, -.04f), V(.48f, .10f, .26f), .04f); // side windows
        s.Paint(Steel).Box(V(0, .98f, .80f), V(.17f, .09f, .2f), .04f); // blower
        s.Paint(0xe8402e).Box(V(0, 1.02f, 1.0f), V(.15f, .05f, .03f), .025f); // flaps of the blower
        s.Paint(Stripe).Box(V(0, 1.34f, .14f), V(.42f, .03f, .05f), .02f); // light bar
        for (int i = 0; i < 4; i++)
            s.Paint(0xfff6c8, 1.3f).Ball(V(-.3f + .2f * i, 1.4f, .16f), .07f); // a lamp
        s.Paint(0x2a2c34).Ring(V(-.12f, .9f, -.88f), .18f, .085f, V(90, 0, 0)); // spare wheel
        s.Paint(0xe8402e).Box(V(.27f, .94f, -.88f), V(.08f, .14f, .17f), .03f); // petrol can
        s.BothSides(
            (s, d) =>
            {
                s.Blend(.002f).Paint(Stripe).Box(V(.13f * d, .9f, .8f), V(.07f, .03f, .42f), .01f).Box(V(.13f * d, 1.29f, -.12f), V(.07f, .03f, .24f), .01f); // stripes
                s.Blend(.02f)
                    .Paint(Paintwork)
                    .Box(V(.62f * d, .87f, .78f), V(.22f, .045f, .36f), .04f)
                    .Box(V(.62f * d, .87f, -.82f), V(.22f, .045f, .36f), .04f); // wings
                s.Blend(.006f).Paint(0xd8402e).Box(V(.44f * d, .42f, 1.46f), V(.52f, .3f, .05f), .03f, V(-24, 26 * d, 0)); // plough
                s.Paint(Steel).Box(V(.41f * d, .70f, 1.35f), V(.53f, .04f, .06f), .03f, V(0, 26 * d, 0)); // edge of the plough
                // Each spike sits .3 further out and .15 further back than the one before, which
                // follows the 26 degree slant of the plough.
                for (int i = 0; i < 3; i++)
                    s.Cone(V((.16f + .3f * i) * d, .36f, 1.64f - .15f * i), V((.2f + .34f * i) * d, .34f, 1.92f - .15f * i), .07f, .018f); // a spike
                s.Disc(V(.3f * d, .52f, -1.33f), .08f, .14f, .02f); // exhaust
                s.Paint(0xff3020, 1.3f).Box(V(.36f * d, .78f, -1.27f), V(.1f, .05f, .03f), .02f); // tail light
            }
        );
        foreach (var (name, hub) in Wheels)
        {
            s.On(name).Blend(.004f).Paint(0x2a2c34).Disc(hub, .34f, .14f, .08f, across); // tyre
            s.Paint(Steel).Disc(hub, .17f, .15f, .03f, across); // rim
            // Each bar runs right through the hub and stands out .025 beyond the tyre's radius of
            // .34, so four bars at 45 degrees give eight treads.
            for (int i = 0; i < 4; i++)
                s.Paint(0x3c3f4a).Box(hub, V(.125f, .365f, .05f), .02f, V(45 * i, 0, 0)); // tread
        }
        return s;
    }

    [ClipSet(Shape)]
    static ClipSet Clips() =>
        new ClipSet(Rig).Add(
            "run",
            .7f,
            (p, t) =>
            {
                // Whole turns and whole waves within one loop bring the wheels and the body back
                // to their starting pose, so the clip repeats without a jump.
                foreach (var wheel in Wheels)
                    p[wheel.Name] = V(2 * t * MathF.Tau, 0, 0);
                p["Body"] = V(.014f * MathF.Sin(2 * t * MathF.Tau), 0, .012f * MathF.Sin(3 * t * MathF.Tau));
            },
            loops: true,
            speedBy: Suspension.Pace
        );

    [Template(Path)]
    static Node Template()
    {
        var car = Vehicle<CarCarrierWeapon>(Shape, Shape, new(1.9f, 3.3f), EffectConfig.Car_Appear, "car_run");
        var engine = car.Get<BaseCarrie>()!;
        // Just behind the modelled exhaust, which is centred at height .52 and ends at z = -1.33 -
        // .14 = -1.47.
        var pipe = V(.3f, -1.5f, -.52f);
        (engine.m_Smoke01, engine.m_Smoke02) = (Exhausts(car, "exhaust", pipe), Exhausts(car, "full_throttle", pipe));
        engine.m_Smoke02.Active = false;
        new Node("Headlights", car) { LocalPosition = V(0, 4, -1.2f) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (0xfff0c0, 3, 1.6f));
        return car;
    }

    /// <summary>In vehicle stages, the smoke moves back with the street.</summary>
    [ParticleEffect("full_throttle")]
    static ParticleEffect FullThrottle =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 45,
            Loops = true,
            MovesWithNode = true,
            LifetimeRange = new(.08f, .16f),
            SpeedRange = new(5, 8),
            Direction = Vector3.UnitX,
            Spread = 5,
            WidthOverLife = new(.34f, .1f),
            Stretch = 2,
            ColorsOverLife = [0x9ae0ff, 0xffc040, 0xff5a1e],
            AlphasOverLife = [1, .9f, 0],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    // Starts fully transparent, so the smoke does not cover the flame right at the
                    // pipe.
                    Sprite = ParticleSprite.Smoke,
                    ParticlesPerSecond = 26,
                    Loops = true,
                    LifetimeRange = new(.35f, .55f),
                    SpeedRange = new(9, 12),
                    Direction = Vector3.UnitX,
                    Spread = 5,
                    HasRandomRotation = true,
                    WidthOverLife = new(.3f, 1.2f),
                    ColorsOverLife = [0xe0d8cc, 0xb0aaa4],
                    AlphasOverLife = [0, .4f, 0],
                },
            ],
        };
}
