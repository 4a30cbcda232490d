namespace Vornic.DataMgr;

/// <summary>
/// Writes the records that changed in a frame at its end, away from the main thread. They are written together:
/// whenever the game is cut off, either all of them are as they were or all as they should be.
/// </summary>
public sealed class Saves : Component
{
    const string Folder = "gamedata/",
        Journal = "together";

    static readonly Dictionary<string, Func<string>> records = [];
    static readonly HashSet<string> changed = [];

    // Ends with the files that couldn't be written. They are tried again with the next change.
    static Task<string[]> writing = Task.FromResult<string[]>([]);
    static Node? keeper;
    static bool isClosing;

    /// <summary>Forgets an earlier run and finishes what it was cut off from writing.</summary>
    public static void Begin()
    {
        writing.Wait();
        writing = Task.FromResult<string[]>([]);
        records.Clear();
        changed.Clear();
        isClosing = false;
        if (Read<Dictionary<string, string>>(Journal) is { } texts)
            Write(texts);
        if (keeper.IsAlive())
            return;
        keeper = new("Saves");
        Scenes.Keep(keeper);
        keeper.Add<Saves>();
    }

    /// <summary>From the file, or from its last good copy when it is damaged. Null when there is neither.</summary>
    public static T? Read<T>(string file)
        where T : class, new()
    {
        if (changed.Contains(file))
            Flush();
        else
            writing.Wait();
        T? record = null;
        Files.Read(
            Folder + file,
            text =>
            {
                if (SaveText.Unpack(file, text) is not { } json || !Json.TryRead(json, out T read))
                    return false;
                record = read;
                return true;
            }
        );
        return record;
    }

    /// <summary>The record has changed; <paramref name="json"/> is asked for it when it is written.</summary>
    public static void Mark(string file, Func<string> json)
    {
        records[file] = json;
        changed.Add(file);
        if (isClosing)
            Flush();
    }

    public static void Delete(string file)
    {
        Flush();
        Files.Delete(Folder + Journal); // still there only if the disk refused a file
        Files.Delete(Folder + file);
    }

    /// <summary>Writes all that has changed before it returns.</summary>
    public static void Flush()
    {
        writing.Wait();
        if (changed.Count + writing.Result.Length > 0)
            writing = Task.FromResult(Write(Take()));
    }

    protected override void OnLateUpdate()
    {
        if (changed.Count == 0 || !writing.IsCompleted)
            return;
        var texts = Take();
        writing = Task.Run(() => Write(texts));
    }

    protected override void OnFocus(bool gained)
    {
        if (!gained)
            Flush();
    }

    // Others may still save on their way out.
    protected override void OnDestroy()
    {
        isClosing = true;
        Flush();
    }

    static Dictionary<string, string> Take()
    {
        changed.UnionWith(writing.Result);
        var texts = changed.ToDictionary(file => file, file => records[file]());
        changed.Clear();
        return texts;
    }

    static string[] Write(Dictionary<string, string> texts)
    {
        // A journal that an earlier failure left behind would bring back its old texts.
        bool together = texts.Count > 1 || Files.Exists(Folder + Journal);
        if (together && !Write(Journal, Json.Write(texts)))
            return [.. texts.Keys];
        string[] failed = [.. texts.Where(text => !Write(text.Key, text.Value)).Select(text => text.Key)];
        if (together && failed.Length == 0)
            Files.Delete(Folder + Journal);
        return failed;
    }

    static bool Write(string file, string json) => Files.Write(Folder + file, SaveText.Pack(file, json));
}
