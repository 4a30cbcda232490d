/*
 * Draws game content to PNG files in a folder, chosen by the names on the command line. Run first
 * looks whether a name belongs to a window and, if so, leaves the whole request to Screens.Run.
 * Otherwise it opens one host and goes through the kinds of pictures in a fixed order; Show
 * builds, draws and destroys a scene before the next one is built. The kinds note the names they
 * recognise in one shared set, and what is left over at the end is reported. Stages are played by
 * Play on the same host.
 */
using SkiaSharp;

namespace Vornic.Tools;

/// <summary>Draws models, clips, effects, templates and windows to PNG files.</summary>
static partial class Gallery
{
    /// <summary>
    /// The first view has no direction and no suffix, so a map gives six files, such as
    /// map_100001.png and map_100001_far.png.
    /// </summary>
    static readonly (Vector2? Toward, string Name)[] mapViews =
    [
        (null, ""),
        (Vector2.Zero, "_start"),
        (new(0, 1), "_far"),
        (new(0, -1), "_near"),
        (new(-1, 0), "_left"),
        (new(1, 0), "_right"),
    ];

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        var names = CommandLine.Words("names", "Parts of names, or crowd, survivors, icons, effects, map_100001, stage:100001, in:Prefabs/Effect/prop.");
        var language = new Option<string>("--language") { DefaultValueFactory = _ => "en" };
        language.AcceptOnlyLanguages();
        var size = CommandLine.Size(540, 960);
        var command = new Command("gallery", "Draws models, clips, effects, templates, maps and windows.") { folder, names, language, size };
        command.SetAction(said => Run(said.GetRequiredValue(folder), [.. said.GetRequiredValue(names)], said.GetRequiredValue(language), said.GetValue(size)));
        return command;
    }

    static int Run(string folder, List<string> names, string language, (int Width, int Height) size)
    {
        var (width, height) = size;
        // One name that is part of a window's id sends all names to Screens.Run, which refuses the
        // request if another name fits no window. So windows and other pictures need separate
        // calls.
        if (names.Exists(n => Wndid.gWndInfo.Keys.Any(id => id.Contains(n, StringComparison.OrdinalIgnoreCase))))
            return Screens.Run(folder, names, language.Split(','), [], size);

        using var host = PictureHost.Open(width, height);
        HashSet<string> known = [];
        // Fits stands first so that matching names are noted even when the result is clear. With
        // no names it finds nothing, and the count then lets everything through.
        bool Wanted(string name) => Fits(n => name.Contains(n, StringComparison.OrdinalIgnoreCase)) || names.Count == 0;
        // Besides answering, this marks all names that match as known. Without that they would be
        // reported as unknown at the end, although their pictures were drawn.
        bool Fits(Predicate<string> asked)
        {
            var some = names.FindAll(asked);
            known.UnionWith(some);
            return some.Count > 0;
        }
        string File(string name) => Path.Combine(folder, name.Replace('/', '_').Replace(' ', '_') + ".png");

        foreach (string name in Models.Names.Where(name => Wanted("model_" + name)))
            Show(host, () => OfModel(name), File("model_" + name));
        foreach (string name in (string[])["hero", "dead"])
            if (Wanted("clips_" + name))
                Show(host, () => OfClips(name), File("clips_" + name));
        foreach (string path in Templates.Paths.Where(p => p.StartsWith("Prefabs/Monster/", StringComparison.OrdinalIgnoreCase)))
            if (Wanted("monster_" + Path.GetFileName(path)))
                Show(host, () => OfMonster(path), File("monster_" + Path.GetFileName(path)));
        if (Wanted("survivors"))
        {
            string[] people = [.. Models.Names.Where(name => name.StartsWith("Npc_"))];
            Show(host, () => OfSurvivors(6, people.Select(name => (name, "idle", 0f))), File("survivors"));
            // Each clip goes to the person with the same index, three times, so there must be at
            // least as many Npc_ models as survivor clips, or the index runs out of range.
            var moments = ClipSet.Find("survivor")!.ClipNames.SelectMany((clip, i) => ((float[])[.15f, .45f, .68f]).Select(part => (people[i], clip, part)));
            Show(host, () => OfSurvivors(9, moments), File("survivors_clips"));
        }
        if (Wanted("crowd"))
            Show(host, OfCrowd, File("crowd"), 12);
        if (Wanted("icons"))
            Icons(Models.Names.ToArray(), File("icons"));
        if (Wanted("effects"))
            foreach (int moment in (int[])[2, 8, 16])
                Show(host, OfEffects, File($"effects_{moment:00}"), moment);
        // All templates in a folder side by side, at several times: "in:Prefabs/Effect/prop".
        foreach (string name in names)
            if (name.StartsWith("in:") && Templates.Paths.Any(path => path.StartsWith(name[3..], StringComparison.OrdinalIgnoreCase)) && known.Add(name))
                foreach (int moment in (int[])[3, 10, 24])
                    Show(host, () => OfFolder(name[3..]), File($"{name[3..]}_{moment:00}"), moment);
        // Fits is asked directly, without the exception for an empty list, so a run with no names
        // leaves these out. A name must be the start of a path here, not just a part of it.
        foreach (string path in Templates.Paths)
            if (Fits(n => path.StartsWith(n, StringComparison.OrdinalIgnoreCase)))
                Show(host, () => OfTemplate(path), File(path), 8);
        if (Wanted("darkness"))
            Show(host, () => OfDarkness(host, width, height), File("darkness"));
        foreach (string map in Templates.Paths.Where(path => IsMap(path) && Wanted("map_" + Path.GetFileName(path))))
        foreach (var (toward, name) in mapViews)
            Show(host, () => OfMap(host, map, toward), File("map_" + Path.GetFileName(map) + name));
        // A stage while it is played, with a picture every three seconds: "stage:100001". These come last, since the game then stays open.
        var stages = new Data.Tables(TemplateHelper.Folder).Get<Data.Pass>();
        // Adding to the known names comes last in the condition: a stage that doesn't exist stays
        // unknown and is reported, and one given twice is played once.
        foreach (string name in names)
            if (name.StartsWith("stage:") && int.TryParse(name[6..], out int stage) && stages.Get(stage) != null && known.Add(name))
                Play(host, stage, language, File);
        if (names.FindAll(name => !known.Contains(name)) is not { Count: > 0 } unknown)
            return 0;
        Console.WriteLine($"Nothing is called {string.Join(" or ", unknown)}.");
        return 1;
    }

    /// <summary>
    /// Only digits may follow the folder: Prefabs/MapData/100001 is a map,
    /// Prefabs/MapData/100001/tree is not.
    /// </summary>
    static bool IsMap(string path) => System.Text.RegularExpressions.Regex.IsMatch(path, @"^Prefabs/MapData/\d+$");

    /// <summary>
    /// The scene comes as a function, so that it is built only after the previous one is destroyed.
    /// Only the last frame gets the path: with 8 frames, those with index 0 to 6 just advance the
    /// scene by 1/30 s each, and index 7 is saved.
    /// </summary>
    static void Show(Host host, Func<Node> build, string path, int frames = 3)
    {
        var scene = build();
        Models.Prepare(scene).Wait();
        for (int i = 0; i < frames; i++)
            host.StepAndDraw(1 / 30f, i == frames - 1 ? path : null);
        scene.Destroy();
        host.Step(0);
        Console.WriteLine(path);
    }

    static void Play(Host host, int stage, string language, Func<string, string> file)
    {
        // The game is started for the first stage only. Later stages find it alive and reuse it,
        // with the language already set.
        if (!General.gameRoot.IsAlive())
        {
            Game.Start();
            for (int i = 0; i < 5; i++)
                host.Step(1 / 30f);
            General.mg.gSystemMgr.AfterInit();
            UIManager.Instance.CloseUI(Wndid.LogoPanel);
            General.mg.gSystemMgr.m_MiscMgr.Language = language;
            Events.Language.Send();
        }
        Outfit.Give(Career.PlaceOf(stage));
        var clock = System.Diagnostics.Stopwatch.StartNew();
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        // The wait for the models is part of the time printed below.
        Models.Prepare(General.gameRoot).Wait();
        Console.WriteLine($"stage {stage} opened in {clock.Elapsed.TotalSeconds:0.00} s");
        host.StepAndDraw(1 / 30f);
        var (steering, taps) = (new PilotSteering(dodges: true), new PilotTaps(revives: true));
        // At most 1200 steps of 1/30 s are played, which is 40 s. The scene is read afresh for
        // each frame, because the loop must stop when the fight has ended or another scene has
        // taken its place.
        for (int frame = 1; frame <= 1200 && General.mg.CurScene is FightScene { Ended: false } scene; frame++)
        {
            steering.Steer(scene);
            taps.Tap();
            // Frame 270 gives stage_100001_09.png. A frame with a picture advances the game by the
            // same 1/30 s as the others, so pictures don't change its pace.
            if (frame % 90 != 0)
            {
                host.Step(1 / 30f);
                continue;
            }
            Models.Prepare(General.gameRoot).Wait();
            host.StepAndDraw(1 / 30f, file($"stage_{stage}_{frame / 30:00}"));
            Console.WriteLine($"stage {stage} after {frame / 30} s: {Host.DrawCallCount} draw calls");
        }
    }

    static void Icons(string[] names, string path)
    {
        const int size = 128,
            columns = 8;
        // The number of rows is rounded up: 17 names need (17 + 7) / 8 = 3 rows.
        using var sheet = new SKBitmap(size * columns, size * ((names.Length + columns - 1) / columns));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear(new(0x5a, 0x68, 0x8a));
            // Index 9 lands in column 1 of row 1, at (128, 128). A model without a picture leaves
            // its place empty, so the others keep theirs.
            for (int i = 0; i < names.Length; i++)
                if (ModelPictures.Render(names[i], size).Result is { } icon)
                    canvas.DrawBitmap(icon, i % columns * size, i / columns * size, SKSamplingOptions.Default);
        }
        using var file = System.IO.File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Console.WriteLine(path);
    }
}
