using System.Reflection;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Vornic.Engine;

/// <summary>Marks a static method that returns a <see cref="SoundRecipe"/> or a <see cref="Song"/>, and registers it as the sound with this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SoundAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>A sound or a piece of music, generated from a <see cref="SoundRecipe"/> or a <see cref="Song"/>.</summary>
public sealed class Sound
{
    readonly SoundRecipe? recipe;
    readonly Song? song;
    readonly NativeArray<short>?[] variants;
    readonly Lock loadLock = new();

    internal Sound(string path, object made)
    {
        Path = path;
        Name = path[(path.LastIndexOf('/') + 1)..];
        recipe = made as SoundRecipe;
        song = made as Song;
        Seconds = song?.Seconds ?? SoundRenderer.GetDuration(recipe!);
        variants = new NativeArray<short>?[recipe?.Variants ?? 1];
    }

    /// <summary>The sound's name without its folder.</summary>
    public string Name { get; }

    /// <summary>The sound's full name, with its folder. No file has it.</summary>
    public string Path { get; }

    /// <summary>The sound's length.</summary>
    public float Seconds { get; }

    /// <summary>The song, if the sound is a piece of music.</summary>
    public Song? Song => song;

    internal bool IsMusic => song != null;
    internal bool CanLoop => song != null || recipe!.Loops;
    internal float PitchVariation => recipe?.PitchVariation ?? 0;
    internal int MaxVoices => recipe?.MaxVoices ?? 1;

    /// <summary>The samples of one variant of the sound, left and right interleaved. Null until they are loaded.</summary>
    internal NativeArray<short>? GetVariant(int choice) => Volatile.Read(ref variants[choice % variants.Length]);

    /// <summary>Picks one of the sound's variants at random, but never the same twice in a row if there are several.</summary>
    internal NativeArray<short>? PickRandomVariant(Random chance) =>
        GetVariant(lastVariant = (lastVariant + 1 + chance.Next(Math.Max(1, variants.Length - 1))) % variants.Length);

    int lastVariant;

    /// <summary>Loads all variants of the sound from the cache, and generates those that it lacks. Any thread may call this.</summary>
    internal void LoadOrGenerate()
    {
        lock (loadLock)
        {
            var files = GetCacheFileNames();
            for (int i = 0; i < variants.Length; i++)
                if (variants[i] == null)
                    Volatile.Write(ref variants[i], Files.ReadCache<short>(files[i]) ?? GenerateAndCache(i, files[i]));
        }
    }

    /// <summary>Generates the variants of the sound that the cache lacks and writes them to it, so that the sound can be played at once when it is needed. Returns false if it was interrupted.</summary>
    internal bool FillCache(Func<bool> isInterrupted)
    {
        var files = GetCacheFileNames();
        try
        {
            for (int i = 0; i < files.Length; i++)
                if (!Files.IsInCache(files[i]) && Files.CanWriteCache)
                    GenerateAndCache(i, files[i], isInterrupted).Dispose();
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    NativeArray<short> GenerateAndCache(int variant, string file, Func<bool>? isInterrupted = null)
    {
        var samples = GenerateSamples(variant, isInterrupted);
        Files.WriteCache(file, MemoryMarshal.AsBytes(samples.All));
        return samples;
    }

    NativeArray<short> GenerateSamples(int variant, Func<bool>? isInterrupted = null) =>
        song != null ? SoundRenderer.Render(song, isInterrupted) : SoundRenderer.Render(recipe!, variant);

    /// <summary>The names of the sound's cache files, one for each variant. They are hashes of the recipe, so that a changed recipe gets new files.</summary>
    string[] GetCacheFileNames()
    {
        string text = song != null ? Json.Write(song) : Json.Write(recipe!);
        return
        [
            .. variants.Select(
                (_, i) =>
                    $"{Sounds.CacheSubfolder}/{Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes($"{SoundRenderer.CacheVersion} {i} {text}")))[..24]}.pcm"
            ),
        ];
    }

    /// <summary>Generates the samples of one variant of the sound at 44,100 Hz, left and right interleaved.</summary>
    public short[] Render(int variant = 0)
    {
        using var samples = GenerateSamples(variant);
        return samples.All.ToArray();
    }

    public int VariantCount => variants.Length;

    /// <summary>Frees the sound's samples. Only the <see cref="Mixer"/> may call this, since only it knows whether they are still playing.</summary>
    internal void Unload()
    {
        foreach (ref var variant in variants.AsSpan())
            Interlocked.Exchange(ref variant, null)?.Dispose();
        IsLoadRequested = false;
    }

    internal volatile bool IsLoadRequested;

    /// <summary>The value of <see cref="Scenes.ChangeCount"/> when the sound was last loaded or played.</summary>
    internal int LastUsedSceneNumber;

    /// <summary>When the sound was last started as a one-shot, by the mixer's clock, which counts samples.</summary>
    internal long LastOneShotStartSample = -Synth.SampleRate;

    public override string ToString() => Path;
}

/// <summary>All sounds by name. They are loaded or generated in the background, and are silent until they are ready.</summary>
[OutlivesHost]
public static class Sounds
{
    static readonly Dictionary<string, Func<object>> recipeBuilders = new(StringComparer.OrdinalIgnoreCase); // each returns a SoundRecipe or a Song
    static readonly Dictionary<string, Sound> soundsByName = new(StringComparer.OrdinalIgnoreCase); // only those that were looked up
    static readonly NameRegistry registeredNames = new("sound");
    static readonly List<SoundSource> playingSources = []; // and those whose clip is paused

    public static IEnumerable<string> Names => recipeBuilders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    /// <summary>Registers every method of the assembly that has a <see cref="SoundAttribute"/>.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<SoundAttribute>(assembly))
        {
            registeredNames.Add(mark.Name, method);
            recipeBuilders[mark.Name] = method.CreateDelegate<Func<object>>();
        }
    }

    /// <summary>Finds a sound by its name, with or without its folder, in upper or lower case. Null if there is none. A sound that is found for the first time begins to load, except music.</summary>
    public static Sound? Find(string name)
    {
        if (name == "")
            return null;
        if (name.StartsWith("Sounds/", StringComparison.OrdinalIgnoreCase))
            name = name[7..];
        if (soundsByName.TryGetValue(name, out var sound))
            return sound;
        if (!recipeBuilders.TryGetValue(name, out var build))
        {
            if (FindFullName(name) is { } full)
                return soundsByName[name] = Find(full)!;
            Templates.NoteMissingAsset("sound", name);
            return null;
        }
        soundsByName[name] = sound = new(name, build());
        if (!sound.IsMusic)
            SoundDevice.LoadInBackground(sound);
        return sound;
    }

    static string? FindFullName(string name) => recipeBuilders.Keys.FirstOrDefault(path => path.EndsWith("/" + name, StringComparison.OrdinalIgnoreCase));

    internal const string CacheSubfolder = "sounds";

    /// <summary>Opens the sound device, except in an unattended run, which has sound only for a recorder.</summary>
    internal static void OpenDevice()
    {
        if (!Host.Unattended || SoundRecorder.Current != null)
            SoundDevice.Open();
    }

    /// <summary>Frees the sounds that the last few scenes haven't used, except music, which is freed when it ends. Called between two scenes.</summary>
    internal static void UnloadUnused()
    {
        foreach (var sound in soundsByName.Values)
            if (!sound.IsMusic && Scenes.ChangeCount - sound.LastUsedSceneNumber >= Scenes.SceneChangesUntilUnload)
                SoundDevice.UnloadSound(sound);
    }

    /// <summary>Generates all sounds that the cache lacks, music last.</summary>
    internal static void FillCache()
    {
        foreach (var sound in recipeBuilders.ToArray().Select(b => new Sound(b.Key, b.Value())).OrderBy(s => s.IsMusic))
        {
            // Generating music takes seconds, and only one piece is generated at a time. So this waits while a sound that is needed now is being loaded.
            do while (SoundDevice.IsLoadingSound)
                Thread.Sleep(20);
            while (!sound.FillCache(() => SoundDevice.IsLoadingSound));
        }
    }

    internal static void CloseDevice()
    {
        playingSources.Clear();
        SoundDevice.Close();
    }

    /// <summary>Called when a sound device has opened after the game was silent: loads all sounds in use, and continues clips where they would be by now.</summary>
    internal static void ResumeOnNewDevice()
    {
        foreach (var sound in soundsByName.Values)
            if (!sound.IsMusic)
                SoundDevice.LoadInBackground(sound);
        foreach (var source in playingSources)
            source.PlaybackPosition = source.PlaybackPosition;
    }

    internal static void AddPlayingSource(SoundSource source)
    {
        if (!playingSources.Contains(source))
            playingSources.Add(source);
    }

    internal static void Update(float delta)
    {
        SoundDevice.Update(delta);
        for (int i = playingSources.Count - 1; i >= 0; i--)
            if (!playingSources[i].AdvancePosition(delta))
                playingSources.RemoveAt(i);
    }
}
