using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>The machine's sound device. It opens in the background; where there is none the game is silent.</summary>
[OutlivesHost]
static unsafe class SoundDevice
{
    /// <summary>The gain that the sound library gives a centred stream. The stream's volume makes up for it.</summary>
    const float CenterGain = .6875f;

    /// <summary>Seconds without a request for samples after which the sound device is opened again. It may have been unplugged, or plugged in only now.</summary>
    const float RetrySeconds = 4;

    static Mixer? mixer;
    static AudioStream stream;
    static Task deviceTask = Task.CompletedTask;
    static bool isWanted;
    static volatile bool hasDevice,
        hasRequestedSamples;
    static float secondsWithoutRequest;
    static readonly BlockingCollection<Sound> queue = [];
    static Thread? renderThread,
        cacheFiller;

    public static void Open()
    {
        mixer = new();
        if (SoundRecorder.Current != null)
            return;
        (isWanted, secondsWithoutRequest) = (true, 0);
        deviceTask = deviceTask.ContinueWith(_ => OpenDevice(), TaskScheduler.Default);
    }

    public static void Close()
    {
        AwaitSilence();
        mixer = null;
        if (!isWanted)
            return;
        isWanted = false;
        // Closing a device that was unplugged may hang. The game ends all the same.
        deviceTask = deviceTask.ContinueWith(_ => CloseDevice(), TaskScheduler.Default);
        deviceTask.Wait(1500);
    }

    // All sources have been stopped, but music takes half a second to leave. The window is closed by then, so nobody waits for it.
    static void AwaitSilence()
    {
        const float step = .02f;
        for (float waited = 0; waited < Mixer.ClipFadeSeconds + .1f && mixer is { VoiceCount: > 0 } m; waited += step)
            if (SoundRecorder.Current is { } recorder)
                recorder.Advance(m, step);
            else if (hasDevice)
                Thread.Sleep(TimeSpan.FromSeconds(step));
            else
                return;
    }

    /// <summary>Called every frame. Opens the sound device again when it has asked for no samples for some seconds. These are counted in frame time, since a clock would also count the time in which the machine sleeps.</summary>
    public static void Update(float delta)
    {
        if (mixer is { } m)
            SoundRecorder.Current?.Advance(m, delta);
        if (!isWanted || !deviceTask.IsCompleted)
            return;
        if (!hasDevice && mixer != null)
        {
            mixer = null; // so that no sounds are generated that nobody hears
            Log.Info("There is no sound device: the game is silent until one comes.");
        }
        else if (hasDevice && mixer == null)
        {
            mixer = new();
            Sounds.ResumeOnNewDevice();
        }
        if (hasDevice && cacheFiller == null)
            FillCache();
        secondsWithoutRequest = hasRequestedSamples ? 0 : secondsWithoutRequest + delta;
        hasRequestedSamples = false;
        if (secondsWithoutRequest >= RetrySeconds)
            Reopen();
    }

    static void Reopen()
    {
        secondsWithoutRequest = 0;
        deviceTask = Task.Run(() =>
        {
            CloseDevice();
            OpenDevice();
        });
    }

    static void CloseDevice()
    {
        if (!hasDevice)
            return;
        hasDevice = false;
        var closing = new Thread(() =>
        {
            Raylib.UnloadAudioStream(stream);
            Raylib.CloseAudioDevice();
        })
        {
            IsBackground = true,
        };
        closing.Start();
        // On Linux a device never closes after its sound server has ended. It is abandoned then.
        closing.Join(OperatingSystem.IsLinux() ? 3000 : Timeout.Infinite);
    }

    static void OpenDevice()
    {
        try
        {
            if (!MightHaveDevice())
                return;
            Raylib.InitAudioDevice();
            if (!Raylib.IsAudioDeviceReady())
                return;
            Raylib.SetAudioStreamBufferSizeDefault(1024);
            stream = Raylib.LoadAudioStream(Synth.SampleRate, 32, 2);
            Raylib.SetAudioStreamCallback(stream, &FillBuffer);
            Raylib.SetAudioStreamVolume(stream, 1 / CenterGain);
            Raylib.PlayAudioStream(stream);
            hasDevice = true;
        }
        catch (Exception e)
        {
            Log.Warn($"Sound: {e.Message}");
        }
    }

    // Called with the first frame and not earlier: while the device opens, sounds are still being registered.
    static void FillCache()
    {
        cacheFiller = new Thread(() =>
        {
            WorkerPool.LowerCurrentThreadPriority();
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
    static void FillBuffer(void* buffer, uint frames)
    {
        hasRequestedSamples = true;
        var samples = new Span<float>(buffer, (int)frames * 2);
        if (mixer is { } m)
            m.Mix(samples);
        else
            samples.Clear();
    }

    /// <summary>Whether there may be a real sound device. On a Linux without a sound server or a sound card the sound library would open a dummy device.</summary>
    static bool MightHaveDevice()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") != null)
            return true;
        var run = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run/user/0";
        return AcceptsConnections(Path.Combine(run, "pulse/native"))
            || Directory.Exists("/dev/snd") && Directory.EnumerateFileSystemEntries("/dev/snd", "pcm*p").Any();
    }

    // The socket still exists after the sound server has ended.
    static bool AcceptsConnections(string server)
    {
        using var socket = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        try
        {
            socket.Connect(new UnixDomainSocketEndPoint(server));
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    // ---- playback ----

    public static void Play(SourceSettings settings, Sound sound, float at, bool loops)
    {
        if (mixer is not { } m)
            return;
        m.Play(settings, sound, at, loops);
        Prepare(sound); // after Play, because the mixer may just have unloaded the sound
    }

    public static void PlayOneShot(SourceSettings settings, Sound sound, float volume)
    {
        mixer?.PlayOneShot(settings, sound, volume);
        Prepare(sound);
    }

    public static void Stop(SourceSettings settings) => mixer?.Stop(settings);

    public static void Pause(SourceSettings settings, bool halted) => mixer?.Pause(settings, halted);

    public static void StopClip(SourceSettings settings) => mixer?.StopClip(settings);

    public static void Unload(Sound sound) => mixer?.Unload(sound);

    /// <summary>Whether a sound that is about to be played is still being generated.</summary>
    public static volatile bool IsGeneratingSound;

    /// <summary>Generates a sound in the background, unless that has been asked for already.</summary>
    public static void Prepare(Sound sound)
    {
        sound.LastUsedScene = Scenes.ChangeCount;
        if (mixer == null || sound.IsRequested)
            return;
        sound.IsRequested = true;
        if (SoundRecorder.Current != null)
        {
            sound.Make(); // a recording waits for it, so that no sound is missing
            return;
        }
        queue.Add(sound);
        if (renderThread != null)
            return;
        renderThread = new Thread(MakeQueued)
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
            Name = "Sounds",
        };
        renderThread.Start();
    }

    static void MakeQueued()
    {
        foreach (var sound in queue.GetConsumingEnumerable())
        {
            IsGeneratingSound = true;
            try
            {
                sound.Make();
                if (!sound.IsRequested)
                    Unload(sound); // music that was stopped before it could begin
            }
            catch (Exception e)
            {
                Log.Error($"The sound '{sound}' can't be made: {e.Message}");
            }
            IsGeneratingSound = queue.Count > 0;
        }
    }
}
