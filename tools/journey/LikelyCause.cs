/*
 * Turns the absence of a component or window into a hint on where to look. Of narrows the case
 * down by templates: none holds the component, a loaded one does, or only unloaded ones do.
 * OfWindow starts from the window's id instead. Both build a regular expression and let Places
 * search the tables and the game's code for it.
 */
using System.Text.RegularExpressions;

namespace Vornic.Tools;

/// <summary>Explains why a component type or window never appeared: which template contains it, and which code or table would load it.</summary>
/// <param name="loaded">The paths of the templates that were loaded.</param>
sealed class LikelyCause(HashSet<string> loaded)
{
    const int MostPlaces = 3;

    readonly string root = Path.GetFullPath(Path.Combine(SourceTables.Folder, "..", ".."));

    public string Of(Type component)
    {
        // Inactive nodes and derived types count too, so a component that is merely switched off
        // in its template is still found.
        var holders = Templates.Paths.Where(path => Templates.Find(path)!.GetAll<Component>(includeInactive: true).Exists(component.IsInstanceOfType)).ToList();
        if (holders.Count == 0)
            return $"no template holds it; it is added in {Places($@"Add<{component.Name}>|new {component.Name}\(")}";
        if (holders.Find(loaded.Contains) is { } shown)
            return $"{shown} was loaded, but it never woke there";
        // Only the first holder is reported. The search uses the part after the last slash, so
        // "a/b/Shop" is sought as "Shop"; a path without a slash is used whole, since -1 + 1 is 0.
        return $"nothing loaded {holders[0]}; that is named in {Places(Regex.Escape(holders[0][(holders[0].LastIndexOf('/') + 1)..]) + @"\b")}";
    }

    public string OfWindow(string id)
    {
        // The code refers to windows by constant, so the id is first traced back to its field's
        // name. An id that no public field of Wndid holds makes First throw.
        string constant = typeof(Wndid).GetFields().First(field => field.GetValue(null) as string == id).Name;
        return $"it is opened in {Places($@"Show\(Wndid\.{constant}\b|Opens\(.*Wndid\.{constant}\b")}; "
            + $"if that is a button of the main page, the player taps it once {nameof(MenuRound)}.{nameof(MenuRound.LookAround)} lists it";
    }

    string Places(string pattern)
    {
        // The query is lazy: once MostPlaces matches are found, no further files are read. Tables
        // come before code, and files are sorted within each, so the same places are named each
        // time. Lines count from 1.
        var text = new Regex(pattern);
        var places =
            from folder in (string[])["content/tables", "game"]
            from file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.*", SearchOption.AllDirectories).Order()
            where Path.GetExtension(file) is ".cs" or ".csv" && !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
            from line in File.ReadLines(file).Index()
            where text.IsMatch(line.Item)
            select $"{Path.GetRelativePath(root, file)}:{line.Index + 1}";
        return string.Join(", ", places.Take(MostPlaces).DefaultIfEmpty("no place by its name"));
    }
}
