namespace Vornic.DataMgr;

/// <summary>
/// Reads and writes the save files. All files that changed in a frame are written together at its end, on another thread:
/// if the game is killed meanwhile, the next start finds either all of the old files or all of the new ones.
/// </summary>
[AsksForTips(NotSavedTip, DamagedTip)]
[OutlivesHost]
public sealed class Saves : Component
{
    const string Folder = "gamedata/",
        Journal = "together";
    const int NotSavedTip = 10001,
        DamagedTip = 10002;

    static readonly Dictionary<string, Func<string>> records = [];
    static readonly HashSet<string> changed = [];

    // The task's result is the list of files that couldn't be written. They are tried again with the next change.
    static Task<string[]> writing = Task.FromResult<string[]>([]);
    static Node? keeper;
    static bool isClosing,
        isHalted,
        wasDamaged;

    // The scene in which the player was last warned that saving fails.
    static BaseScene? toldIn;

    /// <summary>Counts all changes of saved data.</summary>
    public static int Changes { get; private set; }

    /// <summary>Finishes writing files if the last run was killed while writing them. Called at the start.</summary>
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
        Scenes.KeepAcrossScenes(keeper);
        keeper.Add<Saves>();
    }

    /// <summary>Stops all further saving, because the game can't go on.</summary>
    public static void Halt() => isHalted = true;

    /// <summary>
    /// Reads a file, or its last good copy if the file is damaged. Returns null if neither exists or both are damaged.
    /// Throws <see cref="StartException"/> if there is progress that can't be read, because a new player's data would overwrite it.
    /// </summary>
    /// <param name="mend">Corrects impossible values.</param>
    public static T? Read<T>(string file, Action<T>? mend = null)
        where T : class, new()
    {
        if (changed.Contains(file))
            Flush();
        // Data that couldn't be written are newer than the file.
        if (writing.Result.Contains(file) && Json.TryRead(records[file](), out T unwritten))
            return unwritten;

        T? record = null;
        bool anyWhole = false,
            mended = false;
        try
        {
            // A null means that a value was lost, so a copy without nulls is preferred.
            if (Files.Read(Folder + file, text => Take(text, withNulls: false)) == null)
                Files.Read(Folder + file, text => Take(text, withNulls: true));
        }
        catch (IOException e)
        {
            throw new StartException(StartException.Unreadable, Files.PathOf(Folder + file), e);
        }

        if (record == null && anyWhole)
            throw new StartException(StartException.Unfit, Files.PathOf(Folder + file));
        bool lost = record == null && Files.Exists(Folder + file);
        if (mended || lost)
        {
            Files.BackUpDamaged(Folder + file);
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

    /// <summary>Marks a save file as changed. <paramref name="json"/> is called when it is written.</summary>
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
        Files.Delete(Folder + Journal); // exists only if a file couldn't be written
        Files.Delete(Folder + file);
        Files.Delete(Folder + file + ".bad");
    }

    /// <summary>Writes all changed save files, and waits until that is done.</summary>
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

    // Warns once in each scene while saving fails.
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

    // Other components may still save while the game closes. Mark then writes at once.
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
        // An old journal, left by a failed write, would overwrite newer files at the next start.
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
