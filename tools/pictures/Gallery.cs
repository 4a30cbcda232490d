using SkiaSharp;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Draws models, clips, effects, templates and windows to PNG files.</summary>
static class Gallery
{
    static int drawn;

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        var names = CommandLine.Words("names", "Parts of names, or crowd, survivors, icons, effects, map_100001, stage:100001, in:Prefabs/Effect/prop.");
        var language = new Option<string>("--language") { DefaultValueFactory = _ => "en" };
        var size = CommandLine.Size(540, 960);
        var command = new Command("gallery", "Draws models, clips, effects, templates, maps and windows.") { folder, names, language, size };
        command.SetAction(said => Run(said.GetRequiredValue(folder), [.. said.GetRequiredValue(names)], said.GetRequiredValue(language), said.GetValue(size)));
        return command;
    }

    static int Run(string folder, List<string> names, string language, (int Width, int Height) size)
    {
        var (width, height) = size;
        if (names.Exists(n => Wndid.gWndInfo.Keys.Any(id => id.Contains(n, StringComparison.OrdinalIgnoreCase))))
            return Screens.Run(folder, names, language.Split(','), [], size);

        GameContent.Register();
        using var host = new Host(
            new()
            {
                Window = true,
                Patient = true,
                Width = width,
                Height = height,
                Seed = 1,
                DataFolder = Directory.CreateTempSubdirectory("gallery").FullName,
            }
        );
        Prefs.Set("Language", language);
        bool Wanted(string name) => names.Count == 0 || names.Exists(n => name.Contains(n, StringComparison.OrdinalIgnoreCase));
        string File(string name) => Path.Combine(folder, name.Replace('/', '_').Replace(' ', '_') + ".png");

        foreach (string name in Models.Names.Where(Wanted))
            Show(host, () => OfModel(name), File("model_" + name));
        foreach (string name in (string[])["hero", "dead"])
            if (Wanted("clips_" + name))
                Show(host, () => OfClips(name), File("clips_" + name));
        foreach (string path in Templates.Paths.Where(p => p.StartsWith("Prefabs/Monster/", StringComparison.OrdinalIgnoreCase)))
            if (Wanted(Path.GetFileName(path)))
                Show(host, () => OfMonster(path), File("monster_" + Path.GetFileName(path)));
        if (Wanted("survivors"))
        {
            string[] people = [.. Models.Names.Where(name => name.StartsWith("Npc_"))];
            Show(host, () => OfSurvivors(6, people.Select(name => (name, "idle", 0f))), File("survivors"));
            var moments = ClipSet.Find("survivor")!.Names.SelectMany((clip, i) => ((float[])[.15f, .45f, .68f]).Select(part => (people[i], clip, part)));
            Show(host, () => OfSurvivors(9, moments), File("survivors_clips"));
        }
        if (Wanted("crowd"))
            Show(host, OfCrowd, File("crowd"), 12);
        if (Wanted("icons"))
            Icons(Models.Names.ToArray(), File("icons"));
        if (Wanted("effects"))
            foreach (int moment in (int[])[2, 8, 16])
                Show(host, OfEffects, File($"effects_{moment:00}"), moment);
        // All templates of a folder side by side, at some moments: "in:Prefabs/Effect/prop".
        foreach (string name in names)
            if (name.StartsWith("in:"))
                foreach (int moment in (int[])[3, 10, 24])
                    Show(host, () => OfFolder(name[3..]), File($"{name[3..]}_{moment:00}"), moment);
        // A stage as it is played, a picture every three seconds: "stage:100001".
        foreach (string name in names)
            if (name.StartsWith("stage:"))
                Play(host, int.Parse(name[6..]), name[6..], File);
        foreach (string path in Templates.Paths)
            if (names.Exists(n => path.StartsWith(n, StringComparison.OrdinalIgnoreCase)))
                Show(host, () => OfTemplate(path), File(path), 8);
        if (Wanted("darkness"))
            Show(
                host,
                () =>
                {
                    var scene = OfMap(host, "Prefabs/MapData/100001", default(Vector2));
                    scene
                        .GetBelow<Camera>()!
                        .Node.Add<Darkness>(d =>
                        {
                            d.Holes.Add(new(width * .5f, height * .46f, width * .36f));
                            d.Holes.Add(new(width * .8f, height * .8f, width * .2f));
                        });
                    return scene;
                },
                File("darkness")
            );
        foreach (
            string map in Templates.Paths.Where(path =>
                System.Text.RegularExpressions.Regex.IsMatch(path, @"^Prefabs/MapData/\d+$") && Wanted("map_" + path[16..])
            )
        )
        foreach (
            var (from, name) in (ReadOnlySpan<(Vector2?, string)>)
                [(null, ""), (default(Vector2), "_start"), (new(0, 1), "_far"), (new(0, -1), "_near"), (new(-1, 0), "_left"), (new(1, 0), "_right")]
        )
            Show(host, () => OfMap(host, map, from), File("map_" + map[16..] + name));
        if (drawn == 0)
            Console.WriteLine($"Nothing is called {string.Join(" or ", names)}.");
        return drawn > 0 ? 0 : 1;
    }

    static void Written(string path)
    {
        drawn++;
        Console.WriteLine(path);
    }

    static void Show(Host host, Func<Node> build, string path, int frames = 3)
    {
        var scene = build();
        Models.Prepare(scene).Wait();
        for (int i = 0; i < frames; i++)
            host.Draw(1 / 30f, i == frames - 1 ? path : null);
        scene.Destroy();
        host.Step(0);
        Written(path);
    }

    static void Play(Host host, int stage, string name, Func<string, string> file)
    {
        if (!General.gameRoot.IsAlive())
        {
            Game.Start();
            for (int i = 0; i < 5; i++)
                host.Step(1 / 30f);
            General.mg.gSystemMgr.AfterInit();
            UIManager.Instance.CloseUI(Wndid.LogoPanel);
        }
        var clock = System.Diagnostics.Stopwatch.StartNew();
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        Models.Prepare(General.gameRoot).Wait();
        Console.WriteLine($"stage {name} opened in {clock.Elapsed.TotalSeconds:0.00} s");
        host.Draw(1 / 30f);
        var (steering, taps) = (new PilotSteering(dodges: true), new PilotTaps(revives: true));
        for (int frame = 1; frame <= 1200 && General.mg.CurScene is FightScene { Ended: false } scene; frame++)
        {
            steering.Steer(scene);
            taps.Tap();
            bool shown = frame % 90 == 0;
            if (shown)
                Models.Prepare(General.gameRoot).Wait();
            if (!shown)
            {
                host.Step(1 / 30f);
                continue;
            }
            host.Draw(1 / 30f, file($"stage_{name}_{frame / 30:00}"));
            Written($"stage {name} after {frame / 30} s: {Host.DrawCalls} draw calls");
        }
    }

    static void Icons(string[] names, string path)
    {
        const int size = 128,
            columns = 8;
        using var sheet = new SKBitmap(size * columns, size * ((names.Length + columns - 1) / columns));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear(new(0x5a, 0x68, 0x8a));
            for (int i = 0; i < names.Length; i++)
                if (ModelPictures.Take(names[i], size).Result is { } icon)
                    canvas.DrawBitmap(icon, i % columns * size, i / columns * size, SKSamplingOptions.Default);
        }
        using var file = System.IO.File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Written(path);
    }

    // ---- scenes ----

    static Node Light(Vector3 eye, Vector3 target, float angle, float fogEnd = 46, uint fog = 0x68647c, Vector3? up = null)
    {
        var scene = new Node("scene");
        new Node("sun", scene) { Forward = -Vector3.Normalize(new(.45f, -.35f, -.8f)) }.Add<Sun>(s =>
        {
            s.FogColor = fog;
            s.FogEnd = fogEnd;
            s.FogStart = fogEnd / 2;
        });
        var camera = new Node("camera", scene) { Position = eye, Rotation = Turn.Look(target - eye, up ?? -Vector3.UnitZ) };
        camera.Add<Camera>(c =>
        {
            c.IsMain = true;
            c.FieldOfView = angle;
        });
        return scene;
    }

    /// <summary>A map from above, as a fight in it begins, or from the farthest place that one reaches in some direction.</summary>
    static Node OfMap(Host host, string path, Vector2? toward)
    {
        var root = new Node("scene");
        var map = Bare(Templates.Find(path)!).Copy(root);
        if (toward is not { } way)
        {
            var up = new Vector3(.5f, .866f, 0);
            new Node("camera", root) { Position = new(0, 0, -130), Rotation = Turn.Look(Vector3.UnitZ, up) }.Add<Camera>(c =>
            {
                c.IsMain = true;
                c.Far = 200;
            });
            root.GetBelow<Sun>()!.FogEnd = 1000;
            root.GetBelow<Sun>()!.FogStart = 900;
            return root;
        }
        var place = map.Find("BornPos")!.Position;
        if (way != default)
        {
            host.Step(1 / 30f);
            Ground.WallMask = 1 << GameConstVal.StaticMapLayer | 1 << GameConstVal.StaticMapLayer2;
            Ground.Scan(new(-65), new(65));
            place = (
                from x in Enumerable.Range(-60, 120)
                from y in Enumerable.Range(-60, 120)
                let at = map.ToWorld(new(x, y, 0))
                where Ground.IsWalkable(new(at.X, at.Y))
                orderby x * way.X + y * way.Y descending
                select at
            ).First();
        }
        Bare(Templates.Find("Prefabs/MapData/Camera/MainCamera")!).Copy(new Node("rig", root) { Position = place });
        return root;
    }

    static Node Stand(Node scene, string shape, Vector3 at, float turn = 0, float size = 1, string clips = "", bool fine = false)
    {
        var node = new Node(shape, scene)
        {
            LocalPosition = at,
            LocalAngles = new(0, 0, turn),
            LocalScale = new(size),
        };
        var model = new Node("model", node) { LocalAngles = new(-90, 0, 0) };
        model.Add<Model>(m =>
        {
            m.Shape = shape;
            m.Fine = fine;
        });
        if (clips != "")
            model.Add<Animator>(a => a.Clips = clips);
        return node;
    }

    static Node OfModel(string name)
    {
        var (middle, radius) = Models.Ball(name);
        var scene = Light(new Vector3(radius * 1.2f, -radius * 3.4f, -middle.Y - radius * 1.4f), new(0, 0, -middle.Y), 38, 400, 0x8d93a8);
        new Node("floor", scene) { LocalPosition = new(0, 0, middle.Y > radius * .3f ? 0 : radius - middle.Y) }.Add<Floor>(f =>
        {
            f.Paint = "street";
            f.PixelsPerUnit = 32;
        });
        string clips =
            ClipSet.Find(name) != null ? name
            : Models.Find(name)!.Rig == Hero.Rig ? "hero"
            : Models.Find(name)!.Rig == Rig.TwoLegs ? "dead"
            : "";
        // What is long and thin, like a gun, is seen from its side.
        var size = Models.Box(name).High - Models.Box(name).Low;
        Stand(scene, name, default, clips == "" && size.Z > 1.5f * size.X ? 180 + 100 : 180 + 20, 1, clips, fine: true);
        return scene;
    }

    // Only what the engine draws of it: none of the game's own code runs.
    public static Node Bare(Node template) =>
        Templates.Build(() =>
        {
            var copy = template.Copy();
            foreach (var component in copy.GetAll<Component>(hidden: true))
                if (component.GetType().Assembly != typeof(Node).Assembly)
                    component.Destroy();
            return copy;
        });

    static Node OfTemplate(string path)
    {
        var bare = Bare(Templates.Find(path)!);
        if (bare.Area != null || bare.Get<Canvas>() != null)
        {
            var window = new Node("canvas");
            window.Add<Canvas>();
            bare.Copy(window);
            return window;
        }
        var node = bare.Copy();
        node.Active = true;
        Vector3 low = new(1e9f),
            high = new(-1e9f);
        foreach (var renderer in node.GetAll<Renderer>())
            if (renderer is Model model)
            {
                var (middle, radius) = Models.Ball(model.Shape);
                var reach = new Vector3(radius * MathF.Abs(model.Node.WorldScale.X));
                (low, high) = (Vector3.Min(low, model.Node.ToWorld(middle) - reach), Vector3.Max(high, model.Node.ToWorld(middle) + reach));
            }
            else
                (low, high) = (Vector3.Min(low, renderer.Node.Position - new Vector3(.6f)), Vector3.Max(high, renderer.Node.Position + new Vector3(.6f)));
        if (low.X > high.X)
            (low, high) = (new(-1), new(1));
        var center = (low + high) / 2;
        float size = (high - low).Length() / 2;
        bool isMap = size > 25;
        Node scene;
        if (isMap)
        {
            var start = node.FindDeep("BornPos")?.Position ?? center;
            var up = new Vector3(.5f, .866f, 0);
            scene = Light(start - up * 11 - Vector3.UnitZ * 13.2f, start + up * .4f, 46, up: up);
        }
        else
        {
            scene = Light(center + new Vector3(size * .5f, -size * 2.4f, -size * 2.2f), center, 38, 400, 0x8d93a8);
            new Node("floor", scene) { LocalPosition = new(0, 0, MathF.Max(0, high.Z - size * .3f)) }.Add<Floor>(f => f.Paint = "street");
        }
        node.SetParent(scene);
        return scene;
    }

    static Node OfClips(string set)
    {
        var scene = Light(new(0, -13, -13), new(0, 4.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f =>
        {
            f.Paint = "street";
            f.PixelsPerUnit = 32;
        });
        int row = 0;
        foreach (string clip in ClipSet.Find(set)!.Names.Take(9))
        {
            for (int i = 0; i < 5; i++)
            {
                var figure = Stand(scene, set == "hero" ? "hero" : "walker", new(-3.2f + i * 1.6f, 9.5f - row * 1.75f, 0), 180, 1, set).GetBelow<Animator>()!;
                figure.Speed = 0;
                for (int layer = 0; layer < 2; layer++)
                    figure.Play(clip, layer, i / 4.01f);
            }
            row++;
        }
        return scene;
    }

    static Node OfSurvivors(int columns, IEnumerable<(string Shape, string Clip, float Part)> figures)
    {
        var scene = Light(new Vector3(0, -7, -5) * columns, new(0, 0, -.8f), 17, 400, 0x8d93a8);
        foreach (var (i, (shape, clip, part)) in figures.Index())
        {
            var place = new Vector3(i % columns - (columns - 1) / 2f, (columns * .36f - i / columns) * 2.4f, 0) * new Vector3(1.35f, 1.6f, 0);
            var figure = Stand(scene, shape, place, 205, 1, "survivor").GetBelow<Animator>()!;
            figure.Speed = 0;
            figure.Play(clip, 0, part);
        }
        return scene;
    }

    static Node Skin(string path, Node scene, Vector3 at, float turn)
    {
        var template = Templates.Find(path)!;
        var stand = new Node(path, scene)
        {
            Position = at,
            LocalAngles = new(0, 0, turn),
            LocalScale = template.LocalScale,
        };
        return Bare(template.GetBelow<Animator>(hidden: true)!.Node).Copy(stand);
    }

    /// <summary>Every clip of a monster, from its first moment to its last.</summary>
    static Node OfMonster(string path)
    {
        const int moments = 8;
        float size = Templates.Find(path)!.LocalScale.X;
        var clips = ClipSet
            .Find(Templates.Find(path)!.GetBelow<Animator>(hidden: true)!.Clips)!
            .Names.Where(c => c is not ("born" or "attack" or "atk" or "skill03" or "wait"))
            .ToList();
        var scene = Light(new(0, -13 * size, -11 * size), new(0, 1.5f * size, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene) { LocalScale = new(size) }.Add<Floor>(f => f.Paint = "street");
        for (int row = 0; row < clips.Count; row++)
        for (int i = 0; i < moments; i++)
        {
            var figure = Skin(path, scene, new Vector3(-3.5f + i, 7.6f - row * 1.9f, 0) * size, 180 + 25).Get<Animator>()!;
            figure.Speed = 0;
            figure.Play(clips[row], -1, i / (moments - .99f));
        }
        return scene;
    }

    /// <summary>All monsters side by side as large as they are in a fight.</summary>
    static Node OfCrowd()
    {
        var scene = Light(new(0, -11, -13.2f), new(0, .4f, -.2f), 46);
        for (int i = -1; i < 2; i++)
            new Node("floor", scene) { LocalPosition = new(0, i * 32, 0) }.Add<Floor>(f => f.Paint = "street");
        int at = 0;
        foreach (string path in Templates.Paths.Where(p => p.StartsWith("Prefabs/Monster/", StringComparison.OrdinalIgnoreCase)))
            for (int i = 0; i < 2; i++, at++)
                Skin(path, scene, new(-3.3f + at % 5 * 1.65f, 5.5f - at / 5 * 2, 0), 180 + (i - .5f) * 50);
        return scene;
    }

    static Node OfEffects()
    {
        var scene = Light(new(0, -13, -15), new(0, 1.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f => f.Paint = "street");
        int i = 0;
        foreach (string name in Recipe.Names)
        {
            var node = new Node(name, scene) { Position = new(-3 + i % 4 * 2, 6.5f - i / 4 * 2.6f, -.5f) };
            node.Add<Particles>(p => p.Recipe = name);
            new Node("label", node) { LocalPosition = new(0, -.9f, .4f) }.Add<WorldText>(t =>
            {
                t.Text = name;
                t.Height = .3f;
            });
            i++;
        }
        Stand(scene, "walker", new(3.5f, -5, 0), 180).GetBelow<Model>()!.Alpha = .5f;
        new Node("beam", scene) { Position = new(-3.5f, -6.4f, -.5f) }.Add<Beam>(b =>
        {
            b.Length = 3;
            b.Tint = 0xff4a7a;
        });
        new Node("bolt", scene) { Position = new(.5f, -6.4f, -.5f) }.Add<Beam>(b =>
        {
            b.Length = 3;
            b.Jitter = .6f;
            b.Tint = 0x50b8ff;
        });
        return scene;
    }

    static Node OfFolder(string folder)
    {
        string[] paths = [.. Templates.Paths.Where(path => path.StartsWith(folder, StringComparison.OrdinalIgnoreCase))];
        int columns = Math.Max(3, (int)MathF.Ceiling(MathF.Sqrt(paths.Length / 2f)));
        float far = columns * 2.9f;
        var scene = Light(new(0, -far, -far * 1.1f), new(0, .3f, 0), 46, 400, 0x8d93a8);
        for (int i = -1; i < 2; i++)
            new Node("floor", scene) { LocalPosition = new(0, i * 32, 0) }.Add<Floor>(f => f.Paint = "street");
        for (int i = 0; i < paths.Length; i++)
        {
            var at = new Vector3((i % columns - (columns - 1) / 2f) * 2.2f, columns * 1.9f - i / columns * 2.6f, 0);
            var one = Templates.Find(paths[i])!.Copy(scene);
            one.LocalPosition = at;
            one.Get<EffectNode>()?.Init();
            new Node("label", scene) { LocalPosition = at - new Vector3(0, 1, 0) }.Add<WorldText>(t =>
            {
                t.Text = paths[i][(paths[i].LastIndexOf('/') + 1)..];
                t.Height = .25f;
            });
        }
        return scene;
    }
}
