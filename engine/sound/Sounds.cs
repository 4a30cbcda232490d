using System.Reflection;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Vornic.Engine;

/// <summary>On a static method without arguments that returns a <see cref="SoundRecipe"/> or a <see cref="Song"/>: registers it under its name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SoundAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>A sound or a piece of music, made from a recipe.</summary>
public sealed class Sound
{
    readonly SoundRecipe? recipe;
    readonly Song? song;
    readonly NativeArray<short>?[] takes;
    readonly Lock making = new();

    internal Sound(string path, object made)
    {
        Path = path;
        Name = path[(path.LastIndexOf('/') + 1)..];
        recipe = made as SoundRecipe;
        song = made as Song;
        Seconds = song?.Seconds ?? SoundRenderer.Seconds(recipe!);
        takes = new NativeArray<short>?[recipe?.Takes ?? 1];
    }

    /// <summary>Its own name, without a folder.</summary>
    public string Name { get; }
    public string Path { get; }
    public float Seconds { get; }

    internal bool IsMusic => song != null;
    internal bool Loops => song != null || recipe!.Loops;
    internal float Loose => recipe?.Loose ?? 0;
    internal int Most => recipe?.Most ?? 1;

    /// <summary>One of its versions as samples, left and right in turn; null while they are still being made.</summary>
    internal NativeArray<short>? Take(int choice) => Volatile.Read(ref takes[choice % takes.Length]);

    /// <summary>Never the same version twice in a row, where there are several.</summary>
    internal NativeArray<short>? Another(Random chance) => Take(last = (last + 1 + chance.Next(Math.Max(1, takes.Length - 1))) % takes.Length);

    int last;

    /// <summary>Takes all versions from the cache, or makes them. Any thread may call it.</summary>
    internal void Make()
    {
        lock (making)
        {
            var files = FileNames();
            for (int i = 0; i < takes.Length; i++)
                if (takes[i] == null)
                    Volatile.Write(ref takes[i], Files.ReadCache<short>(files[i]) ?? Make(i, files[i]));
        }
    }

    /// <summary>Makes what the cache lacks, so that the sound is there at once when it is first played. Gives the names of its files.</summary>
    internal string[] MakeAhead()
    {
        var files = FileNames();
        for (int i = 0; i < files.Length; i++)
            if (!File.Exists(System.IO.Path.Combine(Files.CacheFolder, files[i])))
                Make(i, files[i]).Dispose();
        return files;
    }

    NativeArray<short> Make(int take, string file)
    {
        var samples = Render(take);
        Files.WriteCache(file, MemoryMarshal.AsBytes(samples.All));
        return samples;
    }

    NativeArray<short> Render(int take) => song != null ? SoundRenderer.Make(song) : SoundRenderer.Make(recipe!, take);

    /// <summary>A file for each version, named after all that describes it.</summary>
    string[] FileNames()
    {
        string text = song != null ? Json.Write(song) : Json.Write(recipe!);
        return
        [
            .. takes.Select(
                (_, i) =>
                    $"{Sounds.Cache}/{Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes($"{SoundRenderer.Version} {i} {text}")))[..24]}.pcm"
            ),
        ];
    }

    /// <summary>Its first version as samples of 44,100 Hertz, left and right in turn.</summary>
    public short[] Render()
    {
        using var samples = Render(0);
        return samples.All.ToArray();
    }

    /// <summary>Gives its samples back. Only the <see cref="Mixer"/> knows whether nobody hears them any more.</summary>
    internal void Forget()
    {
        foreach (ref var take in takes.AsSpan())
            Interlocked.Exchange(ref take, null)?.Dispose();
        IsAsked = false;
    }

    internal volatile bool IsAsked;

    /// <summary>In this change of scene, or after it, it was last played.</summary>
    internal int Wanted;

    public override string ToString() => Path;
}

/// <summary>All sounds by name. They are made in the background; until then they are silent.</summary>
public static class Sounds
{
    static readonly Dictionary<string, Func<object>> builders = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Sound> found = new(StringComparer.OrdinalIgnoreCase);
    static readonly Claims claims = new("sound");
    static readonly List<SoundSource> playing = [];

    public static IEnumerable<string> Names => builders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    /// <summary>Registers every method of the assembly that is marked as a sound.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var (method, mark) in Marked.Methods<SoundAttribute>(assembly))
        {
            claims.Add(mark.Name, method);
            builders[mark.Name] = method.CreateDelegate<Func<object>>();
        }
    }

    /// <summary>With or without its folder; letter case doesn't matter. Null where there is none.</summary>
    public static Sound? Find(string name)
    {
        if (name == "")
            return null;
        if (name.StartsWith("Sounds/", StringComparison.OrdinalIgnoreCase))
            name = name[7..];
        if (found.TryGetValue(name, out var sound))
            return sound;
        if (!builders.TryGetValue(name, out var build))
        {
            if (FullName(name) is { } full)
                return found[name] = Find(full)!;
            Templates.AskInVain("sound", name);
            return null;
        }
        found[name] = sound = new(name, build());
        if (!sound.IsMusic)
            Speaker.Prepare(sound);
        return sound;
    }

    static string? FullName(string name) => builders.Keys.FirstOrDefault(path => path.EndsWith("/" + name, StringComparison.OrdinalIgnoreCase));

    internal const string Cache = "sounds";

    internal static void Open()
    {
        if (!Host.Unattended || Tape.Running != null)
            Speaker.Open();
    }

    /// <summary>Between two scenes: sounds that the last few have done without take no room.</summary>
    internal static void MakeRoom()
    {
        foreach (var sound in found.Values)
            if (!sound.IsMusic && Scenes.Changes - sound.Wanted >= Scenes.LongAgo)
                Speaker.Forget(sound);
    }

    static string[] MakeAhead(Sound sound)
    {
        while (Speaker.IsBusy)
            Thread.Sleep(20);
        return sound.MakeAhead();
    }

    /// <summary>Fills the cache with all sounds, music last, and clears away what older versions of the game left there.</summary>
    internal static void MakeAhead()
    {
        var known = builders
            .ToArray()
            .Select(b => new Sound(b.Key, b.Value()))
            .OrderBy(s => s.IsMusic)
            .SelectMany(MakeAhead)
            .Select(Path.GetFileName)
            .ToHashSet();
        foreach (var file in new DirectoryInfo(Path.Combine(Files.CacheFolder, Cache)).EnumerateFiles())
            if (!known.Contains(file.Name) && file.LastWriteTimeUtc < DateTime.UtcNow.AddDays(-14))
                file.Delete();
    }

    internal static void Close()
    {
        playing.Clear();
        Speaker.Close();
    }

    internal static void Watch(SoundSource source)
    {
        if (!playing.Contains(source))
            playing.Add(source);
    }

    internal static void Advance(float delta)
    {
        Speaker.Watch(delta);
        for (int i = playing.Count - 1; i >= 0; i--)
            if (!playing[i].Advance(delta))
                playing.RemoveAt(i);
    }
}
