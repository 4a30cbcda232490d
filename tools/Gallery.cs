/*
 * Builds small scenes in code and saves a picture of each, for judging models, clips and effects
 * by eye. Run reads the arguments, opens one Host and hands Show a builder for each wanted
 * picture. Show builds the scene, waits for its models and floors, draws some frames, keeps the
 * last and destroys the scene before the next is built. The builders get sun and camera from Light
 * and place their shapes with Stand. Height is negative z throughout.
 */
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Draws models, clips, effects, templates and windows to PNG files: gallery FOLDER [name…] [--language zh] [--size 1080x1920].</summary>
static class Gallery
{
    public static int Run(string[] args)
    {
        var names = new List<string>();
        string folder = "", language = "";
        int width = 540, height = 960;
        for (int i = 0; i < args.Length; i++)
        {
            if (args[i] == "--language") language = args[++i];
            else if (args[i] == "--size") { var size = args[++i].Split('x'); (width, height) = (int.Parse(size[0]), int.Parse(size[1])); }
            else if (folder == "") folder = args[i];
            else names.Add(args[i]);
        }
        if (folder == "") { Console.WriteLine("gallery FOLDER [name…] [--language zh] [--size 1080x1920]"); return 1; }

        GameContent.Register();
        using var host = new Host(new() { Window = true, Width = width, Height = height, Seed = 1, DataFolder = Path.Combine(Path.GetTempPath(), "vornic-gallery") });
        if (language != "") Prefs.Set("Language", language);
        // Without names all is wanted; otherwise a part of the name is enough. Models are tested
        // by their bare name, not the file's: hero finds the model hero, model_hero doesn't.
        bool Wanted(string name) => names.Count == 0 || names.Exists(n => name.Contains(n, StringComparison.OrdinalIgnoreCase));
        string File(string name) => Path.Combine(folder, name.Replace('/', '_').Replace(' ', '_') + ".png");

        foreach (string name in Models.Names.Where(Wanted)) Show(host, () => OfModel(name), File("model_" + name));
        foreach (string name in (string[])["hero", "dead"]) if (Wanted("clips_" + name)) Show(host, () => OfClips(name), File("clips_" + name));
        // Show builds anew for each moment, so it counts frames since the effects began: 2, 8 and
        // 16 frames are about .07, .27 and .53 seconds.
        if (Wanted("effects")) foreach (int moment in (int[])[2, 8, 16]) Show(host, OfEffects, File($"effects_{moment:00}"), moment);
        if (Wanted("street")) Show(host, () => OfStreet(110), File("street"), 12);
        return 0;
    }

    static void Show(Host host, Func<Node> build, string path, int frames = 3)
    {
        var scene = build();
        Models.Prepare(Models.Below(scene)).Wait();
        foreach (var floor in scene.GetAll<Floor>()) floor.Prepare().Wait();
        // Only the last frame gets a path, so frames must be at least 1 for a picture.
        for (int i = 0; i < frames; i++) host.Draw(1 / 30f, i == frames - 1 ? path : null);
        scene.Destroy();
        host.Step(0);
        Console.WriteLine(path);
    }

    // ---- scenes ----

    static Node Light(Vector3 eye, Vector3 target, float angle, float fogEnd = 46, uint fog = 0x68647c)
    {
        var scene = new Node("scene");
        new Node("sun", scene) { Forward = -Vector3.Normalize(new(.45f, -.35f, -.8f)) }.Add<Sun>(s => { s.FogColor = fog; s.FogEnd = fogEnd; s.FogStart = fogEnd / 2; });
        var camera = new Node("camera", scene) { Position = eye, Rotation = Turn.Look(target - eye, -Vector3.UnitZ) };
        camera.Add<Camera>(c => { c.IsMain = true; c.FieldOfView = angle; });
        return scene;
    }

    /// <summary>
    /// The outer node carries place, turn and size; the inner one tips the model, whose y is up, to
    /// the scene's negative z. Model and Animator sit on the inner node, so callers reach them with
    /// GetBelow, and without clips there is no Animator to find.
    /// </summary>
    static Node Stand(Node scene, string shape, Vector3 at, float turn = 0, float size = 1, string clips = "", bool fine = false)
    {
        var node = new Node(shape, scene) { LocalPosition = at, LocalAngles = new(0, 0, turn), LocalScale = new(size) };
        var model = new Node("model", node) { LocalAngles = new(-90, 0, 0) };
        model.Add<Model>(m => { m.Shape = shape; m.Fine = fine; });
        if (clips != "") model.Add<Animator>(a => a.Clips = clips);
        return node;
    }

    static Node OfModel(string name)
    {
        var (middle, radius) = Models.Ball(name);
        // The eye's offsets grow with the radius, so it stands about 3.9 radii off and small and
        // large shapes look alike in size. Radius 1 with its middle 1 high gives (1.2, -3.4,
        // -2.4).
        var scene = Light(new Vector3(radius * 1.2f, -radius * 3.4f, -middle.Y - radius * 1.4f), new(0, 0, -middle.Y), 38, 400, 0x8d93a8);
        // The floor sinks to the ball's lowest point if that lies below the origin: middle 0 and
        // radius 1 put it at z = 1, middle 1 and radius .8 leave it at 0.
        new Node("floor", scene) { LocalPosition = new(0, 0, MathF.Max(0, radius - middle.Y)) }.Add<Floor>(f => { f.Paint = "street"; f.PixelsPerUnit = 32; });
        bool person = name is "hero" or "walker" or "runner" or "worker" or "brute";
        Stand(scene, name, default, 180 + 20, 1, person ? name == "hero" ? "hero" : "dead" : "", fine: true);
        return scene;
    }

    static Node OfClips(string set)
    {
        var scene = Light(new(0, -13, -13), new(0, 4.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f => { f.Paint = "street"; f.PixelsPerUnit = 32; });
        int row = 0;
        foreach (string clip in ClipSet.Find(set)!.Names.Take(9))
        {
            for (int i = 0; i < 5; i++)
            {
                var figure = Stand(scene, set == "hero" ? "hero" : "walker", new(-3.2f + i * 1.6f, 9.5f - row * 1.75f, 0), 180, 1, set).GetBelow<Animator>()!;
                figure.Speed = 0;
                // The columns show the clip at 0, .25, .5, .75 and .998: dividing by 4.01 keeps
                // the last just short of the end. Speed 0 holds the pose while Show draws.
                for (int layer = 0; layer < 2; layer++) figure.Play(clip, layer, i / 4.01f);
            }
            row++;
        }
        return scene;
    }

    static Node OfEffects()
    {
        var scene = Light(new(0, -13, -15), new(0, 1.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f => f.Paint = "street");
        int i = 0;
        foreach (string name in Recipe.Names)
        {
            // Four to a row: the tenth, i = 9, stands at x = -1, y = 1.3. Five rows fit; a sixth,
            // at y = -6.5, would meet the beams below.
            var node = new Node(name, scene) { Position = new(-3 + i % 4 * 2, 6.5f - i / 4 * 2.6f, -.5f) };
            node.Add<Particles>(p => p.Recipe = name);
            new Node("label", node) { LocalPosition = new(0, -.9f, .4f) }.Add<WorldText>(t => { t.Text = name; t.Height = .3f; });
            i++;
        }
        Stand(scene, "walker", new(3.5f, -5, 0), 180).GetBelow<Model>()!.Alpha = .5f;
        new Node("beam", scene) { Position = new(-3.5f, -6.4f, -.5f) }.Add<Beam>(b => { b.Length = 3; b.Tint = 0xff4a7a; });
        new Node("bolt", scene) { Position = new(.5f, -6.4f, -.5f) }.Add<Beam>(b => { b.Length = 3; b.Jitter = .6f; b.Tint = 0x50b8ff; });
        return scene;
    }

    static Node OfStreet(int count)
    {
        var scene = Light(new(0, -11, -13.2f), new(0, .4f, -.2f), 46);
        for (int i = -1; i < 2; i++) new Node("floor", scene) { LocalPosition = new(0, i * 32, 0) }.Add<Floor>(f => f.Paint = "street");
        for (int i = 0; i < 7; i++)
        {
            float y = 12 - i * 5.6f;
            int side = i % 2 == 0 ? -1 : 1;
            Stand(scene, "lamp", new(5.3f * side, y, 0), side < 0 ? 0 : 180);
            Stand(scene, i % 2 == 0 ? "tree" : "tree_autumn", new(6.4f * side, y - 1.6f, 0), i * 57, 1 + .15f * (i % 3));
            // The light is a node of its own, .95 nearer the middle than its post and 3.2 up, so
            // it has to be moved along with the post.
            new Node("light", scene) { Position = new(4.35f * side, y, -3.2f) }.Add<Lamp>();
        }
        string[] houses = ["house_brick", "house_sand", "house_slate"];
        for (int i = 0; i < 5; i++) { Stand(scene, houses[i % 3], new(-11, 16 - i * 7.5f, 0)); Stand(scene, houses[(i + 1) % 3], new(11, 14 - i * 7.5f, 0)); }
        Stand(scene, "car_red", new(3.1f, 6.5f, 0), -20); Stand(scene, "car_cream", new(-3.4f, -5.6f, 0), 171); Stand(scene, "car_blue", new(-2.6f, 10.5f, 0), 72);
        Stand(scene, "barrier", new(2.2f, -8.2f, 0), 6);
        Stand(scene, "crate", new(4, -2.2f, 0), 23); Stand(scene, "crate", new(4.3f, -3.2f, 0), 6); Stand(scene, "drum", new(-3.9f, 2.2f, 0)); Stand(scene, "drum", new(-4.4f, 1.5f, 0));

        var at = new Vector3(0, -.9f, 0);
        var hero = Stand(scene, "hero", at, -24, 1.2f, "hero").GetBelow<Animator>()!;
        // The clips are taken off while weapon_bip_real is added and set again after it, so that
        // they are assigned with that node already below the hero. Play follows only then.
        hero.Clips = "";
        var gun = new Node("gun", new Node("weapon_bip_real", hero.Node));
        hero.Clips = "hero";
        hero.Play("shoot", 0); hero.Play("run", 1);

        gun.Add<Model>(m => m.Shape = "ak47");
        var muzzle = new Node("muzzle", gun) { LocalPosition = new(0, .012f, .52f), LocalAngles = new(0, -90, 0) };
        muzzle.Add<Particles>(p => p.Recipe = "muzzle");
        muzzle.Add<Lamp>(l => { l.Fade = 5; l.Strength = 4; });
        // The fixed seed gives the same crowd in each run. Four numbers are drawn for each
        // monster, so one more or less in the loop changes all that follow.
        var random = new Random(7);
        string[] kinds = ["walker", "runner", "worker", "brute"];
        for (int i = 0; i < count; i++)
        {
            // The root spreads them outward instead of heaping them near the middle: .25 gives r =
            // 3.3 + .5 * 9 = 7.8. The 3.3 keeps room around the hero.
            float a = random.NextSingle() * MathF.Tau, r = 3.3f + MathF.Sqrt(random.NextSingle()) * 9;
            var p = new Vector3(MathF.Cos(a) * r * .62f, -MathF.Sin(a) * r, 0);
            int roll = random.Next(100), kind = roll < 45 ? 0 : roll < 70 ? 1 : roll < 96 ? 2 : 3;
            var one = Stand(scene, kinds[kind], p, 0, kind == 3 ? 1.5f : 1 + .08f * MathF.Sin(i), "dead");
            // Both points have z = 0, so this turns the monster toward the hero and leaves it
            // upright.
            one.Up = at - p;
            one.GetBelow<Animator>()!.Play("run", 0, random.NextSingle());
            if (i % 14 == 0) one.GetBelow<Model>()!.Flash = .8f;
        }
        for (int i = 0; i < 12; i++) Stand(scene, "coin", new(MathF.Sin(i * 2.4f) * 2.6f, -MathF.Cos(i * 1.7f) * 2.6f - 1, 0), i * 57);
        return scene;
    }
}
