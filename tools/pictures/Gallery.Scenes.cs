/*
 * Builds a scene of nodes for each kind of picture and returns its root for drawing. Most builders
 * start with Light, which makes the sun and the camera, then add a floor and figures through Stand
 * or Skin. Figures are frozen at speed 0 and posed at a part of a clip, so a row of them shows its
 * course. Templates of the game mostly pass through Bare, which leaves only engine components.
 * Negative Z is up throughout, so heights above the ground are negative.
 */
using Vornic.Content;

namespace Vornic.Tools;

// Builds the scene for each kind of picture.
static partial class Gallery
{
    /// <summary>
    /// The fog starts at half its end. Close scenes with large models pass 400, which keeps it far
    /// behind them; maps and crowds keep the default of 46.
    /// </summary>
    static Node Light(Vector3 eye, Vector3 target, float angle, float fogEnd = 46, uint fog = 0x68647c, Vector3? up = null)
    {
        var scene = new Node("scene");
        new Node("sun", scene) { Forward = -Vector3.Normalize(new(.45f, -.35f, -.8f)) }.Add<Sun>(s =>
        {
            s.FogColor = fog;
            s.FogEnd = fogEnd;
            s.FogStart = fogEnd / 2;
        });
        // A look straight along Z needs an up vector of its own, since the default lies on the
        // same line.
        var camera = new Node("camera", scene) { Position = eye, Rotation = Rotations.LookAlong(target - eye, up ?? -Vector3.UnitZ) };
        camera.Add<Camera>(c =>
        {
            c.IsMain = true;
            c.FieldOfView = angle;
        });
        return scene;
    }

    /// <summary>A map from above: as at the start of a fight, or from the farthest point that can be reached in one direction.</summary>
    static Node OfMap(Host host, string path, Vector2? toward)
    {
        // The direction chooses among three views: null shows the whole map from above, zero the
        // place where the hero starts, and any other vector the farthest walkable point that way.
        var root = new Node("scene");
        var map = Bare(Templates.Find(path)!).Copy(root);
        if (toward is not { } way)
        {
            var up = new Vector3(.5f, .866f, 0);
            new Node("camera", root) { Position = new(0, 0, -130), Rotation = Rotations.LookAlong(Vector3.UnitZ, up) }.Add<Camera>(c =>
            {
                // The camera hangs 130 above the map, so the far limit has to exceed that, and the
                // fog is moved back to 900 and beyond or it would cover the ground.
                c.IsMain = true;
                c.Far = 200;
            });
            root.GetBelow<Sun>()!.FogEnd = 1000;
            root.GetBelow<Sun>()!.FogStart = 900;
            return root;
        }
        // The map must have this node, both as the start and as the value that the search below
        // replaces.
        var place = map.Find("BornPos")!.Position;
        if (way != default)
        {
            host.Step(1 / 30f);
            NavGrid.WallMask = 1 << GameConstVal.StaticMapLayer | 1 << GameConstVal.StaticMapLayer2;
            // The grid reaches 5 units beyond the points searched, which run from -60 to 59 on
            // both axes.
            NavGrid.Scan(new(-65), new(65));
            // Sorts the walkable points by how far they lie along the direction, measured in the
            // map's own coordinates: for (1, 0) the largest x wins. A map without a walkable point
            // makes First throw.
            place = (
                from x in Enumerable.Range(-60, 120)
                from y in Enumerable.Range(-60, 120)
                let at = map.ToWorld(new(x, y, 0))
                where NavGrid.IsWalkable(new(at.X, at.Y))
                orderby x * way.X + y * way.Y descending
                select at
            ).First();
        }
        Bare(Templates.Find("Prefabs/MapData/Camera/MainCamera")!).Copy(new Node("rig", root) { Position = place });
        return root;
    }

    static Node OfDarkness(Host host, int width, int height)
    {
        var scene = OfMap(host, "Prefabs/MapData/100001", Vector2.Zero);
        var darkness = scene.GetBelow<Camera>()!.Node.Add<Darkness>();
        // Given in pixels as x, y and radius. The radius is a share of the width alone: at 540 by
        // 960 the first hole is at (270, 441.6) with 194.4.
        darkness.Holes.Add(new(width * .5f, height * .46f, width * .36f));
        darkness.Holes.Add(new(width * .8f, height * .8f, width * .2f));
        return scene;
    }

    /// <summary>
    /// The outer node carries place, turn and size; the inner one, named "model", tips the shape by
    /// -90 degrees so that its Y axis points up, to negative Z. Callers rely on that name or search
    /// below the outer node. Without clips there is no animator.
    /// </summary>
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
            m.ModelName = shape;
            m.AlwaysDetailed = fine;
        });
        if (clips != "")
            model.Add<Animator>(a => a.ClipSetName = clips);
        return node;
    }

    static Node OfModel(string name)
    {
        var (middle, radius) = Models.BoundingSphere(name);
        // Every distance is a multiple of the radius, so small and large models fill the picture
        // alike. The height is -middle.Y because the model's Y becomes negative Z.
        var scene = Light(new Vector3(radius * 1.65f, -radius * 4.7f, -middle.Y - radius * 1.9f), new(0, 0, -middle.Y), 38, 400, 0x8d93a8);
        // A model whose middle is clearly above its zero point stands on the ground. One built
        // around its zero point would sink in, so the floor is lowered: with radius 1 and middle 0
        // it lies 1 below.
        new Node("floor", scene) { LocalPosition = new(0, 0, middle.Y > radius * .3f ? 0 : radius - middle.Y) }.Add<Floor>(f =>
        {
            f.PainterName = "street";
            f.PixelsPerUnit = 32;
        });
        // A clip set of the model's own name goes first, then one that fits its rig. Other models
        // stay without animation.
        string clips =
            ClipSet.Find(name) != null ? name
            : Models.Find(name)!.Rig == Hero.Rig ? "hero"
            : Models.Find(name)!.Rig == Rig.TwoLegs ? "dead"
            : "";
        // A long and thin model, like a gun, is shown from its side.
        var size = Models.BoundingBox(name).High - Models.BoundingBox(name).Low;
        var stand = Stand(scene, name, default, clips == "" && size.Z > 1.5f * size.X ? 180 + 100 : 180 + 20, 1, clips, fine: true);
        // Moves the middle of the model over the origin, where the camera looks. Z is left out, so
        // its height above the floor stays.
        stand.Position -= stand.Find("model")!.ToWorld(middle) with { Z = 0 };
        return scene;
    }

    // A copy with only the engine's components, so that no code of the game runs.
    public static Node Bare(Node template) =>
        Templates.Build(() =>
        {
            var copy = template.Copy();
            // Inactive nodes are searched too, because callers may activate them later. What
            // counts as the engine is the assembly that defines Node.
            foreach (var component in copy.GetAll<Component>(includeInactive: true))
                if (component.GetType().Assembly != typeof(Node).Assembly)
                    component.Destroy();
            return copy;
        });

    static Node OfTemplate(string path)
    {
        var bare = Bare(Templates.Find(path)!);
        // Windows need a canvas above them to be drawn, so they are copied into one and get
        // neither light nor floor.
        if (bare.Area != null || bare.Get<Canvas>() != null)
        {
            var window = new Node("canvas");
            window.Add<Canvas>();
            bare.Copy(window);
            return window;
        }
        var node = bare.Copy();
        // Set so that a template kept inactive is measured and drawn as well.
        node.Active = true;
        // The box starts inside out, so the first renderer sets both corners. If it is still so
        // after the loop, nothing was found and a cube from -1 to 1 is used.
        Vector3 low = new(1e9f),
            high = new(-1e9f);
        foreach (var renderer in node.GetAll<Renderer>())
            if (renderer is Model model)
            {
                var (middle, radius) = Models.BoundingSphere(model.ModelName);
                // The absolute value is needed because a mirrored node has a negative scale.
                // Renderers other than models count as .6 in each direction.
                var reach = new Vector3(radius * MathF.Abs(model.Node.WorldScale.X));
                (low, high) = (Vector3.Min(low, model.Node.ToWorld(middle) - reach), Vector3.Max(high, model.Node.ToWorld(middle) + reach));
            }
            else
                (low, high) = (Vector3.Min(low, renderer.Node.Position - new Vector3(.6f)), Vector3.Max(high, renderer.Node.Position + new Vector3(.6f)));
        if (low.X > high.X)
            (low, high) = (new(-1), new(1));
        var center = (low + high) / 2;
        float size = (high - low).Length() / 2;
        // Half the diagonal above 25 units means a map. It is seen from its start as in a fight,
        // while anything smaller is framed whole by its size.
        bool isMap = size > 25;
        Node scene;
        if (isMap)
        {
            var start = node.FindDescendant("BornPos")?.Position ?? center;
            var up = new Vector3(.5f, .866f, 0);
            scene = Light(start - up * 11 - Vector3.UnitZ * 13.2f, start + up * .4f, 46, up: up);
        }
        else
        {
            scene = Light(center + new Vector3(size * .5f, -size * 2.4f, -size * 2.2f), center, 38, 400, 0x8d93a8);
            // The largest Z is the lowest point. The floor is put a little above it, but not above
            // ground level: with high.Z = 1 and size 2 it lies at .4.
            new Node("floor", scene) { LocalPosition = new(0, 0, MathF.Max(0, high.Z - size * .3f)) }.Add<Floor>(f => f.PainterName = "street");
        }
        node.SetParent(scene);
        return scene;
    }

    static Node OfClips(string set)
    {
        var scene = Light(new(0, -13, -13), new(0, 4.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f =>
        {
            f.PainterName = "street";
            f.PixelsPerUnit = 32;
        });
        int row = 0;
        // More than nine rows would leave the picture, so further clips are not shown.
        foreach (string clip in ClipSet.Find(set)!.ClipNames.Take(9))
        {
            for (int i = 0; i < 5; i++)
            {
                var figure = Stand(scene, set == "hero" ? "hero" : "walker", new(-3.2f + i * 1.6f, 9.5f - row * 1.75f, 0), 180, 1, set).GetBelow<Animator>()!;
                figure.Speed = 0;
                // Plays the clip on both layers, at parts of 0, .25, .5, .75 and .998. Dividing by
                // 4.01 keeps the last just short of the clip's end.
                for (int layer = 0; layer < 2; layer++)
                    figure.Play(clip, layer, i / 4.01f);
            }
            row++;
        }
        return scene;
    }

    static Node OfSurvivors(int columns, IEnumerable<(string Shape, string Clip, float Part)> figures)
    {
        // The camera moves back in proportion to the columns, so the grid keeps its share of the
        // picture.
        var scene = Light(new Vector3(0, -7, -5) * columns, new(0, 0, -.8f), 17, 400, 0x8d93a8);
        foreach (var (i, (shape, clip, part)) in figures.Index())
        {
            // The integer division gives the row. With four columns, figure 5 gets column 1 and
            // row 1, and stands at about (-.68, 1.69).
            var place = new Vector3(i % columns - (columns - 1) / 2f, (columns * .36f - i / columns) * 2.4f, 0) * new Vector3(1.35f, 1.6f, 0);
            var figure = Stand(scene, shape, place, 205, 1, "survivor").GetBelow<Animator>()!;
            figure.Speed = 0;
            figure.Play(clip, 0, part);
        }
        return scene;
    }

    /// <summary>
    /// Copies only the part with the animator. The new outer node stands in for the template's root
    /// and must repeat its scale, or the monster would have the wrong size. The returned node is
    /// the one that holds the animator.
    /// </summary>
    static Node Skin(string path, Node scene, Vector3 at, float turn)
    {
        var template = Templates.Find(path)!;
        var stand = new Node(path, scene)
        {
            Position = at,
            LocalAngles = new(0, 0, turn),
            LocalScale = template.LocalScale,
        };
        return Bare(template.GetBelow<Animator>(includeInactive: true)!.Node).Copy(stand);
    }

    /// <summary>Every clip of a monster, from start to end.</summary>
    static Node OfMonster(string path)
    {
        const int moments = 8;
        // Camera, floor and spacing are all multiplied by this scale, so monsters of different
        // size come out equally large.
        float size = Templates.Find(path)!.LocalScale.X;
        var clips = ClipSet
            .Find(Templates.Find(path)!.GetBelow<Animator>(includeInactive: true)!.ClipSetName)!
            .ClipNames.Where(c => c is not ("born" or "attack" or "atk" or "skill03" or "wait"))
            .ToList();
        var scene = Light(new(0, -13 * size, -11 * size), new(0, 1.5f * size, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene) { LocalScale = new(size) }.Add<Floor>(f => f.PainterName = "street");
        for (int row = 0; row < clips.Count; row++)
        for (int i = 0; i < moments; i++)
        {
            var figure = Skin(path, scene, new Vector3(-3.5f + i, 7.6f - row * 1.9f, 0) * size, 180 + 25).Get<Animator>()!;
            figure.Speed = 0;
            // Dividing by 7.01 places the eighth figure at .9986, just before the end of the clip.
            figure.Play(clips[row], -1, i / (moments - .99f));
        }
        return scene;
    }

    /// <summary>All monsters side by side, at their size in a fight.</summary>
    static Node OfCrowd()
    {
        var scene = Light(new(0, -11, -13.2f), new(0, .4f, -.2f), 46);
        // Three floors, 32 units apart, cover the depth that the camera sees.
        for (int i = -1; i < 2; i++)
            new Node("floor", scene) { LocalPosition = new(0, i * 32, 0) }.Add<Floor>(f => f.PainterName = "street");
        int at = 0;
        // Each monster appears twice, turned to 155 and 205 degrees. The counter runs on over all
        // figures in rows of five, so a pair may be split between two rows.
        foreach (string path in Templates.Paths.Where(p => p.StartsWith("Prefabs/Monster/", StringComparison.OrdinalIgnoreCase)))
            for (int i = 0; i < 2; i++, at++)
                Skin(path, scene, new(-3.3f + at % 5 * 1.65f, 5.5f - at / 5 * 2, 0), 180 + (i - .5f) * 50);
        return scene;
    }

    static Node OfEffects()
    {
        var scene = Light(new(0, -13, -15), new(0, 1.2f, 0), 46, 400, 0x8d93a8);
        new Node("floor", scene).Add<Floor>(f => f.PainterName = "street");
        int i = 0;
        foreach (string name in ParticleEffect.Names)
        {
            // Four effects to a row, raised half a unit above the floor; each label hangs below
            // its effect and nearer to the ground.
            var node = new Node(name, scene) { Position = new(-3 + i % 4 * 2, 6.5f - i / 4 * 2.6f, -.5f) };
            node.Add<Particles>(p => p.EffectName = name);
            new Node("label", node) { LocalPosition = new(0, -.9f, .4f) }.Add<WorldText>(t =>
            {
                t.Text = name;
                t.Height = .3f;
            });
            i++;
        }
        // Besides the particles, the scene shows a half transparent figure, a straight beam and a
        // jagged one, for comparison in one picture.
        Stand(scene, "walker", new(3.5f, -5, 0), 180).GetBelow<Model>()!.Alpha = .5f;
        new Node("beam", scene) { Position = new(-3.5f, -6.4f, -.5f) }.Add<Beam>(b =>
        {
            b.Length = 3;
            b.Tint = 0xff4a7a;
        });
        new Node("bolt", scene) { Position = new(.5f, -6.4f, -.5f) }.Add<Beam>(b =>
        {
            b.Length = 3;
            b.Jaggedness = .6f;
            b.Tint = 0x50b8ff;
        });
        return scene;
    }

    static Node OfFolder(string folder)
    {
        string[] paths = [.. Templates.Paths.Where(path => path.StartsWith(folder, StringComparison.OrdinalIgnoreCase))];
        // Makes about twice as many rows as columns: 50 templates give 5 columns and 10 rows. At
        // least three columns are kept, so a folder with few or no templates still gets a sensible
        // camera distance.
        int columns = Math.Max(3, (int)MathF.Ceiling(MathF.Sqrt(paths.Length / 2f)));
        float far = columns * 2.9f;
        var scene = Light(new(0, -far, -far * 1.1f), new(0, .3f, 0), 46, 400, 0x8d93a8);
        for (int i = -1; i < 2; i++)
            new Node("floor", scene) { LocalPosition = new(0, i * 32, 0) }.Add<Floor>(f => f.PainterName = "street");
        for (int i = 0; i < paths.Length; i++)
        {
            var at = new Vector3((i % columns - (columns - 1) / 2f) * 2.2f, columns * 1.9f - i / columns * 2.6f, 0);
            // Copied whole and not through Bare, because the game's own EffectNode has to be there
            // for Init.
            var one = Templates.Find(paths[i])!.Copy(scene);
            one.LocalPosition = at;
            one.Get<EffectNode>()?.Init();
            new Node("label", scene) { LocalPosition = at - new Vector3(0, 1, 0) }.Add<WorldText>(t =>
            {
                // Keeps what follows the last slash; a path without one is shown in full, as the
                // index -1 becomes 0.
                t.Text = paths[i][(paths[i].LastIndexOf('/') + 1)..];
                t.Height = .25f;
            });
        }
        return scene;
    }
}
