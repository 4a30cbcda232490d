/*
 * Renders window templates to PNG files in a given folder. Run parses the arguments, starts a host
 * and waits for the tables. It then copies each matching template under a fresh canvas, lets Fill
 * put sample content into it, draws it, and destroys the canvas before the next one. The tables
 * must be complete before Fill, which reads tip texts from them.
 */
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>
/// Draws window templates to PNG files, before there is a game to open them: windows FOLDER [name…] [--language de] [--size 540x960].
/// Lists show three copies of their cell, and a text that the game fills shows its own name.
/// </summary>
static class Windows
{
    public static int Run(string[] args)
    {
        var names = new List<string>();
        string language = "en";
        int width = 540, height = 960;
        for (int i = 0; i < args.Length; i++)
        {
            // An option consumes the argument after it, so "--size 300x600" gives width 300 and
            // height 600. Other arguments are collected in order, and the first becomes the
            // folder.
            if (args[i] == "--language") language = args[++i];
            else if (args[i] == "--size") { var size = args[++i].Split('x'); (width, height) = (int.Parse(size[0]), int.Parse(size[1])); }
            else names.Add(args[i]);
        }
        if (names.Count == 0) { Console.WriteLine("windows FOLDER [name…] [--language de] [--size 540x960]"); return 1; }
        string folder = names[0];
        names.RemoveAt(0);

        GameContent.Register();
        using var host = new Host(new() { Window = true, Width = width, Height = height, Seed = 1, DataFolder = Path.Combine(Path.GetTempPath(), "vornic-gallery") });
        var tables = TemplateHelper.Init();
        while (!tables.IsCompleted) host.Step(0);
        General.eventMgr = new();
        new Node("Sounds").Add<AudioManager>();
        foreach (string path in Templates.Paths.Where(p => p.Contains("/UI/", StringComparison.OrdinalIgnoreCase) || p.StartsWith("Prefabs/Sample/")))
        {
            // Without names each template passes; otherwise one name found anywhere in the path,
            // in upper or lower case, is enough.
            if (names.Count > 0 && !names.Exists(n => path.Contains(n, StringComparison.OrdinalIgnoreCase))) continue;
            var root = new Node("Canvas");
            root.Add<Area>();
            root.Add<Canvas>().Order = 30;
            var window = Templates.Find(path)!.Copy(root);
            if (window.Get<BaseUi>() is { } itself) itself.Enabled = false;
            if (window.Area == null) { root.Destroy(); host.Step(0); continue; }
            Fill(window, language);
            string file = Path.Combine(folder, $"{path[(path.LastIndexOf('/') + 1)..]}_{language}.png");
            // Twelve frames of 1/30 s make 0.4 s, and only the last gets the file name, so the
            // picture shows the window after the earlier frames have run.
            for (int i = 0; i < 12; i++) host.Draw(1 / 30f, i == 11 ? file : null);
            root.Destroy();
            host.Step(0);
            Console.WriteLine(file);
        }
        return Guard.Faults == 0 ? 0 : 1;
    }

    static void Fill(Node window, string language)
    {
        // This comes before the loop over the texts, so that the texts in the copied cells are
        // filled too.
        foreach (var cell in window.GetAll<View>(hidden: true))
            if (!cell.Node.Active && cell.Node.Parent?.Get<Layout>() != null)
                for (int i = 0; i < 3; i++) cell.Node.Copy(cell.Node.Parent).Active = true;
        foreach (var text in window.GetAll<Text>(hidden: true))
        {
            text.Font = AssetHelper.GetFont(language);
            // English stands in the column "txtcontent", while other languages have a column named
            // by their code.
            if (text.Get<LanguageTip>() is { } tip && TemplateHelper.TipsData.Get(tip.TipId) is { } row) text.Content = (string)row.GetType().GetProperty(language == "en" ? "txtcontent" : language)!.GetValue(row)!;
            else if (text.Content is "" or "txt") text.Content = text.Node.Name;
        }
    }
}
