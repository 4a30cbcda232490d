using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>The machine's sound device. It opens in the background; where there is none the game is silent.</summary>
static unsafe class SoundDevice
{
    /// <summary>What the library leaves of a stream that comes from neither left nor right.</summary>
    const float Middle = .6875f;

    static Mixer? mixer;
    static AudioStream stream;
    static Task opening = Task.CompletedTask;
    static volatile bool hasDevice;
    static long lastAsked;
    static readonly BlockingCollection<Sound> work = [];
    static Thread? maker,
        cacheFiller;

    public static void Open()
    {
        var made = mixer = new();
        if (SoundRecorder.Current != null)
            return;
        opening = opening.ContinueWith(_ => OpenDevice(made), TaskScheduler.Default);
    }

    public static void Close()
    {
        if (mixer == null)
            return;
        mixer = null;
        // A device that was pulled out may never let go: the game ends all the same.
        opening = opening.ContinueWith(_ => CloseDevice(), TaskScheduler.Default);
        opening.Wait(1500);
    }

    /// <summary>A device that was pulled out asks for no more sound: then the next best one is taken.</summary>
    public static void Update(float delta)
    {
        if (mixer is { } m)
            SoundRecorder.Current?.Advance(m, delta);
        if (hasDevice && cacheFiller == null)
            FillCache();
        if (mixer != null && hasDevice && opening.IsCompleted && Environment.TickCount64 - lastAsked >= 4000)
            Reopen(mixer);
    }

    static void Reopen(Mixer made) =>
        opening = Task.Run(() =>
        {
            CloseDevice();
            OpenDevice(made);
        });

    static void CloseDevice()
    {
        if (!hasDevice)
            return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        hasDevice = false;
    }

    static void OpenDevice(Mixer made)
    {
        try
        {
            if (MayHaveDevice())
                Raylib.InitAudioDevice();
            hasDevice = Raylib.IsAudioDeviceReady();
        }
        catch (Exception e)
        {
            Log.Warn($"Sound: {e.Message}");
        }
        if (!hasDevice)
        {
            Log.Info("There is no sound device: the game is silent.");
            Interlocked.CompareExchange(ref mixer, null, made);
            return;
        }
        Raylib.SetAudioStreamBufferSizeDefault(1024);
        stream = Raylib.LoadAudioStream(Synth.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / Middle);
        Raylib.PlayAudioStream(stream);
        lastAsked = Environment.TickCount64;
    }

    // Not before the first frame: while the device opens, the sounds are still being registered.
    static void FillCache()
    {
        cacheFiller = new Thread(() =>
        {
            WorkerPool.LowerPriority();
            try
            {
                Sounds.FillCache();
            }
            catch (Exception e)
            {
                Log.Warn($"Sounds can't be made ahead: {e.Message}");
            }
        })
        {
            IsBackground = true,
            Name = "Sounds ahead",
        };
        cacheFiller.Start();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        lastAsked = Environment.TickCount64;
        var room = new Span<float>(buffer, (int)frames * 2);
        if (mixer is { } m)
            m.Mix(room);
        else
            room.Clear();
    }

    /// <summary>On a Linux without any way to sound the library would open a device that swallows everything.</summary>
    static bool MayHaveDevice()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") != null)
            return true;
        var run = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run/user/0";
        return File.Exists(Path.Combine(run, "pulse/native"))
            || Directory.Exists("/dev/snd") && Directory.EnumerateFileSystemEntries("/dev/snd", "pcm*p").Any();
    }

    // ---- what is to sound ----

    public static void Play(Channel channel, Sound sound, float at, bool loops)
    {
        if (mixer is not { } m)
            return;
        m.Play(channel, sound, at, loops);
        Prepare(sound); // not before: the mixer may just have given it back
    }

    public static void PlayOneShot(Channel channel, Sound sound, float volume)
    {
        mixer?.PlayOneShot(channel, sound, volume);
        Prepare(sound);
    }

    public static void Stop(Channel channel) => mixer?.Stop(channel);

    public static void Pause(Channel channel, bool halted) => mixer?.Pause(channel, halted);

    public static void StopClip(Channel channel) => mixer?.StopClip(channel);

    public static void Unload(Sound sound) => mixer?.Unload(sound);

    /// <summary>Something that is waited for is being made.</summary>
    public static volatile bool IsBusy;

    /// <summary>Has a sound made in the background.</summary>
    public static void Prepare(Sound sound)
    {
        sound.LastUsedScene = Scenes.ChangeCount;
        if (mixer == null || sound.IsRequested)
            return;
        sound.IsRequested = true;
        if (SoundRecorder.Current != null)
        {
            sound.Make(); // however long it takes: nothing may be missing
            return;
        }
        work.Add(sound);
        if (maker != null)
            return;
        maker = new Thread(Make)
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
            Name = "Sounds",
        };
        maker.Start();
    }

    static void Make()
    {
        foreach (var sound in work.GetConsumingEnumerable())
        {
            IsBusy = true;
            try
            {
                sound.Make();
                if (!sound.IsRequested)
                    Unload(sound); // music that ended before it could begin
            }
            catch (Exception e)
            {
                Log.Error($"The sound '{sound}' can't be made: {e.Message}");
            }
            IsBusy = work.Count > 0;
        }
    }
}
