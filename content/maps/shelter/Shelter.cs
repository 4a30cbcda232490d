/*
 * Builds the scene behind the main menu: Scene creates the camera and the sun, Street fills in the
 * surroundings, and CampScene.Build gets the controller node and the finished street. Up is -z
 * here, and y leads away from the camera. Street places nearly all its models through its local
 * functions Put and Person, while the ground and the house fronts are Floor components that name
 * their painter. Housefronts and Folk are reached only by such names, "housefronts" and "folk", so
 * a renamed attribute needs the same change where the name is used.
 */
using static Vornic.Content.Motions;

namespace Vornic.Content;

/// <summary>The survivors' shelter at the end of the street, in the evening. The hero of the main menu stands in front of it.</summary>
static class Shelter
{
    const float Eye = 1.66f,
        Back = 4.25f,
        Down = 10.5f;

    [Template("Scenes/binansuo_03")]
    static Node Scene()
    {
        // Only shown while the main menu is open. It switches the camera on.
        var root = new Node("binansuo_03");
        new Node("Main Camera", root)
        {
            // The camera is 1.66 above the ground and 4.25 behind the origin. Looking 10.5 degrees
            // down, the middle of its view meets the ground about 9 units ahead, near y 4.7, where
            // the shelter begins.
            Position = new(0, -Back, -Eye),
            Rotation = Rotations.LookAlong(new(0, 1, MathF.Tan(Down * MathF.PI / 180)), -Vector3.UnitZ),
        }.Add<Camera>(c =>
        {
            c.IsMain = true;
            c.LayerMask = 0;
            c.FieldOfView = 52;
        });
        var street = new Node("Street", root);
        // ChapterLight gets the Sun from its own node, so the two have to stay together. It
        // replaces the sky and fog colours for a number other than 1; the values here remain for
        // the first chapter and when there is no number.
        new Node("Sun", street) { Forward = new(.62f, .50f, .52f) }
            .Add<Sun>(s =>
            {
                s.Color = 0xffc890;
                s.Strength = 1.12f;
                s.SkyColor = 0x9a88b4;
                s.FogColor = 0xf0a878;
                s.FogStart = 9;
                s.FogEnd = 52;
                s.ShadowAreaWidth = 16;
            })
            .Node.Add<ChapterLight>();
        new Node("music", street).Add<SceneMusic>();
        Street(street);
        CampScene.Build(new("ControllerNode", root) { Active = false }, street);
        return root;
    }

    static void Street(Node street)
    {
        // The street painter covers 32 units, so centres at y 10, 42 and 74 join without a gap
        // from -6 to 90. Another step would leave gaps or overlaps.
        for (int i = 0; i < 3; i++)
            new Node("Ground", street) { LocalPosition = new(0, 10 + i * 32, 0) }.Add<Floor>(f => (f.PainterName, f.PixelsPerUnit) = ("street", 50));

        // The houses on both sides of the street are only painted fronts.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        foreach (var (y, size) in ((float, Vector2)[])[(12, new(32, 11.5f)), (43, new(30, 10))])
            new Node("Fronts", street)
            {
                // Raised by half its height, a front stands on the ground. Along the street, the
                // near one covers y -4 to 28 and the far one 28 to 58, so they meet exactly.
                LocalPosition = new(5.3f * side, y, -size.Y / 2),
                LocalRotation = Rotations.LookAlong(new(side, 0, 0), -Vector3.UnitZ),
            }.Add<Floor>(f => (f.PainterName, f.Size, f.PixelsPerUnit) = ("housefronts", size, 40));
        for (int i = 0; i < 3; i++)
        {
            Put(i == 1 ? "tree" : "tree_autumn", -4.6f, 11 + i * 7, i * 70);
            Put("tree", 4.7f, 13.5f + i * 7, i * 50);
        }

        // The shelter.
        Put("awning_red", -2.9f, 6.4f, 150);
        Put("couch", -3, 6.7f, 152);
        Put("crate", -1.9f, 5.2f, 20, .8f);
        // Put sets everything on the ground, so the radio is lifted onto the crate afterwards, as
        // are the lamp strings further down.
        Put("radio", -1.9f, 5.2f, 165, 1.3f).LocalPosition += new Vector3(0, 0, -.66f);
        Put("fire_drum", 1.3f, 5.2f, 0, .95f);
        // The fire shares x and y with the drum and sits above it. Its light inherits the scale of
        // .8, so the offset of -.5 becomes -.4 and the light is 1.22 above the ground.
        var fire = new Node("Fire", street) { LocalPosition = new(1.3f, 5.2f, -.82f), LocalScale = new(.8f) };
        fire.Add<Particles>(p => p.EffectName = "fire");
        new Node("Light", fire) { LocalPosition = new(0, 0, -.5f) }.Add<PointLight>(l =>
        {
            l.Color = 0xff9a48;
            l.Strength = 3.4f;
            l.Range = 1.3f;
        });
        Person("cook", 1.55f, 6.2f, 202, "warm");
        Person("mechanic", -1.3f, 6.1f, 165, "groove");
        Put("car_red", 3.05f, 7, 14);
        Put("sandbags", -1.75f, 2.3f, 28, .85f);
        Put("crate", -1.95f, 3.0f, 35, .75f);

        // Lamps above the street.
        Put("lamp", -3.5f, 7.2f, 0);
        Put("lamp", 3.6f, 9.6f, 180);
        // Each light hangs one unit nearer to the middle of the street than the foot of its lamp.
        foreach (var (x, y) in ((float, float)[])[(-2.5f, 7.2f), (2.6f, 9.6f)])
            new Node("Light", street) { LocalPosition = new(x, y, -3.1f) }.Add<PointLight>(l =>
            {
                l.Color = 0xffc67a;
                l.Strength = 2.6f;
                l.Range = 1.6f;
            });
        foreach (var (y, high, turn) in ((float, float, float)[])[(5.4f, 3.15f, 7), (8.6f, 3.5f, -6)])
            Put("lamp_string", 0, y, turn).LocalPosition += new Vector3(0, 0, -high);

        // The barricade, and the zombies outside.
        foreach (var (x, turn) in ((float, float)[])[(-3.3f, 174), (1.5f, 183), (4.4f, 188)])
            Put("palisade", x, 13, turn, .72f);
        Put("sandbags", -1.3f, 12.7f, 180);
        Put("sandbags", -.1f, 12.8f, 176);
        Put("barrier", 3.1f, 12.3f, 190, .8f);
        Put("drum", -2.2f, 12.2f, 0, .8f);
        // The fixed seed gives the same crowd each time. A draw added or removed in the loop
        // changes all zombies after it.
        var dice = new Random(11);
        string[] dead = ["walker", "worker", "runner", "walker", "brute"];
        // Multiplying by 5 modulo 7 scatters the depth while x rises steadily: i = 0, 1, 2, 3 give
        // the steps 0, 5, 3, 1. The depths stay between y 14.2 and 19, behind the palisade at 13.
        for (int i = 0; i < 13; i++)
        {
            var one = Person(
                dead[i % 5],
                -3.6f + i * .6f + dice.NextSingle() * .4f,
                14.2f + i * 5 % 7 * .8f,
                180 + dice.Next(-25, 26),
                i % 4 == 1 ? "attack" : "idle",
                dice.NextSingle(),
                "dead"
            );
            // The larger size is meant for the brute, so the 4 must match its index in dead.
            one.LocalScale = new(i % 5 == 4 ? 1.55f : 1.12f);
        }

        // The outer node has the position, turn and size. The inner one tips the model by -90
        // degrees, which turns its y axis to -z, the scene's up. Things at y 8 or farther cast no
        // shadow.
        Node Put(string shape, float x, float y, float turn, float size = 1)
        {
            var node = new Node(shape, street)
            {
                LocalPosition = new(x, y, 0),
                LocalAngles = new(0, 0, turn),
                LocalScale = new(size),
            };
            new Node("Model", node) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => (m.ModelName, m.CastsShadow) = (shape, y < 8));
            return node;
        }

        // Pastime looks for the Animator on its own node when it is enabled and silently does
        // nothing without one. So both go on the inner node, the Animator first, and the clip must
        // exist in the set named by clips.
        Node Person(string shape, float x, float y, float turn, string clip, float from = 0, string clips = "folk")
        {
            var node = Put(shape, x, y, turn);
            var model = node.Find("Model")!;
            model.Add<Animator>(a => a.ClipSetName = clips);
            model.Add<Pastime>(p => (p.Clip, p.From) = (clip, from));
            return node;
        }
    }

    [FloorPaint("housefronts")]
    static void Housefronts(FloorPainter f)
    {
        // Seeded with the width, so both sides of the street show the same row of houses, while
        // the near and far fronts, 32 and 30 wide, differ.
        var dice = new Random((int)f.Size.X);
        (uint Wall, uint Frame, uint Cloth)[] looks =
        [
            (0xb8704e, 0x8a4c34, 0x3f7f78),
            (0xd2bd90, 0x9a8460, 0xb8483a),
            (0x8c9cae, 0x5f6e80, 0xd8962e),
            (0xc08a6a, 0x8a5c44, 0x4a6a9a),
            (0x9aa884, 0x6a785a, 0xb8483a),
        ];
        float low = f.LowerLeft.Y,
            high = f.UpperRight.Y;
        int last = -1;
        // Only the left edge is tested, so the last house may reach beyond the right end.
        for (float x = f.LowerLeft.X; x < f.UpperRight.X; )
        {
            float wide = 4.6f + dice.Next(4) * .6f,
                top = high - dice.Next(3) * .25f;
            // The step is 1 to 4 out of 5 looks, never 0, so neighbours always differ. After look
            // 3, a draw of 3 gives (3 + 1 + 3) % 5 = 2.
            int look = (last + 1 + dice.Next(4)) % 5;
            var (wall, frame, cloth) = looks[last = look];
            f.Rect(x, low, wide, high - low, wall)
                .Rect(x, low, .09f, high - low, 0x2a2430, .45f)
                .Rect(x, top - .5f, wide, .5f, frame)
                .Rect(x, top - .62f, wide, .12f, 0x2a2430, .35f);
            // A shop with its door.
            f.Rect(x, low, wide, 2.7f, frame)
                .Rect(x + .35f, low + .5f, wide - 1.9f, 1.6f, 0x2a3644, 1, .06f)
                .Rect(x + .35f, low + .5f, wide - 1.9f, 1.6f, 0xffd890, dice.Next(3) == 0 ? .75f : .08f, .06f)
                .Rect(x + wide - 1.25f, low, .95f, 2.1f, 0x4a3428, 1, .05f);
            // Awning stripes: the offsets .2, .7 and 1.2 double and truncate to 0, 1 and 2, so the
            // colours alternate.
            for (float a = x + .2f; a < x + wide - 1.6f; a += .5f)
                f.Rect(a, low + 2.1f, .5f, .5f, (int)((a - x) * 2) % 2 == 0 ? cloth : 0xf0e4cc);
            // The limit keeps the panes below the band at the top. A front 11.5 high gets four
            // rows of windows, but only three where top was drawn .5 lower.
            for (float y = low + 3.3f; y < top - 1.8f; y += 2)
            for (float w = x + .6f; w < x + wide - 1; w += 1.35f)
            {
                bool lit = dice.Next(4) == 0;
                f.Rect(w - .1f, y - .1f, 1, 1.45f, frame)
                    .Rect(w, y, .8f, 1.25f, lit ? 0xffdc94u : 0x33404eu)
                    .Rect(w + .36f, y, .08f, 1.25f, frame)
                    .Rect(w, y + .6f, .8f, .07f, frame)
                    .Rect(w - .18f, y - .2f, 1.16f, .14f, 0xefe4d0, .8f);
            }
            x += wide;
        }
        f.Mottle(f.LowerLeft.X, low, f.Size.X, f.Size.Y, 0x2a2430, 260, .2f, 1.6f, .07f);
    }

    /// <summary>The movements of the people in the background.</summary>
    [ClipSet("folk")]
    static ClipSet Folk() =>
        new ClipSet(Rig.TwoLegs)
            .Add(
                "warm",
                3.2f,
                (p, t) =>
                {
                    // Whole sine periods end where they began, so the loop doesn't jump. The hands
                    // get rub with opposite signs and slide against each other.
                    float s = MathF.Sin(t * MathF.Tau),
                        rub = MathF.Sin(t * MathF.Tau * 6) * .05f * Swell(t, .3f, .5f, .7f);
                    (p["Chest"], p["Head"]) = (new(.10f + s * .015f, 0, 0), new(.10f, s * .10f, 0));
                    (p["ArmR"], p["ForeR"]) = (new(0, 1.05f, -.62f + rub), new(0, .55f, .25f));
                    (p["ArmL"], p["ForeL"]) = (new(0, 1.05f, -.62f - rub), new(0, .55f, .25f));
                    (p["LegR"], p["LegL"]) = (new(-.05f, .06f, .06f), new(.05f, .06f, .06f));
                },
                loops: true
            )
            .Add(
                "groove",
                1.1f,
                (p, t) => // to the radio
                {
                    // The sway follows s once per loop, but beat peaks twice, at t = .25 and .75.
                    // Each knee bends only in its own half.
                    float s = MathF.Sin(t * MathF.Tau),
                        beat = MathF.Abs(s);
                    (p["Hips"], p["Chest"], p["Head"]) = (new(0, s * .12f, s * .05f), new(.04f, -s * .18f, -s * .06f), new(.12f * beat, 0, s * .12f));
                    (p["ArmR"], p["ForeR"]) = (new(0, .55f + s * .15f, -.85f), new(0, 1.3f, .2f + s * .2f));
                    (p["ArmL"], p["ForeL"]) = (new(0, .55f - s * .15f, -.85f), new(0, 1.3f, .2f - s * .2f));
                    (p["ShinR"], p["ShinL"]) = (new(.25f * MathF.Max(0, s), 0, 0), new(.25f * MathF.Max(0, -s), 0, 0));
                    (p["LegR"], p["LegL"]) = (new(-.12f * MathF.Max(0, s), 0, .08f), new(-.12f * MathF.Max(0, -s), 0, .08f));
                    p.BodyOffset = new(0, -.025f * beat, 0);
                },
                loops: true
            );
}
