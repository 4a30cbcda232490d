/*
 * Opens the windows of a running game one after the other and saves a picture of each, once for
 * each language. Run starts a game on a new data folder, gives it five frames and changes to the
 * main scene; then it shows, draws and closes window after window. The exit code is 0 only if
 * Guard counted no faults.
 */
using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Draws the windows of the running game to PNG files: screens FOLDER [name…] [--language en,de] [--size 540x960].</summary>
static class Screens
{
    /// <summary>What a window must be told at its opening.</summary>
    static readonly Dictionary<string, object> arguments = new() { [Wndid.DialogueUI] = "1002", [Wndid.Bubble] = "3018" };

    public static int Run(string[] args)
    {
        var names = new List<string>();
        string[] languages = ["en"];
        int width = 540, height = 960;
        for (int i = 0; i < args.Length; i++)
        {
            if (args[i] == "--language") languages = args[++i].Split(',');
            else if (args[i] == "--size") { var size = args[++i].Split('x'); (width, height) = (int.Parse(size[0]), int.Parse(size[1])); }
            else names.Add(args[i]);
        }
        if (names.Count == 0) { Console.WriteLine("screens FOLDER [name…] [--language en,de] [--size 540x960]"); return 1; }
        string folder = Directory.CreateDirectory(names[0]).FullName;
        names.RemoveAt(0);

        GameContent.Register();
        using var host = new Host(new() { Window = true, Width = width, Height = height, Seed = 1, DataFolder = Directory.CreateTempSubdirectory("vornic").FullName });
        Game.Start();
        for (int i = 0; i < 5; i++) host.Step(1 / 30f);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        var ui = UIManager.Instance;
        foreach (string language in languages)
        {
            SystemMgr.Current.m_MiscMgr.Language = language;
            Events.Language.Send();
            Events.UIFresh.Send();
            foreach (var (id, info) in Wndid.gWndInfo)
            {
                // Passes over windows without a registered template and, if names were given,
                // those whose id contains none of them.
                if (!Templates.Paths.Contains(info.ResPath, StringComparer.OrdinalIgnoreCase) || names.Count > 0 && !names.Exists(n => id.Contains(n, StringComparison.OrdinalIgnoreCase))) continue;
                // A window that is open already is drawn as it stands and left open afterwards.
                bool wasOpen = ui.CheckPanelExit(id);
                if (!wasOpen) ui.Show(id, arguments.GetValueOrDefault(id, 0));
                string file = Path.Combine(folder, $"{id}_{language}.png");
                for (int i = 0; i < 20; i++) host.Draw(1 / 30f);
                Thread.Sleep(1200);   // pictures of models come from the background
                // Frames of zero seconds take in what was made during the sleep without moving the
                // game's time on; only the third is saved.
                for (int i = 0; i < 3; i++) host.Draw(0, i == 2 ? file : null);
                if (!wasOpen) ui.CloseUI(id);
                Console.WriteLine(file);
            }
        }
        return Guard.Faults == 0 ? 0 : 1;
    }
}
