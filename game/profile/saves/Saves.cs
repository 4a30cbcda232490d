namespace Vornic.DataMgr;

/// <summary>
/// Writes the records that changed in a frame at its end, away from the main thread. They are written together:
/// whenever the game is cut off, either all of them are as they were or all as they should be.
/// </summary>
[AsksForTips(NotSavedTip, DamagedTip)]
public sealed class Saves : Component
{
    const string Folder = "gamedata/",
        Journal = "together";
    const int NotSavedTip = 10001,
        DamagedTip = 10002;

    static readonly Dictionary<string, Func<string>> records = [];
    static readonly HashSet<string> changed = [];

    // Ends with the files that couldn't be written. They are tried again with the next change.
    static Task<string[]> writing = Task.FromResult<string[]>([]);
    static Node? keeper;
    static bool isClosing,
        isHalted,
        wasDamaged;

    // The scene in which the player was last told that saving fails.
    static BaseScene? toldIn;

    /// <summary>How often any record has changed.</summary>
    public static int Changes { get; private set; }

    /// <summary>Forgets an earlier run and finishes what it was cut off from writing.</summary>
    public static void Begin()
    {
        writing.Wait();
        writing = Task.FromResult<string[]>([]);
        records.Clear();
        changed.Clear();
        isClosing = isHalted = wasDamaged = false;
        toldIn = null;
        if (Read<Dictionary<string, string>>(Journal) is { } texts)
        {
            foreach (var (file, text) in texts)
                records[file] = () => text;
            writing = Task.FromResult(Write(texts));
        }
        if (keeper.IsAlive())
            return;
        keeper = new("Saves");
        Scenes.Keep(keeper);
        keeper.Add<Saves>();
    }

    /// <summary>The game can't go on: the files stay as they are, whatever it has made of them so far.</summary>
    public static void Halt() => isHalted = true;

    /// <summary>
    /// From the file, or from its last good copy when that is of no use. Null when there is neither, or both are damaged.
    /// Throws <see cref="StartException"/> where progress is there but can't be had: a fresh record would be written over it.
    /// </summary>
    /// <param name="mend">Makes a record fit the tables.</param>
    public static T? Read<T>(string file, Action<T>? mend = null)
        where T : class, new()
    {
        if (changed.Contains(file))
            Flush();
        // What the disk has refused is newer than the file.
        if (writing.Result.Contains(file) && Json.TryRead(records[file](), out T unwritten))
            return unwritten;

        T? record = null;
        bool anyWhole = false,
            mended = false;
        try
        {
            // What a null stands for is lost, so a copy without one goes first.
            if (Files.Read(Folder + file, text => Take(text, withNulls: false)) == null)
                Files.Read(Folder + file, text => Take(text, withNulls: true));
        }
        catch (IOException e)
        {
            throw new StartException(StartException.Unreadable, Path.Combine(Files.Folder, Folder + file), e);
        }

        if (record == null && anyWhole)
            throw new StartException(StartException.Unfit, Path.Combine(Files.Folder, Folder + file));
        bool lost = record == null && Files.Exists(Folder + file);
        if (mended || lost)
        {
            Files.KeepDamaged(Folder + file);
            Log.Warn($"The record '{file}' {(lost ? "is damaged" : "had to be mended")}. It was kept as '{file}.bad'.");
        }
        if (lost)
            Files.Delete(Folder + file);
        wasDamaged |= lost;
        return record;

        bool Take(string text, bool withNulls)
        {
            if (SaveText.Unpack(file, text) is not { } json)
                return false;
            anyWhole = true;
            if (!Json.TryRead(json, out T read))
                return false;
            string before = Json.Write(read);
            if (Mending.FillNulls(read) && !withNulls)
                return false;
            mend?.Invoke(read);
            (record, mended) = (read, Json.Write(read) != before);
            return true;
        }
    }

    /// <summary>The record has changed; <paramref name="json"/> is asked for it when it is written.</summary>
    public static void Mark(string file, Func<string> json)
    {
        records[file] = json;
        changed.Add(file);
        Changes++;
        if (isClosing)
            Flush();
    }

    public static void Delete(string file)
    {
        Flush();
        Files.Delete(Folder + Journal); // still there only if the disk refused a file
        Files.Delete(Folder + file);
        Files.Delete(Folder + file + ".bad");
    }

    /// <summary>Writes all that has changed before it returns.</summary>
    public static void Flush()
    {
        writing.Wait();
        if (!isHalted && changed.Count + writing.Result.Length > 0)
            writing = Task.FromResult(Write(Take()));
    }

    protected override void OnLateUpdate()
    {
        if (isHalted || !writing.IsCompleted)
            return;
        TellPlayer();
        if (changed.Count > 0)
            BeginWriting();
    }

    static void BeginWriting()
    {
        var texts = Take();
        writing = Task.Run(() => Write(texts));
    }

    // Once in each scene, as long as it lasts.
    static void TellPlayer()
    {
        bool refused = writing.Result.Length > 0;
        if (!refused && !wasDamaged || General.mg?.gGameCtrl is not { } game || UIManager.Instance.CheckPanelExit(Wndid.LogoPanel))
            return;
        if (!wasDamaged && toldIn == General.mg.CurScene)
            return;
        game.m_GameTipsMgr.Warn(refused ? NotSavedTip : DamagedTip);
        (wasDamaged, toldIn) = (false, General.mg.CurScene);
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
