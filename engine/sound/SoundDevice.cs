using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>Plays sounds on the machine's sound device, and loads them in the background. Without a device the game is silent until there is one.</summary>
[OutlivesHost]
static unsafe class SoundDevice
{
    /// <summary>The gain that the sound library applies to a centred stream. The stream's volume makes up for it.</summary>
    const float CenterGain = .6875f;

    /// <summary>If the device has requested no samples for this many seconds, it is opened again: it may have been unplugged, or plugged in only now.</summary>
    const float SecondsUntilReopen = 4;

    /// <summary>How long to wait for a sound server.</summary>
    const int ServerTimeoutMilliseconds = 3000;

    static Mixer? mixer;
    static AudioStream stream;
    static Task deviceTask = Task.CompletedTask;
    static bool isOpenRequested,
        isMuted;
    static volatile bool hasDevice,
        hasRequestedSamples; // since the last frame
    static float secondsWithoutRequest;
    static Thread? closingThread;
    static readonly BlockingCollection<Sound> soundsToLoad = [];
    static Thread? loadingThread,
        cacheFillingThread;

    public static void Open()
    {
        (mixer, isMuted) = (new(), false);
        if (SoundRecorder.Current != null)
            return;
        (isOpenRequested, secondsWithoutRequest) = (true, 0);
        deviceTask = deviceTask.ContinueWith(_ => OpenDevice(), TaskScheduler.Default);
    }

    public static void Close()
    {
        WaitForFadeOut();
        mixer = null;
        if (!isOpenRequested)
            return;
        isOpenRequested = false;
        // Closing a device that was unplugged may hang, so the game waits only a moment for it.
        deviceTask = deviceTask.ContinueWith(_ => CloseDevice(), TaskScheduler.Default);
        deviceTask.Wait(1500);
    }

    // All sources have been stopped, but music fades out for half a second. The window is already closed, so the player doesn't notice the wait.
    static void WaitForFadeOut()
    {
        const float step = .02f;
        for (float waited = 0; waited < Mixer.ClipFadeSeconds + .1f && mixer is { VoiceCount: > 0 } m; waited += step)
            if (SoundRecorder.Current is { } recorder)
                recorder.RecordNextSeconds(m, step);
            else if (hasDevice)
                Thread.Sleep(TimeSpan.FromSeconds(step));
            else
                return;
    }

    /// <summary>Called every frame. Lets the recorder record the frame, notices when a device has opened or was lost, and opens it again when it has requested no samples for some seconds. These are counted in frame time, since a clock would also count the time in which the machine sleeps.</summary>
    public static void Update(float delta)
    {
        if (mixer is { } m)
            SoundRecorder.Current?.RecordNextSeconds(m, delta);
        if (!isOpenRequested || !deviceTask.IsCompleted)
            return;
        if (!hasDevice && mixer != null)
        {
            mixer = null; // no sounds are loaded without a mixer: nobody would hear them
            Log.Info("There is no sound device: the game is silent until one comes.");
        }
        else if (hasDevice && mixer == null)
        {
            mixer = new(isMuted);
            Sounds.ResumeOnNewDevice();
        }
        if (hasDevice && cacheFillingThread == null)
            StartFillingCache();
        secondsWithoutRequest = hasRequestedSamples ? 0 : secondsWithoutRequest + delta;
        hasRequestedSamples = false;
        if (secondsWithoutRequest >= SecondsUntilReopen)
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
        closingThread = new Thread(() =>
        {
            Raylib.UnloadAudioStream(stream);
            Raylib.CloseAudioDevice();
        })
        {
            IsBackground = true,
        };
        closingThread.Start();
        // On Linux, closing a device hangs forever once its sound server has ended. The thread is abandoned then.
        closingThread.Join(OperatingSystem.IsLinux() ? ServerTimeoutMilliseconds : Timeout.Infinite);
    }

    /// <summary>
    /// Whether the last device is closed, or never will be because its sound server has ended. If the server only doesn't answer for a while, it is
    /// closed as soon as the server does. The library has only one place for a device, so the game would crash if a new one were opened before.
    /// </summary>
    static bool IsLastDeviceGone()
    {
        if (closingThread is not { IsAlive: true })
            return true;
        if (!DoesSoundServerAnswer())
            return false;
        closingThread.Join(ServerTimeoutMilliseconds);
        return true;
    }

    static void OpenDevice()
    {
        try
        {
            if (!MayHaveRealDevice() || !IsLastDeviceGone())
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

    // Called in the first frame that has a sound device, and not as soon as the device opens: until that frame, sounds are still being registered.
    static void StartFillingCache()
    {
        cacheFillingThread = new Thread(() =>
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
        cacheFillingThread.Start();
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

    /// <summary>Whether there may be a real sound device. On a Linux machine with neither a sound server nor a sound card, the sound library would open a dummy device.</summary>
    static bool MayHaveRealDevice()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") != null)
            return true;
        using var server = ConnectToSoundServer();
        return server != null || Directory.Exists("/dev/snd") && Directory.EnumerateFileSystemEntries("/dev/snd", "pcm*p").Any();
    }

    // Connects to the sound server to find out whether it is running, since its socket still exists after it has ended.
    static Socket? ConnectToSoundServer()
    {
        const string local = "unix:";
        string path =
            Environment.GetEnvironmentVariable("PULSE_SERVER") is { } named && named.StartsWith(local, StringComparison.Ordinal)
                ? named[local.Length..]
                : Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run/user/0", "pulse/native");
        var socket = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        try
        {
            socket.Connect(new UnixDomainSocketEndPoint(path));
            return socket;
        }
        catch (SocketException)
        {
            socket.Dispose();
            return null;
        }
    }

    /// <summary>Whether the sound server reacts. Also true if there is none.</summary>
    static bool DoesSoundServerAnswer()
    {
        using var server = ConnectToSoundServer();
        if (server == null)
            return true;
        // The server closes a connection over which nothing more will come.
        server.Shutdown(SocketShutdown.Send);
        return server.Poll(TimeSpan.FromMilliseconds(ServerTimeoutMilliseconds), SelectMode.SelectRead);
    }

    // ---- playback ----

    public static void PlayClip(SourceSettings settings, Sound sound, float fromSecond, bool loops)
    {
        if (mixer is not { } m)
            return;
        m.PlayClip(settings, sound, fromSecond, loops);
        LoadInBackground(sound); // after PlayClip, because the mixer may just have unloaded the sound
    }

    public static void PlayOneShot(SourceSettings settings, Sound sound, float volume)
    {
        mixer?.PlayOneShot(settings, sound, volume);
        LoadInBackground(sound);
    }

    public static void StopSource(SourceSettings settings) => mixer?.StopSource(settings);

    public static void SetSourcePaused(SourceSettings settings, bool paused) => mixer?.SetSourcePaused(settings, paused);

    /// <summary>Fades everything out or in again. A device that comes later begins in the same state.</summary>
    public static void SetMuted(bool muted)
    {
        isMuted = muted;
        if (mixer is { } m)
            m.IsMuted = muted;
    }

    public static void StopClip(SourceSettings settings) => mixer?.StopClip(settings);

    public static void UnloadSound(Sound sound) => mixer?.UnloadSound(sound);

    /// <summary>Whether a requested sound is still being loaded or generated.</summary>
    public static volatile bool IsLoadingSound;

    /// <summary>Loads a sound in the background, or generates it if the cache lacks it, unless that was already requested. While a recorder is in use, this waits until the sound is loaded, so that none is missing.</summary>
    public static void LoadInBackground(Sound sound)
    {
        sound.LastUsedSceneNumber = Scenes.ChangeCount;
        if (mixer == null || sound.IsLoadRequested)
            return;
        sound.IsLoadRequested = true;
        if (SoundRecorder.Current != null)
        {
            sound.LoadOrGenerate();
            return;
        }
        soundsToLoad.Add(sound);
        if (loadingThread != null)
            return;
        loadingThread = new Thread(LoadQueuedSounds)
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
            Name = "Sounds",
        };
        loadingThread.Start();
    }

    static void LoadQueuedSounds()
    {
        foreach (var sound in soundsToLoad.GetConsumingEnumerable())
        {
            IsLoadingSound = true;
            try
            {
                sound.LoadOrGenerate();
                if (!sound.IsLoadRequested)
                    UnloadSound(sound); // music that was stopped while it was being loaded
            }
            catch (Exception e)
            {
                Log.Error($"The sound '{sound}' can't be made: {e.Message}");
            }
            IsLoadingSound = soundsToLoad.Count > 0;
        }
    }
}
