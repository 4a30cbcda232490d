/*
 * Puts the file store, its cache and the preferences through kills, damage, locks and full disks,
 * and checks what can still be read. Each test works in a temporary folder of its own, which a
 * host opens and Dispose deletes; cache files lie in a shared folder and are removed by the tests
 * themselves. Log lines are collected meanwhile, so that tests can check what was reported. For
 * the kill test this assembly also runs as a child process that does nothing but write.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Vornic.Tests;

public sealed class FileTests : IDisposable
{
    /// <summary>
    /// Name of the environment variable that turns a process into the writer and gives it its
    /// folder.
    /// </summary>
    const string WriterFolder = "VORNIC_TEST_WRITER";
    readonly string folder = Path.Combine(Path.GetTempPath(), "vornic-test-" + Guid.NewGuid().ToString("N"));
    readonly List<string> log = [];

    public FileTests() => Log.LineWritten += Hear;

    public void Dispose()
    {
        // The event is static and would keep this instance listening during later tests.
        Log.LineWritten -= Hear;
        if (Directory.Exists(folder))
            Directory.Delete(folder, true);
    }

    void Hear(string kind, string text) => log.Add($"{kind}: {text}");

    /// <summary>
    /// The number stands at both ends, so a page that is cut short or mixed from two writes can be
    /// told from a whole one.
    /// </summary>
    static string Page(int number) => number + new string('x', 200_000) + number;

    static bool IsWhole(string text)
    {
        // Takes the digits before the first x and rebuilds the page from them: a text that begins
        // with 12 and ends with 11 differs from Page(12).
        var number = text[..text.IndexOf('x')];
        return text == Page(int.Parse(number));
    }

    /// <summary>The test below starts this assembly as a process of its own, which writes until it is killed.</summary>
    [ModuleInitializer]
    internal static void WriteUntilKilled()
    {
        // A module initializer runs wherever this assembly is loaded. Without the variable it must
        // return at once, or the ordinary test run would never begin.
        if (Environment.GetEnvironmentVariable(WriterFolder) is not { } folder)
            return;
        Files.OpenDataFolder(folder);
        for (int i = 0; ; i++)
        {
            Files.Write("page", Page(i));
            // Reported only after the first write has returned, so the parent can count on finding
            // a page however soon it kills.
            if (i == 0)
                Console.WriteLine("writing");
        }
    }

    [Fact]
    public void AKillAtAnyMomentLeavesAWholeFile()
    {
        for (int i = 0; i < 12; i++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true, Environment = { [WriterFolder] = folder } };
            start.Environment["DOTNET_EnableDiagnostics"] = "0"; // its pipes would stay in the temporary folder when the process is killed
            // Started through dotnet, the process path names that host and not the tests, so the
            // assembly has to be passed to it.
            if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
                start.ArgumentList.Add(typeof(FileTests).Assembly.Location);
            using var writer = Process.Start(start)!;
            Assert.Equal("writing", writer.StandardOutput.ReadLine());
            // Spreads the kills over twelve different delays from 0 to 21 ms: 0, 7, 14, 21, 5, 12
            // and so on.
            Thread.Sleep(i * 7 % 23);
            writer.Kill();
            writer.WaitForExit();
            using var host = new Host(new() { DataFolder = folder });
            Assert.True(IsWhole(Files.Read("page")!));
        }
    }

    [Fact]
    public void ADamagedFileFallsBackToItsLastGoodCopy()
    {
        using var host = new Host(new() { DataFolder = folder });
        Files.Write("a", "good 1");
        Files.Write("a", "good 2");
        File.WriteAllText(Path.Combine(folder, "a"), "bro");
        // The check refuses "bro", so the text from before the last write is returned, not "good
        // 2".
        Assert.Equal("good 1", Files.Read("a", t => t.StartsWith("good")));
        Assert.Contains(log, l => l.Contains("damaged"));
        Files.Write("a", "good 3");
        Assert.Equal("good 3", Files.Read("a", t => t.StartsWith("good")));
        Files.Delete("a");
        Assert.False(Files.Exists("a"));
        // Deleting must take the older copy along, or the fallback would bring the file back.
        Assert.Null(Files.Read("a"));
    }

    /// <summary>
    /// The lengths count bytes of the file on disk, which is longer than its 50 bytes of content:
    /// even 60 is too short.
    /// </summary>
    [Theory, InlineData(0), InlineData(20), InlineData(60)]
    public void ACacheFileThatIsCutShortCountsAsMissing(int left)
    {
        // The folder's random name serves as cache name, so runs do not meet in the shared cache
        // folder.
        string name = Path.GetFileName(folder),
            path = Path.Combine(Files.CacheFolder, name);
        Files.WriteCache(name, new byte[50]);
        // The cache file must be closed again before it is overwritten below.
        using (var kept = Files.ReadCache<byte>(name))
            Assert.Equal(new byte[50], kept!.All);
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..left]);
        Assert.Null(Files.ReadCache<byte>(name));
        File.Delete(path);
    }

    [Fact]
    public void OnlyWhatNobodyUsesLeavesTheCache()
    {
        string used = Path.GetFileName(folder),
            unused = used + "-unused";
        foreach (string name in (string[])[used, unused])
        {
            Files.WriteCache(name, new byte[50]);
            File.SetLastWriteTimeUtc(Path.Combine(Files.CacheFolder, name), DateTime.UtcNow.AddDays(-20));
        }
        // Asking for the file counts as using it. This alone sets it apart from the other, which
        // is just as old.
        Assert.True(Files.IsInCache(used));
        Files.DeleteUnusedCacheFiles();
        Assert.Equal((true, false), (Files.IsInCache(used), Files.IsInCache(unused)));
        File.Delete(Path.Combine(Files.CacheFolder, used));
    }

    [Fact]
    public void LockedPreferencesAreNotWrittenOver()
    {
        using (new Host(new() { DataFolder = folder }))
            Prefs.Set("volume", .25f);
        // The inner host opens and closes while the lock is held. It cannot read the saved volume,
        // and must not replace the file with its own few values.
        using (File.Open(Path.Combine(folder, "prefs.json"), FileMode.Open, FileAccess.Read, FileShare.None))
        using (new Host(new() { DataFolder = folder }))
            Prefs.Set("other", 1);
        using (new Host(new() { DataFolder = folder }))
            Assert.Equal(.25f, Prefs.GetFloat("volume"));
    }

    /// <summary>A console whose text a desktop keeps in a file, on a full disk.</summary>
    sealed class FullConsole : StringWriter
    {
        public override void WriteLine(string? text) => throw new IOException("No space left on device");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AFolderThatCannotBeWrittenIsToldOnce(bool consoleIsFull)
    {
        var console = Console.Error;
        if (consoleIsFull)
            Console.SetError(new FullConsole());
        // A file at the folder's path keeps the folder from being created. Dispose looks only for
        // a folder, so the test deletes this file itself.
        File.WriteAllText(folder, "a file in the way");
        using (var host = new Host(new() { DataFolder = folder }))
        {
            Assert.False(Files.Write("a", "1"));
            Assert.False(Files.Write("b", "2"));
            Prefs.Set("volume", .5f);
            // Preferences still work in memory for as long as the host lives.
            Assert.Equal(.5f, Prefs.GetFloat("volume"));
        }
        Console.SetError(console);
        File.Delete(folder);
        // Two failed writes and the preferences together give a single error line, even when the
        // console throws.
        Assert.Single(log, l => l.StartsWith("error"));
    }

    /// <summary>Windows would refuse it.</summary>
    [Fact]
    public void WhoLooksAtAFileOrProtectsItDoesNotKeepItFromBeingWritten()
    {
        using var host = new Host(new() { DataFolder = folder });
        Assert.True(Files.Write("a", "1"));
        var looking = File.Open(Files.PathOf("a"), FileMode.Open, FileAccess.Read, FileShare.Read);
        // Lets go of the file after 100 ms. Where an open reader blocks replacing it, the write
        // has to hold out that long.
        using var leaving = new System.Threading.Timer(_ => looking.Dispose(), null, 100, Timeout.Infinite);
        Assert.True(Files.Write("a", "2"));
        File.SetAttributes(Files.PathOf("a"), FileAttributes.ReadOnly);
        Assert.True(Files.Write("a", "3"));
        Assert.True(Files.Write("a", "4"));
        Assert.Equal("4", Files.Read("a"));
    }

    [Fact]
    public void ARefusedWriteLeavesNoHalfFile()
    {
        using var host = new Host(new() { DataFolder = folder });
        Directory.CreateDirectory(Path.Combine(folder, "a")); // a folder with the file's name makes the last step fail
        Assert.False(Files.Write("a", "1"));
        // The text is first written under this name, which must not stay behind when the write
        // fails.
        Assert.False(File.Exists(Path.Combine(folder, "a.new")));
    }

    [Fact]
    public void PreferencesAndTheDeviceIdOutliveTheRun()
    {
        string id;
        using (var host = new Host(new() { DataFolder = folder }))
        {
            Prefs.Set("volume", .25f);
            Prefs.Set("shakes", 0);
            Prefs.Set("name", "Zoë");
            id = Device.Id;
        }
        using (var host = new Host(new() { DataFolder = folder }))
        {
            // A stored 0 must win over the default of 1, while the missing entry gives its
            // default, 7.
            Assert.Equal((.25f, 0, "Zoë", 7), (Prefs.GetFloat("volume", 1), Prefs.GetInt("shakes", 1), Prefs.GetText("name"), Prefs.GetInt("other", 7)));
            Assert.Equal(id, Device.Id);
        }
        // A host without a folder must not see what the earlier ones stored.
        using (var host = new Host())
            Assert.Equal("", Prefs.GetText("name"));
    }
}
