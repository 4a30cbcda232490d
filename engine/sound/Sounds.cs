using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Vornic.Engine;

/// <summary>On a static method without arguments that returns a <see cref="SoundRecipe"/> or a <see cref="Song"/>: registers it under its name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SoundAttribute(string name) : Attribute { public string Name { get; } = name; }

/// <summary>A sound or a piece of music, made from a recipe.</summary>
public sealed class Sound
{
    readonly SoundRecipe? recipe;
    readonly Song? song;
    readonly short[]?[] takes;
    readonly Lock making = new();

    internal Sound(string path, object made)
    {
        Path = path;
        Name = path[(path.LastIndexOf('/') + 1)..];
        recipe = made as SoundRecipe;
        song = made as Song;
        Seconds = song?.Seconds ?? Studio.Seconds(recipe!);
        takes = new short[recipe?.Takes ?? 1][];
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
    internal short[]? Take(int choice) => Volatile.Read(ref takes[choice % takes.Length]);

    /// <summary>Takes all versions from the cache, or makes them. Any thread may call it.</summary>
    internal void Make(bool keep)
    {
        lock (making)
        {
            string text = song != null ? Json.Write(song) : Json.Write(recipe!);
            for (int i = 0; i < takes.Length; i++)
            {
                if (takes[i] != null) continue;
                var file = $"sounds/{Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes($"{Studio.Version} {i} {text}")))[..24]}.pcm";
                var samples = Load(file);
                if (samples == null)
                {
                    samples = song != null ? Studio.Make(song) : Studio.Make(recipe!, i);
                    Files.WriteCache(file, System.Runtime.InteropServices.MemoryMarshal.AsBytes(samples.AsSpan()));
                }
                if (keep) Volatile.Write(ref takes[i], samples);
            }
        }
    }

    /// <summary>Its first version as samples of 44,100 Hertz, left and right in turn.</summary>
    public short[] Render() => song != null ? Studio.Make(song) : Studio.Make(recipe!, 0);

    /// <summary>Music is large: it is given back when nobody plays it any more.</summary>
    internal void Forget() { if (song != null) Volatile.Write(ref takes[0], null); }

    static short[]? Load(string file)
    {
        if (Files.ReadCache(file) is not { Length: > 0 } bytes || bytes.Length % 4 != 0) return null;
        var samples = new short[bytes.Length / 2];
        Buffer.BlockCopy(bytes, 0, samples, 0, bytes.Length);
        return samples;
    }

    public override string ToString() => Path;
}

/// <summary>All sounds by name. They are made in the background; until then they are silent.</summary>
public static class Sounds
{
    static readonly Dictionary<string, Func<object>> builders = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Sound> found = new(StringComparer.OrdinalIgnoreCase);
    static readonly List<SoundSource> playing = [];

    public static IEnumerable<string> Names => builders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Add(string name, Func<SoundRecipe> build) => builders[name] = build;
    public static void Add(string name, Func<Song> build) => builders[name] = build;

    /// <summary>Registers every method of the assembly that is marked as a sound.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                foreach (var mark in method.GetCustomAttributes<SoundAttribute>()) builders[mark.Name] = method.CreateDelegate<Func<object>>();
    }

    /// <summary>With or without its folder; letter case doesn't matter. Null where there is none.</summary>
    public static Sound? Find(string name)
    {
        if (name.StartsWith("Sounds/", StringComparison.OrdinalIgnoreCase)) name = name[7..];
        if (found.TryGetValue(name, out var sound)) return sound;
        if (!builders.TryGetValue(name, out var build))
        {
            if (builders.Keys.FirstOrDefault(path => path.EndsWith("/" + name, StringComparison.OrdinalIgnoreCase)) is not { } full) return null;
            return found[name] = Find(full)!;
        }
        found[name] = sound = new(name, build());
        if (!sound.IsMusic) Speaker.Prepare(sound);
        return sound;
    }

    internal static void Open() { if (!Host.Simulated) Speaker.Open(); }

    internal static void Close()
    {
        playing.Clear();
        Speaker.Close();
    }

    internal static void Watch(SoundSource source) { if (!playing.Contains(source)) playing.Add(source); }

    internal static void Advance(float delta)
    {
        for (int i = playing.Count - 1; i >= 0; i--)
            if (!playing[i].Advance(delta)) playing.RemoveAt(i);
    }
}
